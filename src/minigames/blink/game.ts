import type { Game } from '../../gamekit/game.ts';

export const blink = {
  id: 'blink',
  route: { name: 'blink' },
  page: {
    path: 'games/blink-memory/',
    title: 'چشمک بزن، حفظ کن: بازی حافظه و کد | بیتویل',
    description: 'مسیر چند ثانیه روشن می‌شه و بعد خاموش. از حفظ، با دستورها همون مسیر رو برو.',
  },
  card: {
    img: 'illustrations/home-blink-memory.svg',
    tone: '#7e22ce',
    tag: { fa: '👀 حافظه · ۱ تا ۱۰ نفر · آنلاین', en: '👀 Memory · 1–10 players · online' },
    title: { fa: 'چشمک بزن، حفظ کن', en: 'Blink & Remember' },
    desc: {
      fa: 'مسیر درست ۱ تا ۵ ثانیه روشن می‌شه و خاموش. از حفظ همون مسیر رو با دستور برو. دقیقاً رفتی؟ برنده‌ای!',
      en: 'The right path lights up for 1–5 seconds, then goes dark. Rebuild it from memory with commands. Walked it exactly? You win!',
    },
  },
} as const satisfies Game;
