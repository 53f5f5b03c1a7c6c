import type { Game } from '../../gamekit/game.ts';

export const island = {
  id: 'island',
  route: { name: 'island' },
  page: {
    path: 'games/variable-island/',
    title: 'جزیره‌ی متغیرها: بازی سه‌بعدی | بیتویل',
    description:
      'یک جزیره‌ی سه‌بعدی باز که خط‌های کد توش پخش شدن؛ هر کدوم رو برداری، یک قدرت تازه می‌گیری.',
  },
  card: {
    img: 'illustrations/bexi-play-world.png',
    tone: '#0e7490',
    tag: { fa: '🏝️ سه‌بعدی · دنیای باز', en: '🏝️ 3D · open world' },
    title: { fa: 'جزیره‌ی متغیرها', en: 'Variable Island' },
    desc: {
      fa: 'جزیره‌ی سه‌بعدی باز با تم خود بکسی. خط‌های کد توی جزیره افتادن: هر کدوم رو برداری یه قدرت تازه می‌گیری. کوله‌پشتیت همون برنامه‌ته.',
      en: 'An open 3D island in Bexi’s own look. Lines of code lie around the island: pick one up and you gain a new power. Your backpack is your program.',
    },
  },
} as const satisfies Game;
