/*
 * Makes puzzle boards as plain data: a size, a robot with its direction, and cells stored under
 * the key of their column and row. Small helpers turn lists of positions into walls or paint, and
 * the builders combine them with the piece of the level. Rows count downwards, so north means a
 * smaller y. Where two entries share a key the later one wins, which makes the order of writing
 * matter. The wall maze is computed from the level's index, and isLevelMapSolvable searches a
 * board to tell whether its piece and slot can be reached.
 */
import type { GridPos } from '../../engine/world-config.ts';
import type { BilingualText } from '../../kit/text.ts';
import {
  cellKey,
  isBlockingKind,
  type LevelPiece,
  type MapCell,
  type PuzzleMap,
  placedCells,
} from './level.ts';
import { program } from './programs.ts';
import { filledCells, type GapColumn, gapWallColumns, outlineCells } from './puzzle-record.ts';

/** The boards of the first chapter, each made round the piece that its level gives back. */

const pieceCell = ({ type, tone }: LevelPiece): MapCell => ({
  kind: 'piece',
  pieceType: type,
  tone,
});

/**
 * Positions become keys, so a wall that is listed twice is still one cell.
 */
const wallCells = (walls: readonly GridPos[]): Record<string, MapCell> =>
  Object.fromEntries(walls.map(({ x, y }) => [cellKey(x, y), { kind: 'wall' }]));

/**
 * Gives each position the same colour and leaves the order as it was.
 */
const painted = (color: 'black' | 'blue' | 'yellow', cells: readonly GridPos[]) =>
  cells.map(({ x, y }) => ({ x, y, color }));

/**
 * Lets a path be written as short pairs: [3, 2] becomes x 3, y 2.
 */
const cellsAt = (...cells: readonly (readonly [x: number, y: number])[]): GridPos[] =>
  cells.map(([x, y]) => ({ x, y }));

/** A straight way with the piece at its end, and the slot two steps from the robot. */
export function makeStripMap(piece: LevelPiece, width = 6, height = 4): PuzzleMap {
  // The middle row, or the lower of the two middle ones: height 3 gives 1, height 4 gives 2. The
  // slot is written after the piece, so the width must be at least 4; at 3 both would fall on
  // column 2 and the slot would replace the piece.
  const row = Math.floor(height / 2);
  return {
    width,
    height,
    robot: { x: 0, y: row, dir: 'east' },
    cells: { [cellKey(width - 1, row)]: pieceCell(piece), [cellKey(2, row)]: { kind: 'target' } },
  };
}

/**
 * Three steps east bring the robot to 3,2 with the piece ahead at 4,2. One turn to the left then
 * faces the slot at 3,1, so no step is needed while carrying.
 */
export const makeStarterDeliveryMap = (piece: LevelPiece): PuzzleMap => ({
  width: 6,
  height: 4,
  robot: { x: 0, y: 2, dir: 'east' },
  cells: {
    '4,2': pieceCell(piece),
    '3,1': { kind: 'target' },
    '1,0': { kind: 'tree' },
    '5,0': { kind: 'crystal' },
  },
});

/**
 * The same list serves as the black paint and as the goal, so the two can't drift apart. Its nine
 * cells are the start and the eight steps of four stairs, from 0,4 up to 4,0.
 */
export function makePaintStairsMap(): PuzzleMap {
  // biome-ignore format: the stairs, step by step
  const stairs = cellsAt([0, 4], [0, 3], [1, 3], [1, 2], [2, 2], [2, 1], [3, 1], [3, 0], [4, 0]);
  return {
    width: 5,
    height: 5,
    robot: { x: 0, y: 4, dir: 'north' },
    cells: {},
    prePaint: painted('black', stairs),
    paintGoal: { color: 'green', positions: stairs },
    autoPaint: 'green',
    starterCode: program('start_paint("green")'),
    question: { fa: 'پله‌های سیاه رو سبز کن.', en: 'Paint the black stairs green.' },
    hint: {
      fa: 'هر پله: جلو، راست، جلو، چپ. چهار بار تکرارش کن.',
      en: 'Each stair: forward, right, forward, left. Repeat four times.',
    },
  };
}

/**
 * The house stands in the middle and the goal is the rim. A side of 7 cells takes 6 steps, and 4
 * times 6 covers all 24 cells of the rim and ends at the start.
 */
export const HOUSE_MAP: PuzzleMap = {
  width: 7,
  height: 7,
  robot: { x: 0, y: 0, dir: 'east' },
  cells: { '3,3': { kind: 'house' } },
  paintGoal: { color: 'orange', positions: outlineCells(0, 0, 7, 7) },
  autoPaint: 'orange',
  starterCode: program('start_paint("orange")'),
  hint: {
    fa: 'هر طرف خونه شش قدمه و بعد یه پیچ به راست. چهار بار تکرارش کن.',
    en: 'Each side of the house is six steps and then a right turn. Repeat four times.',
  },
};

