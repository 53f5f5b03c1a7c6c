import type { Game } from '../gamekit/game.ts';

export const forest = {
  id: 'journeys',
  route: { name: 'journeys' },
  needsProfile: true,
  page: {
    path: 'games/forest-story/',
    title: 'بکسی و داستان جنگل: پلتفرمر | بیتویل',
    description: 'یک پلتفرمر دوبعدی: بدو، بپر و باگ‌ها رو با حباب کد بترکون؛ ۴ فصل و ۴۰ مرحله.',
  },
  card: {
    img: 'illustrations/home-run-and-code.png',
    tone: '#047857',
    tag: { fa: '🌲 پلتفرمر دوبعدی', en: '🌲 2D platformer' },
    title: { fa: 'بکسی و داستان جنگل', en: 'Bexi’s Forest Story' },
    desc: {
      fa: 'بدو، بپر، قارچ‌ها رو فنر کن و باگ‌ها رو با حباب کد بترکون — ۴ فصل، ۴۰ مرحله.',
      en: 'Run, jump, bounce on mushrooms and pop bugs with code bubbles — 4 chapters, 40 levels.',
    },
  },
} as const satisfies Game;
