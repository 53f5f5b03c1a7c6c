/*
 * Joins the chapters into the lists of levels that the rest of the adventure reads. For chapters 2
 * to 8, each index is filled from CHAPTER_ACTIONS if it has an entry there and otherwise from the
 * chapter's puzzles; the first chapter comes ready from its own builder. All of this runs once,
 * when the module loads, so the tables and helpers must stand above the lists that use them, and a
 * gap in the data stops the load with an error.
 */
import type { AdventureTheme } from '../../models3d/adventure-theme.ts';
import { buildChapterOneLevels } from './chapter-one.ts';
import {
  CHAPTER_SEGMENTS,
  CHAPTER_THEMES,
  chapterLevelCount,
  NODE_SPACING,
  nodeAside,
} from './chapters.ts';
import { CHAPTER_ACTIONS } from './fights-and-runs.ts';
import type { AdventureLevel, PuzzleMap } from './level.ts';
import { CHAPTER_PIECE_ORDER } from './level-pieces.ts';
import { type ChapterPuzzles, type PuzzleRecord, puzzleToLevelMap } from './puzzle-record.ts';
import { BONUS_PUZZLES } from './puzzles/bonus.ts';
import { CHAPTER2_PUZZLES } from './puzzles/candy.ts';
import { CHAPTER5_PUZZLES } from './puzzles/ice.ts';
import { CHAPTER8_PUZZLES } from './puzzles/moon.ts';
import { CHAPTER3_PUZZLES } from './puzzles/mountain.ts';
import { CHAPTER7_PUZZLES } from './puzzles/scrap.ts';
import { CHAPTER6_PUZZLES } from './puzzles/sea.ts';
import { CHAPTER4_PUZZLES } from './puzzles/toyland.ts';

/** All levels of the adventure, built once and never changed. */

export const CHAPTER_PUZZLES: Readonly<Record<number, ChapterPuzzles>> = {
  2: CHAPTER2_PUZZLES,
  3: CHAPTER3_PUZZLES,
  4: CHAPTER4_PUZZLES,
  5: CHAPTER5_PUZZLES,
  6: CHAPTER6_PUZZLES,
  7: CHAPTER7_PUZZLES,
  8: CHAPTER8_PUZZLES,
};

/** Played where the game that a level belongs to is missing. */
export const actionPlaceholderMap = (theme: AdventureTheme): PuzzleMap => ({
  width: 5,
  height: 3,
  robot: { x: 0, y: 1, dir: 'east' },
  cells: { '4,1': { kind: 'piece', pieceType: 'pawn', tone: 'light' } },
  theme,
});

/**
 * A variant names just the fields that differ: they are laid over the whole record before it
 * becomes a map. Without variants the key is left out altogether.
 */
const puzzleFields = (record: PuzzleRecord) => ({
  title: record.title,
  map: puzzleToLevelMap(record),
  ...(record.variants && {
    variants: record.variants.map((changes) => puzzleToLevelMap({ ...record, ...changes })),
  }),
  solution: record.solution,
});

/**
 * The road runs towards negative z, so each level lies `spacing` further down from `zStart`.
 */
export function buildChapterLevels(
  chapter: number,
  zStart: number,
  spacing: number,
): AdventureLevel[] {
  const count = chapterLevelCount(chapter);
  return Array.from({ length: count }, (_, index): AdventureLevel => {
    // With 12 levels, indexes 0 to 10 become c2-1 to c2-11 and index 11 becomes c2-boss, which
    // stands in the middle of the road and gives no piece.
    const isLast = index === count - 1;
    const place = {
      id: isLast ? `c${chapter}-boss` : `c${chapter}-${index + 1}`,
      chapter,
      index,
      pieces: isLast ? [] : [{ type: CHAPTER_PIECE_ORDER[index]!, tone: 'light' as const }],
      node: { x: isLast ? 0 : nodeAside(index), z: zStart - index * spacing },
    };
    // An action goes before a puzzle at the same index. For a 'mini' the entry's id names the
    // mini-boss; for other kinds it names the scene, as with action 'turret' and scene
    // 'c7-turret'.
    const action = CHAPTER_ACTIONS[chapter]![index];
    if (action) {
      const { kind, id, title } = action;
      return {
        ...place,
        title,
        boss: isLast,
        map: actionPlaceholderMap(CHAPTER_THEMES[chapter]!),
        ...(kind === 'mini' ? { miniBoss: id } : { action: kind, sceneId: id }),
      };
    }
    const record = CHAPTER_PUZZLES[chapter]![index];
    // Reached while the module loads, so an index with neither entry fails at once and not when a
    // child opens the level.
    if (!record) {
      throw new Error(`chapter ${chapter} level ${index + 1} has neither a puzzle nor an action`);
    }
    return { ...place, ...puzzleFields(record) };
  });
}

export const CHAPTER_ONE_LEVELS: readonly AdventureLevel[] = buildChapterOneLevels();

/**
 * The first segment is skipped because its levels are already in CHAPTER_ONE_LEVELS; keeping it
 * would put that chapter on the road twice.
 */
export const LATER_CHAPTER_LEVELS: readonly AdventureLevel[] = CHAPTER_SEGMENTS.slice(1).flatMap(
  ({ chapter, zStart }) => buildChapterLevels(chapter, zStart, NODE_SPACING),
);

/** In the order of the road. */
export const ALL_LEVELS: readonly AdventureLevel[] = [
  ...CHAPTER_ONE_LEVELS,
  ...LATER_CHAPTER_LEVELS,
];

/** Beside the road, and open from the start. */
export const BONUS_LEVELS: readonly AdventureLevel[] = BONUS_PUZZLES.map((record, index) => ({
  id: `bonus-${index + 1}`,
  chapter: 9,
  index,
  pieces: [{ type: index === BONUS_PUZZLES.length - 1 ? 'queen' : 'pawn', tone: 'light' }],
  node: { x: 0, z: -4 * index },
  ...puzzleFields(record),
}));