/** Ten crumpled papers, each with its bin across the road. */
export const makeTrashSortMap = (): PuzzleMap => ({
  width: 3,
  height: 10,
  robot: { x: 1, y: 0, dir: 'east' },
  cells: Object.fromEntries(
    filledCells(0, 0, 1, 10).flatMap(({ y }) => [
      [cellKey(2, y), pieceCell({ type: 'pawn', tone: 'dark' })],
      [cellKey(0, y), { kind: 'target' }],
    ]),
  ),
  theme: 'trash',
  hint: {
    fa: 'هر ردیف: بردار، چپ، چپ، بگذار، چپ، جلو، چپ. ده بار تکرارش کن.',
    en: 'Each row: pick up, left, left, put down, left, forward, left. Repeat ten times.',
  },
});

/**
 * The spiral covers the floor without crossing itself: 4+4+4+3+3+2+2+1+1 is 24 steps, and with the
 * starting cell that makes all 25. It ends in the middle, at 2,2.
 */
export const makeRedFloorMap = (): PuzzleMap => ({
  width: 5,
  height: 5,
  robot: { x: 4, y: 4, dir: 'west' },
  cells: {},
  paintGoal: { color: 'red', positions: filledCells(0, 0, 5, 5) },
  autoPaint: 'red',
  starterCode: program('start_paint("red")'),
  question: { fa: 'همه‌ی زمین رو قرمز کن.', en: 'Paint the whole floor red.' },
  hint: {
    fa: 'مارپیچ برو تا وسط: ۴ قدم، ۴، ۴، بعد ۳، ۳، ۲، ۲، ۱، ۱. هر بار راست. یا یه حلقه با «جلو_مانع» و «جلو_قرمز» بساز.',
    en: 'Go in a spiral to the middle: 4 steps, 4, 4, then 3, 3, 2, 2, 1, 1, and right each time. Or make a loop with "frontIsObstacle" and "frontIsRed".',
  },
});

/**
 * Each blue tile lies where the way must bend: three steps east to 3,2, two south to 3,4, then two
 * west to 1,4, where the piece at 0,4 is ahead.
 */
export const makeBlueTurnsMap = (piece: LevelPiece): PuzzleMap => ({
  width: 5,
  height: 5,
  robot: { x: 0, y: 2, dir: 'east' },
  cells: { '0,4': pieceCell(piece) },
  prePaint: painted('blue', cellsAt([3, 2], [3, 4])),
  question: {
    fa: 'خونه‌ی آبی یعنی بپیچ به راست. مهره رو بردار.',
    en: 'A blue tile means: turn right. Pick up the piece.',
  },
  hint: {
    fa: 'هشت بار: جلو، و اگه زیر پات آبیه، راست. آخرش بردار.',
    en: "Eight times: forward, and if it's blue under Bexi, right. Then pick up.",
  },
});

/**
 * The line runs down the left edge and along the bottom to 3,4, one cell short of the piece. Four
 * steps, a left turn and three steps leave the robot facing it.
 */
export const makeYellowLineMap = (piece: LevelPiece): PuzzleMap => ({
  width: 5,
  height: 5,
  robot: { x: 0, y: 0, dir: 'south' },
  cells: { '4,4': pieceCell(piece) },
  prePaint: painted('yellow', [...filledCells(0, 0, 1, 5), ...filledCells(1, 4, 3, 1)]),
  hint: {
    fa: 'خط زرد رو با انگشت دنبال کن و قدم‌ها رو بشمر. ته خط مهره‌ست.',
    en: 'Follow the yellow line with a finger and count the steps. The piece is at its end.',
  },
});

/**
 * The line bends left at 0,3 and right at 3,3, and ends at 3,5 with the piece just beyond it. At
 * each cell one way on is black if the cell behind isn't counted, so looking ahead, left and right
 * is enough to follow it.
 */
export function makeBlackLineMap(piece: LevelPiece): PuzzleMap {
  // biome-ignore format: the line, step by step
  const line = cellsAt([0, 0], [0, 1], [0, 2], [0, 3], [1, 3], [2, 3], [3, 3], [3, 4], [3, 5]);
  return {
    width: 5,
    height: 7,
    robot: { x: 0, y: 0, dir: 'south' },
    cells: { '3,6': pieceCell(piece) },
    prePaint: painted('black', line),
    autoPaint: 'black',
    starterCode: program('start_paint("black")'),
    question: {
      fa: 'خط سیاه به مهره می‌رسه. دنبالش برو و مهره رو بردار.',
      en: 'The black line leads to the piece. Follow it and pick the piece up.',
    },
    hint: {
      fa: 'تا وقتی مهره جلوت نیست: جلوت سیاهه؟ جلو. سمت چپت؟ چپ. سمت راستت؟ راست.',
      en: 'Until the piece is ahead: black ahead? Forward. On the left? Left. On the right? Right.',
    },
  };
}

