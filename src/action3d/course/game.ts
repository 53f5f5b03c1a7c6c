import type { Game } from '../../gamekit/game.ts';

export const vimby3d = {
  id: 'vimby3d',
  route: { name: 'vimby3d' },
  page: {
    path: 'games/bexi-runs/',
    title: 'بکسی می‌دوه: رانر سه‌بعدی | بیتویل',
    description: 'بدو، بپر، سُر بخور و صندوق‌های «؟» رو با سؤال پایتون بشکن؛ ۳ مرحله‌ی سه‌بعدی.',
  },
  card: {
    img: 'illustrations/bexi-activities.png',
    tone: '#c2410c',
    tag: { fa: '🏃 رانر سه‌بعدی', en: '🏃 3D runner' },
    title: { fa: 'بکسی می‌دوه', en: 'Bexi Runs' },
    desc: {
      fa: 'بدو، بپر، پشتک بزن، سُر بخور و صندوق‌های «؟» رو با سؤال پایتون بشکن — ۳ مرحله: میدان تمرین، دره‌ی بشکه‌ها، قله‌ی ابرها.',
      en: 'Run, jump, flip, slide and smash “?” crates with Python questions — 3 tracks: training ground, barrel valley, cloud peak.',
    },
  },
} as const satisfies Game;
