/*
 * Builds the first chapter from its list of piece types: each type and its index become a level
 * with a place, a title, a board and, if there is one, a sample program. Two tables keyed by index
 * hold the special boards and the samples, and both must stay in step with the order of the
 * levels. An index without a special board falls back to a board made by rule. Index 8 is a
 * mini-boss, and the chapter ends with a boss that is added after the pieces.
 */
import { type BilingualText, makeText } from '../../kit/text.ts';
import {
  generateWallMaze,
  HOUSE_MAP,
  isLevelMapSolvable,
  makeBigMaze,
  makeBlackLineMap,
  makeBlueTurnsMap,
  makeCornerPieceMap,
  makeFollowWallMaze,
  makeLongStripMap,
  makePaintStairsMap,
  makeQueenMaze,
  makeRedFloorMap,
  makeStarterDeliveryMap,
  makeStripMap,
  makeThreeWallMaze,
  makeTrashSortMap,
  makeYellowLineMap,
} from './chapter-one-maps.ts';
import { CHAPTER_ONE_LEVEL_COUNT, NODE_SPACING, nodeAside } from './chapters.ts';
import { type AdventureLevel, type LevelPiece, levelTitle, type PuzzleMap } from './level.ts';
import { CHAPTER_ONE_PIECES, PIECE_NAMES_FA } from './level-pieces.ts';
import { program } from './programs.ts';

/** The first chapter: one side of a chess set, won back piece by piece. */

interface SpecialMap {
  /**
   * Replaces the title made from the piece.
   */
  readonly title: BilingualText;
  /**
   * For boards that don't depend on the level's piece; built once, when the table is.
   */
  readonly map?: PuzzleMap;
  /**
   * Goes before `map` if both are set. An entry needs one of the two, because chapterOneMap relies
   * on it.
   */
  readonly mapFn?: (piece: LevelPiece) => PuzzleMap;
}

/** By the level's index. */
export const CHAPTER_ONE_SPECIAL_MAPS: Readonly<Partial<Record<number, SpecialMap>>> = {
  3: { title: levelTitle(4, 'پله‌های رنگی', 'Paint the stairs'), map: makePaintStairsMap() },
  4: { title: levelTitle(5, 'دورِ خونه', 'Around the house'), map: HOUSE_MAP },
  5: { title: levelTitle(6, 'جمعِ کاغذها', 'Tidy the papers'), map: makeTrashSortMap() },
  6: { title: levelTitle(7, 'هزارتو', 'The maze'), mapFn: makeThreeWallMaze },
  7: { title: levelTitle(8, 'مارپیچِ قرمز', 'Red spiral'), map: makeRedFloorMap() },
  9: { title: levelTitle(10, 'زمینِ آبی', 'Blue floor'), mapFn: makeBlueTurnsMap },
  10: { title: levelTitle(11, 'تعقیبِ دیوار', 'Follow the wall'), mapFn: makeFollowWallMaze },
  11: { title: levelTitle(12, 'خطِ زرد', 'Yellow line'), mapFn: makeYellowLineMap },
  12: { title: levelTitle(13, 'هزارتوی بزرگ', 'The big maze'), mapFn: makeBigMaze },
  13: { title: levelTitle(14, 'خطِ سیاه', 'The black line'), mapFn: makeBlackLineMap },
  14: { title: levelTitle(15, 'هزارتوی وزیر', "The Queen's maze"), mapFn: makeQueenMaze },
};

/**
 * Numbers become steps and other words become calls: '3 pick_up left' gives forward(3), pick_up()
 * and left(), each on its own line. Words must be parted by exactly one space, or an empty word
 * would turn into a bare pair of brackets.
 */
const steps = (way: string): string =>
  program(
    way
      .split(' ')
      .map((word) => (/^\d+$/.test(word) ? `forward(${word})` : `${word}()`))
      .join('\n'),
  );

/** By the level's index; the duel has none. */
export const CHAPTER_ONE_SOLUTIONS: Readonly<Partial<Record<number, string>>> = {
  0: steps('3 pick_up left put_down'),
  1: steps('4 pick_up left left forward put_down'),
  2: steps('5 pick_up left left 2 put_down'),
  3: program(`
    start_paint("green")
    repeat 4:
      forward()
      right()
      forward()
      left()
  `),
  4: program(`
    start_paint("orange")
    repeat 4:
      forward(6)
      right()
  `),
  5: program(`
    repeat 10:
      pick_up()
      left()
      left()
      put_down()
      left()
      forward()
      left()
  `),
  6: steps('2 left 6 right 2 right 6 left 2 left 5 pick_up'),
  7: program(`
    start_paint("red")
    ${[4, 4, 4, 3, 3, 2, 2, 1, 1].map((count) => `forward(${count})`).join('; right(); ')}
  `),
  9: program(`
    repeat 8:
      forward()
      if on_blue:
        right()
    pick_up()
  `),
  10: steps('2 right 6 left 2 left 6 right 2 right 5 pick_up'),
  11: steps('4 left 3 pick_up'),
  12: steps('2 left 6 right 2 right 6 left 2 left 6 right forward pick_up'),
  13: program(`
    start_paint("black")
    while not front_is_beacon:
      if front_is_black:
        forward()
      elif left_is_black:
        left()
      elif right_is_black:
        right()
    pick_up()
  `),
  14: program(`
    forward(2)
    repeat 2:
      left()
      forward(6)
      right()
      forward(2)
      right()
      forward(6)
      left()
      forward(2)
    left()
    forward(6)
    right()
    forward()
    pick_up()
  `),
};

