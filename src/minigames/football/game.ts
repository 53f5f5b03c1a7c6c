import type { Game } from '../../gamekit/game.ts';

export const football = {
  id: 'football',
  route: { name: 'football' },
  page: {
    path: 'games/robot-football/',
    title: 'فوتبال ربات‌ها: بازی برنامه‌نویسی | بیتویل',
    description:
      'هر دور ۴ دستور، همه هم‌زمان. با ربات توپ رو هل بده و گل بزن؛ یک‌به‌یک یا دو‌به‌دو، کنار هم یا آنلاین.',
  },
  card: {
    img: 'illustrations/home-robot-football.svg',
    tone: '#15803d',
    tag: { fa: '⚽ تیمی · ۲ یا ۴ نفر · آنلاین', en: '⚽ Team · 2 or 4 players · online' },
    title: { fa: 'فوتبال ربات‌ها', en: 'Robot Football' },
    desc: {
      fa: 'هر دور ۴ دستور، همه همزمان. ربات رو ببر پشت توپ و با «جلو» هلش بده تا گل. برنامه‌ی حریف رو نمی‌بینی؛ حدس بزن!',
      en: '4 commands a round, all at once. Get behind the ball and push it with Forward until it’s a goal. You never see the other team’s program — guess!',
    },
  },
} as const satisfies Game;
