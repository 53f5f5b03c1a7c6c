import type { Game } from '../../gamekit/game.ts';

export const treasure = {
  id: 'treasure',
  route: { name: 'treasure' },
  page: {
    path: 'games/treasure-race/',
    title: 'مسابقه‌ی گنج: بازی تیمی برنامه‌نویسی | بیتویل',
    description:
      'یک ماز بزرگ، یک گنج و تا ۱۰ ربات! هر کس با جلو، عقب، چپ و راست برنامه می‌نویسه و همه با هم اجرا می‌شن؛ کنار هم روی صفحه‌ی لمسی بزرگ یا آنلاین.',
  },
  card: {
    img: 'illustrations/home-treasure-race.svg',
    tone: '#b45309',
    tag: { fa: '💎 تیمی · ۱ تا ۱۰ نفر · آنلاین', en: '💎 Team · 1–10 players · online' },
    title: { fa: 'مسابقه‌ی گنج', en: 'Treasure Race' },
    desc: {
      fa: 'ماز بزرگ، یک گنج، هر کس از یک گوشه. کل برنامه‌ات رو بنویس، بعد همه با هم پلی! اولین ربات سر گنج برنده‌ست. کنار هم روی تاچ بزرگ یا آنلاین با کد اتاق.',
      en: 'A big maze, one treasure, everyone from a corner. Write your whole program, then all play at once! First robot at the treasure wins. On one big touch screen or online with a room code.',
    },
  },
} as const satisfies Game;
