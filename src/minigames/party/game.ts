import type { Game } from '../../gamekit/game.ts';

export const party = {
  id: 'party',
  route: { name: 'party' },
  page: {
    path: 'games/party/',
    title: 'دورهمی بکسی: بازی ماز ۱ تا ۴ نفره | بیتویل',
    description:
      'بازی‌های ماز برای ۱ تا ۴ نفر پای یک کامپیوتر: راهبند، تاس و ماز. نقشه‌ی خودت رو هم بساز.',
  },
  card: {
    img: 'illustrations/bexi-play-world.png',
    front: 'illustrations/play-party.svg',
    tone: '#a21caf',
    tag: { fa: '🎉 ۱ تا ۴ نفر · یک کامپیوتر', en: '🎉 1–4 players · one PC' },
    title: { fa: 'دورهمی بکسی', en: 'Bexi Party' },
    desc: {
      fa: 'ماز ۱ تا ۴ نفره پای یک کامپیوتر: تک‌نفره «حل ماز» و «تاس تک‌نفره»، چندنفره «راهبند» (قدم یا دیوار) و «تاس و ماز». نقشه رو خودت بساز.',
      en: 'Maze games for 1–4 kids at one computer: solo maze solving and solo dice, or multiplayer Roadblock (step or wall) and Dice Maze. Build your own maps.',
    },
  },
} as const satisfies Game;
