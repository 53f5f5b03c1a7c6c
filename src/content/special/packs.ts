import { type BilingualText, makeText } from '../../kit/text.ts';
import type { Lesson } from '../lesson.ts';
import { BOSS_PACK } from './boss-pack.ts';
import { CLASSIC_PACK } from './classic-pack.ts';
import {
  makeDiagonalLevel,
  makeEdgePaintLevel,
  makeFourGemsLevel,
  makeGemLineLevel,
  makeSnakeMazeLevel,
  makeSpiralLevel,
  makeThreeCornersLevel,
  makeTwoRowsLevel,
} from './generators.ts';

export { bossTargetTime } from './boss-pack.ts';

const SPACE_PACK: readonly Lesson[] = [
  makeFourGemsLevel('sp2-01', 1, 4, makeText('ستاره‌ی دنباله‌دار', 'Comet star')),
  makeThreeCornersLevel('sp2-02', 2, 7, makeText('سه سیاره', 'Three planets')),
  makeEdgePaintLevel('sp2-03', 3, 6, 'purple', makeText('مدار بنفش', 'Purple orbit')),
  makeDiagonalLevel('sp2-04', 4, 6, 'yellow', makeText('پله‌های نور', 'Light stairs')),
  makeSnakeMazeLevel('sp2-05', 5, 7, makeText('تونل فضایی', 'Space tunnel')),
  makeTwoRowsLevel('sp2-06', 6, 7, 'blue', makeText('دو مسیر کهکشانی', 'Two galaxy roads')),
  makeSpiralLevel('sp2-07', 7, makeText('سیاه‌چاله', 'Black hole')),
  makeGemLineLevel('sp2-08', 8, 10, makeText('کمربند شهاب‌سنگ', 'Asteroid belt')),
].map((level) => ({ ...level, skin: 'space' }));

const OCEAN_PACK: readonly Lesson[] = [
  makeEdgePaintLevel('sp3-01', 1, 7, 'blue', makeText('حوض بزرگ', 'Big pool')),
  makeFourGemsLevel('sp3-02', 2, 5, makeText('ستاره‌ی دریایی', 'Starfish')),
  makeThreeCornersLevel('sp3-03', 3, 8, makeText('سه صدف', 'Three shells')),
  makeDiagonalLevel('sp3-04', 4, 7, 'green', makeText('پله‌های جلبکی', 'Seaweed stairs')),
  makeTwoRowsLevel('sp3-05', 5, 8, 'orange', makeText('دو اسکله', 'Two piers')),
  makeSnakeMazeLevel('sp3-06', 6, 8, makeText('کانال پیچ‌دار', 'Winding canal')),
  makeGemLineLevel('sp3-07', 7, 12, makeText('رشته‌ی مروارید', 'Pearl string')),
  makeEdgePaintLevel('sp3-08', 8, 8, 'red', makeText('قاب مرجانی', 'Coral frame')),
].map((level) => ({ ...level, skin: 'ocean' }));

export interface SpecialLevelPack {
  readonly id: 'classic' | 'space' | 'ocean' | 'boss';
  readonly emoji: string;
  readonly title: BilingualText;
  readonly levels: readonly Lesson[];
}

export const LEVEL_PACKS: readonly SpecialLevelPack[] = [
  {
    id: 'classic',
    emoji: '⭐',
    title: makeText('بسته‌ی کلاسیک', 'Classic pack'),
    levels: CLASSIC_PACK,
  },
  {
    id: 'space',
    emoji: '🚀',
    title: makeText('بسته‌ی فضایی', 'Space pack'),
    levels: SPACE_PACK,
  },
  {
    id: 'ocean',
    emoji: '🌊',
    title: makeText('بسته‌ی دریایی', 'Ocean pack'),
    levels: OCEAN_PACK,
  },
  {
    id: 'boss',
    emoji: '⚔️',
    title: makeText(
      'بسته‌ی باس — مراحل غول‌آسا با زمان هدف',
      'Boss pack — giant levels with target times',
    ),
    levels: BOSS_PACK,
  },
];

/** The order must not change: the daily challenge picks a level by its place. */
export const ALL_SPECIAL_LEVELS: readonly Lesson[] = LEVEL_PACKS.flatMap(({ levels }) => levels);

/** The level that follows inside the same pack; none after the last. */
export function nextInPack(levelId: string): Lesson | undefined {
  const { levels = [] } =
    LEVEL_PACKS.find((pack) => pack.levels.some(({ id }) => id === levelId)) ?? {};
  return levels[levels.findIndex(({ id }) => id === levelId) + 1];
}