/**
 * The first match counts, so the rising limits must stay in this order and the special boards must
 * come before them.
 */
export function chapterOneMap(index: number, piece: LevelPiece): PuzzleMap {
  const special = CHAPTER_ONE_SPECIAL_MAPS[index];
  if (special) return special.mapFn?.(piece) ?? special.map!;
  if (index === 0) return makeStarterDeliveryMap(piece);
  // Index 1 gives a board 6 wide and 3 high, index 2 one 7 wide and 4 high. The samples count
  // their steps for these sizes: 4 and 5 steps stop just before the piece.
  if (index < 5) return makeStripMap(piece, 5 + index, index > 1 ? 4 : 3);
  if (index < 10) return makeCornerPieceMap(piece, index);
  if (index < 20) return makeLongStripMap(piece, index);
  const maze = generateWallMaze(index, piece);
  // A maze whose piece or slot can't be reached is replaced by a plain strip, so the level can
  // still be played.
  return isLevelMapSolvable(maze) ? maze : makeStripMap(piece, 7, 5);
}

/**
 * Limits are exclusive: index 4 is still the first stage and index 5 the second.
 */
export function chapterOneStage(index: number): BilingualText {
  if (index < 5) return makeText('ساده', 'Basics');
  if (index < 10) return makeText('مسیر و چرخش', 'Turns');
  if (index < 20) return makeText('حلقه', 'Loops');
  if (index < 30) return makeText('شرط و رنگ', 'Conditions');
  return makeText('استاد', 'Master');
}

/**
 * Index 0 with a dark pawn gives "Level 1 — Dark pawn (Basics)". The English name is the type
 * itself, while the Persian one is looked up.
 */
export function chapterOneTitle({ type, tone }: LevelPiece, index: number): BilingualText {
  const stage = chapterOneStage(index);
  const shade = tone === 'light' ? makeText('روشن', 'Light') : makeText('تیره', 'Dark');
  return makeText(
    `مرحله ${index + 1} — ${PIECE_NAMES_FA[type]}ِ ${shade.fa} (${stage.fa})`,
    `Level ${index + 1} — ${shade.en} ${type} (${stage.en})`,
  );
}

/**
 * Counts from 0, so this is level 9. The number is also written into the mini-boss's title, and
 * the two tables above have no entry for it.
 */
const ROOK_INDEX = 8;

function chapterOneLevel(piece: LevelPiece, index: number): AdventureLevel {
  const place = {
    id: `c1-${index + 1}`,
    chapter: 1,
    index,
    pieces: [piece],
    node: { x: nodeAside(index), z: -NODE_SPACING * index },
  };
  // Returns before the tables are read, so this level has no sample; its strip is the board to
  // fall back on if the duel's screen is missing.
  if (index === ROOK_INDEX) {
    return {
      ...place,
      title: levelTitle(9, 'باسِ کوچک: رخِ قلابی', 'Mini-boss: The False Rook'),
      miniBoss: 'rook',
      map: makeStripMap(piece, 5, 3),
    };
  }
  // Undefined for an index without a sample, and then the level has no `solution` key at all.
  const solution = CHAPTER_ONE_SOLUTIONS[index];
  return {
    ...place,
    title: CHAPTER_ONE_SPECIAL_MAPS[index]?.title ?? chapterOneTitle(piece, index),
    map: chapterOneMap(index, piece),
    ...(solution && { solution }),
  };
}

export function buildChapterOneLevels(): AdventureLevel[] {
  // The king is taken out before the cut, so he uses up no index and the boss can be the one to
  // carry him.
  const levels = CHAPTER_ONE_PIECES.filter((type) => type !== 'king')
    .slice(0, CHAPTER_ONE_LEVEL_COUNT)
    .map((type, index) => chapterOneLevel({ type, tone: 'dark' }, index));
  // With 15 levels before it, the boss is number 16 at index 15. Its board shows a king, yet its
  // list of pieces is empty, so winning gives none back.
  const number = levels.length + 1;
  return [
    ...levels,
    {
      id: 'c1-boss',
      chapter: 1,
      index: levels.length,
      title: makeText(
        `مرحله ${number} — باسفایت: شاهِ قلابی`,
        `Level ${number} — Boss: The False King`,
      ),
      pieces: [],
      boss: true,
      node: { x: 0, z: -NODE_SPACING * levels.length },
      map: makeStripMap({ type: 'king', tone: 'dark' }, 5, 3),
    },
  ];
}
