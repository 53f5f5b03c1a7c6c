import { LEVEL_NAMES } from '../content/lesson.ts';
import type { GameCard } from '../gamekit/game.ts';
import type { BilingualText } from '../kit/text.ts';
import { GAMES, type GameId, gameOf } from './games.ts';
import type { HubIconName } from './hub-icons.ts';
import type { HubView } from './hub-view.ts';

interface HubNavItem {
  readonly id: HubView;
  readonly icon: HubIconName;
  readonly label: BilingualText;
}

export const HUB_NAV: readonly HubNavItem[] = [
  { id: 'choice', icon: 'home', label: { fa: 'خانه', en: 'Home' } },
  { id: 'learn', icon: 'learn', label: { fa: 'آموزش', en: 'Learn' } },
  { id: 'stories', icon: 'story', label: { fa: 'بازی‌ها', en: 'Games' } },
  { id: 'leaderboard', icon: 'trophy', label: { fa: 'لیدربورد', en: 'Leaderboard' } },
  { id: 'settings', icon: 'tools', label: { fa: 'کارگاه من', en: 'My workshop' } },
  { id: 'plan', icon: 'plan', label: { fa: 'طرح درس', en: 'Lesson plan' } },
];

interface LevelCard {
  readonly id: string;
  readonly emoji: string;
  readonly name: BilingualText;
  readonly age: BilingualText;
  readonly tag: BilingualText;
  readonly desc: BilingualText;
}

/** The four levels in their order, which the cards show as a number. */
export const LEVEL_CARDS = [
  {
    id: 'firstStep',
    emoji: '🐣',
    name: LEVEL_NAMES.firstStep,
    age: { fa: '۵ تا ۸ سال', en: 'Ages 5–8' },
    tag: { fa: 'جلو، چپ، راست', en: 'Move, turn, explore' },
    desc: {
      fa: 'با چند دستور ساده، بکسی رو راه بنداز.',
      en: 'Get Bexi moving with simple commands.',
    },
  },
  {
    id: 'primary',
    emoji: '🧩',
    name: LEVEL_NAMES.primary,
    age: { fa: '۹ تا ۱۳ سال', en: 'Ages 9–13' },
    tag: { fa: 'پل به پایتون', en: 'A bridge to Python' },
    desc: {
      fa: 'با حلقه‌ها و شرط‌ها، راه‌حل خودت رو بساز.',
      en: 'Build solutions with loops and conditions.',
    },
  },
  {
    id: 'secondary',
    emoji: '🐍',
    name: LEVEL_NAMES.secondary,
    age: { fa: '۱۴ تا ۱۶ سال', en: 'Ages 14–16' },
    tag: { fa: 'پایتون واقعی', en: 'Real Python' },
    desc: { fa: 'پایتون بنویس و ایده‌هات رو اجرا کن.', en: 'Write Python and bring ideas to life.' },
  },
  {
    id: 'advanced',
    emoji: '🔬',
    name: { fa: 'ادونس', en: 'Advanced' },
    age: { fa: 'برای حرفه‌ای‌ها', en: 'For experienced coders' },
    tag: { fa: 'آزمایشگاه آزاد', en: 'Open laboratory' },
    desc: {
      fa: 'با سنسورها توی زمین آزاد آزمایش کن.',
      en: 'Experiment with sensors in the sandbox.',
    },
  },
] as const satisfies readonly LevelCard[];
export type LevelId = (typeof LEVEL_CARDS)[number]['id'];

/** The games that come first; the others follow. */
const FIRST_GAMES = [
  'treasure',
  'football',
  'paint',
  'blink',
  'island',
  '3d',
  'main',
  'journeys',
  'vimby3d',
  'crashball',
] as const satisfies readonly GameId[];

const CARDS = [...new Set([...FIRST_GAMES, ...GAMES.map(({ id }) => id)])].map((id) => {
  const game = gameOf(id);
  const card: GameCard = game.card;
  return { id, isSequel: 'isSequel' in game, ...card };
});

export const GAME_CARDS = CARDS.filter(({ isSequel }) => !isSequel);

/** Games that continue another one are on the games page only. */
export const SEQUEL_CARDS = CARDS.filter(({ isSequel }) => isSequel);
