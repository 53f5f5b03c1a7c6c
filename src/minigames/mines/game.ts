import type { Game } from '../../gamekit/game.ts';

export const mines = {
  id: 'mines',
  route: { name: 'mines' },
  isOutsidePlan: true,
  page: {
    path: 'games/mine-hunter/',
    title: 'بکسی مین‌یاب: مین‌یاب با کد | بیتویل',
    description: 'مین‌ها قایم شدن! با حسگر و شرط پیداشون کن و خنثی‌شون کن؛ ۱۳ مرحله.',
  },
  card: {
    img: 'illustrations/home-mine-hunter.svg',
    tone: '#b91c1c',
    tag: { fa: '🧨 مین‌یاب', en: '🧨 Minesweeper' },
    title: { fa: 'بکسی مین‌یاب', en: 'Bexi the Mine Hunter' },
    desc: {
      fa: 'مین‌ها زیر زمین قایم شدن. با حسگر و «اگه» پیداشون کن و خنثی کن — ۱۳ مرحله.',
      en: 'Mines hide under the ground. Find and defuse them with the sensor and "if" — 13 levels.',
    },
  },
} as const satisfies Game;
