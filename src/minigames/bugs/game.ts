import type { Game } from '../../gamekit/game.ts';

export const bugs = {
  id: 'bugs',
  route: { name: 'bugs' },
  isOutsidePlan: true,
  page: {
    path: 'games/bug-hunter/',
    title: 'بکسی شکارچی باگ: پیدا کردن باگ | بیتویل',
    description: 'یک خط از کد خرابه. مثل یک کارآگاه پیداش کن و درستش کن؛ ۱۲ مرحله‌ی رفع باگ.',
  },
  card: {
    img: 'illustrations/home-bug-hunter.svg',
    tone: '#4d7c0f',
    tag: { fa: '🐞 شکارچی باگ', en: '🐞 Bug hunter' },
    title: { fa: 'بکسی شکارچی باگ', en: 'Bexi the Bug Hunter' },
    desc: {
      fa: 'یه خط از کد خرابه و بکسی گم می‌شه. ببین کجا اشتباه می‌ره، خط خراب رو پیدا کن و درستش کن — ۱۲ مرحله.',
      en: 'One line of code is broken and Bexi gets lost. Watch where she goes wrong, find the line and fix it — 12 levels.',
    },
  },
} as const satisfies Game;
