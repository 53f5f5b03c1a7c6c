import type { Game } from '../../gamekit/game.ts';

export const crashball = {
  id: 'crashball',
  route: { name: 'crashball' },
  page: {
    path: 'games/crash-ball/',
    title: 'توپ‌بازی بکسی | بیتویل',
    description:
      'چهار ربات، چهار دروازه و توپ‌هایی که تندتر می‌شن؛ تنها یا آنلاین با دوست‌هات بازی کن.',
  },
  card: {
    img: 'illustrations/bexi-play-world.png',
    front: 'illustrations/play-crash-ball.svg',
    tone: '#1d4ed8',
    tag: { fa: '⚽ سه‌بعدی · ۴ دروازه‌بان', en: '⚽ 3D · 4 keepers' },
    title: { fa: 'توپ‌بازی بکسی', en: 'Bexi Crash Ball' },
    desc: {
      fa: 'چهار ربات، چهار دروازه، توپ‌هایی که تندتر می‌شن. تو دروازه‌بانی، سه تا ربات حریفن؛ هر کی ۱۵ گل بخوره حذف می‌شه.',
      en: 'Four robots, four goals, balls that keep speeding up. You keep one goal against three bots; 15 goals and you’re out.',
    },
  },
} as const satisfies Game;