interface GapMaze {
  readonly width: number;
  /**
   * One wall for each entry: x is its column and gapY the row left open. These boards are 7 high,
   * so the row lies between 0 and 6.
   */
  readonly gaps: readonly GapColumn[];
  readonly robot: PuzzleMap['robot'];
  /**
   * Written after the walls, so it would replace one on the same cell. The mazes below keep it in
   * the last column, behind the last wall.
   */
  readonly treasure: GridPos;
  readonly hint: BilingualText;
}

/** Walls from edge to edge, each with one gap, and the piece behind the last. */
const makeGapWallMaze = (piece: LevelPiece, spec: GapMaze): PuzzleMap => ({
  width: spec.width,
  height: 7,
  robot: spec.robot,
  cells: {
    ...wallCells(gapWallColumns(spec.gaps)),
    [cellKey(spec.treasure.x, spec.treasure.y)]: pieceCell(piece),
  },
  hint: spec.hint,
});

/**
 * The gaps lie at the bottom, the top and the bottom. The way goes along row 6 to column 2, up,
 * along row 0 to column 4, down, along row 6 to column 6, and up to the piece.
 */
export const makeThreeWallMaze = (piece: LevelPiece): PuzzleMap =>
  makeGapWallMaze(piece, {
    width: 7,
    gaps: [
      { x: 1, gapY: 6 },
      { x: 3, gapY: 0 },
      { x: 5, gapY: 6 },
    ],
    robot: { x: 0, y: 6, dir: 'east' },
    treasure: { x: 6, y: 0 },
    hint: {
      fa: 'به دیوار رسیدی؟ بپیچ. یه راهرو رو برو بالا، بعدی رو بیا پایین.',
      en: 'At a wall? Turn. Go up one corridor and down the next.',
    },
  });

/**
 * The three-wall maze turned upside down: gaps, start and piece swap top and bottom, so its
 * solution is the other one with left and right exchanged.
 */
export const makeFollowWallMaze = (piece: LevelPiece): PuzzleMap =>
  makeGapWallMaze(piece, {
    width: 7,
    gaps: [
      { x: 1, gapY: 0 },
      { x: 3, gapY: 6 },
      { x: 5, gapY: 0 },
    ],
    robot: { x: 0, y: 0, dir: 'east' },
    treasure: { x: 6, y: 6 },
    hint: {
      fa: 'این دفعه از بالا شروع می‌شه: اول برو پایین، بعد بالا، بعد باز پایین.',
      en: 'This time it begins at the top: first down, then up, then down again.',
    },
  });

/**
 * A fourth wall, open at the top, brings the robot through row 0 at the end, so it meets the piece
 * from the side and not from below.
 */
export const makeBigMaze = (piece: LevelPiece): PuzzleMap =>
  makeGapWallMaze(piece, {
    width: 9,
    gaps: [
      { x: 1, gapY: 6 },
      { x: 3, gapY: 0 },
      { x: 5, gapY: 6 },
      { x: 7, gapY: 0 },
    ],
    robot: { x: 0, y: 6, dir: 'east' },
    treasure: { x: 8, y: 0 },
    hint: {
      fa: 'دیوارها یکی از پایین بازه، یکی از بالا. بالا و پایین برو تا مهره.',
      en: 'One wall is open below, the next above. Weave up and down to the piece.',
    },
  });

/**
 * Gaps alternate: columns 1, 5 and 9 are open in row 6, columns 3, 7 and 11 in row 0. The pattern
 * repeats every four columns, which is what lets a solution use a loop.
 */
export const makeQueenMaze = (piece: LevelPiece): PuzzleMap =>
  makeGapWallMaze(piece, {
    width: 13,
    gaps: [1, 3, 5, 7, 9, 11].map((x, index) => ({ x, gapY: index % 2 === 0 ? 6 : 0 })),
    robot: { x: 0, y: 6, dir: 'east' },
    treasure: { x: 12, y: 0 },
    hint: {
      fa: 'بالا، پایین، بالا، پایین… همون راه دو بار تکرار می‌شه. یه حلقه بساز.',
      en: 'Up, down, up, down… The same way comes twice. Make it a repeat.',
    },
  });

/** For longer roads than this chapter's. */
export const makeCornerPieceMap = (piece: LevelPiece, index: number): PuzzleMap => ({
  width: 7,
  height: 5,
  robot: { x: 0, y: 4, dir: 'east' },
  cells: {
    [cellKey(6, index % 2 === 0 ? 0 : 4)]: pieceCell(piece),
    '1,4': { kind: 'target' },
    '3,2': { kind: 'mushroom' },
  },
});

/**
 * Needs an index of at least 3, because the slot at 1,1 is written after the piece and would cover
 * it on a board two wide.
 */
export function makeLongStripMap(piece: LevelPiece, index: number): PuzzleMap {
  // Index 12 gives a board 12 wide with the piece at 11,1 and the crystal at 6,0; from index 16 on
  // the width stays at 16.
  const width = Math.min(16, index);
  return {
    width,
    height: 3,
    robot: { x: 0, y: 1, dir: 'east' },
    cells: {
      [cellKey(width - 1, 1)]: pieceCell(piece),
      '1,1': { kind: 'target' },
      [cellKey(Math.floor(width / 2), 0)]: { kind: 'crystal' },
    },
  };
}

/** The later the level, the more walls. */
export function generateWallMaze(index: number, piece: LevelPiece): PuzzleMap {
  // A wall more for every three levels, up to six, which is reached at index 18.
  const columns = Math.min(6, Math.floor(index / 3));
  // Walls stand at columns 2, 4, 6 and so on. Six of them end at column 12, the last one of a
  // board 13 wide, so neither limit can be changed without the other.
  const width = Math.min(13, 5 + 2 * columns);
  const height = Math.min(8, 3 + Math.floor(index / 4));
  const middle = Math.floor(height / 2);
  const cells: Record<string, MapCell> = {};
  // Without any wall, below index 3, the piece stays in the robot's own row.
  let openRow = middle;
  for (let column = 0; column < columns; column++) {
    const isOdd = column % 2 === 1;
    // Gaps alternate between the top and the bottom row, so the robot has to cross the board
    // between one wall and the next.
    openRow = isOdd ? height - 1 : 0;
    // From index 22 on every second wall is made of water, with its gap in the same place.
    const kind = index >= 22 && isOdd ? 'water' : 'wall';
    const gap = { x: 2 + 2 * column, gapY: openRow };
    for (const { x, y } of gapWallColumns([gap], height)) cells[cellKey(x, y)] = { kind };
  }
  // The piece goes into the row of the last gap. With six walls it stands in that gap itself, as
  // at 12,7 for index 20, and is reached from column 11.
  cells[cellKey(width - 1, openRow)] = pieceCell(piece);
  cells[cellKey(1, middle)] = { kind: 'target' };
  // Written last, so it would cover whatever is there. With six walls the last gap is in the
  // bottom row, which keeps the piece clear of the crystal in the top corner.
  if (index % 2 === 0) cells[cellKey(width - 1, 0)] = { kind: 'crystal' };
  else cells[cellKey(0, height - 1)] = { kind: 'mushroom' };
  return { width, height, robot: { x: 0, y: middle, dir: 'east' }, cells };
}

/** Whether the robot can come beside the piece and beside the slot. */
export function isLevelMapSolvable(map: PuzzleMap): boolean {
  const { width, height, robot, cells } = map;
  // If a board has several cells of a kind, the last one is the one judged.
  const lastOf = (kind: MapCell['kind']) =>
    placedCells(map).findLast(({ cell }) => cell.kind === kind);
  // A position without an entry is open floor.
  const isBlocked = ({ x, y }: GridPos) => {
    const cell = cells[cellKey(x, y)];
    return cell !== undefined && isBlockingKind(cell.kind);
  };
  const neighbours = ({ x, y }: GridPos) =>
    cellsAt([x, y - 1], [x + 1, y], [x, y + 1], [x - 1, y]).filter(
      (cell) => cell.x >= 0 && cell.x < width && cell.y >= 0 && cell.y < height,
    );
  // Either may be undefined. The check at the end turns that into false, so a board without a slot
  // or without a piece doesn't count as solvable.
  const goals = [lastOf('piece'), lastOf('target')];
  if (isBlocked(robot)) return false;
  const reached = new Map([[cellKey(robot.x, robot.y), robot as GridPos]]);
  // The loop also reaches the entries that it adds to the map on the way.
  for (const cell of reached.values()) {
    for (const next of neighbours(cell)) {
      // Setting a key that is already in the map neither adds an entry nor moves it, so each cell
      // is visited once and the loop ends.
      if (!isBlocked(next)) reached.set(cellKey(next.x, next.y), next);
    }
  }
  // A reached cell beside the goal is enough, since the robot handles what is in front of it and
  // need not enter the goal's own cell.
  return goals.every(
    (goal) => goal && neighbours(goal).some(({ x, y }) => reached.has(cellKey(x, y))),
  );
}
