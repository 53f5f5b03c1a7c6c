import type { PaintColorId } from '../../engine/paint-colors.ts';
import type { Direction, GridPos } from '../../engine/world-config.ts';
import type { BilingualText } from '../../kit/text.ts';
import type { AdventureTheme } from '../../models3d/adventure-theme.ts';
import { cellKey, type MapCell, type MapCellKind, type PuzzleMap } from './level.ts';

/** One puzzle of the later chapters, as their tables write it. */
export interface PuzzleRecord
  extends Pick<
    PuzzleMap,
    'width' | 'height' | 'robot' | 'paintGoal' | 'autoPaint' | 'prePaint' | 'starterCode'
  > {
  readonly title: BilingualText;
  readonly theme: AdventureTheme;
  readonly items?: readonly GridPos[];
  /** Where the items belong; without one, they only have to be picked up. */
  readonly boxes?: readonly GridPos[];
  readonly walls?: readonly GridPos[];
  readonly water?: readonly GridPos[];
  readonly decor?: readonly (GridPos & { readonly kind: MapCellKind })[];
  readonly question: BilingualText;
  readonly hint: BilingualText;
  readonly solution: string;
  /** Other versions of the puzzle, each with what differs. */
  readonly variants?: readonly Partial<Pick<PuzzleRecord, 'walls' | 'items'>>[];
}

/** The slots of a chapter; those that its fights and runs fill are empty. */
export type ChapterPuzzles = readonly (PuzzleRecord | null)[];

export function puzzleToLevelMap(record: PuzzleRecord): PuzzleMap {
  const { width, height, robot, theme, paintGoal, autoPaint, prePaint } = record;
  const { starterCode, question, hint } = record;
  const cells: Record<string, MapCell> = {};
  const put = (positions: readonly GridPos[] = [], cell: MapCell) => {
    for (const { x, y } of positions) cells[cellKey(x, y)] = cell;
  };
  put(record.walls, { kind: 'wall' });
  put(record.water, { kind: 'water' });
  for (const { kind, ...position } of record.decor ?? []) put([position], { kind });
  put(record.boxes, { kind: 'target' });
  put(record.items, { kind: 'piece', pieceType: 'pawn', tone: 'light' });
  return {
    width,
    height,
    robot,
    cells,
    theme,
    question,
    hint,
    ...(paintGoal && { paintGoal }),
    ...(autoPaint && { autoPaint }),
    ...(prePaint && { prePaint }),
    ...(starterCode && { starterCode }),
  };
}

const SIGNS: Readonly<Record<string, 'items' | 'boxes' | 'walls' | 'water' | MapCellKind>> = {
  o: 'items',
  b: 'boxes',
  '#': 'walls',
  '~': 'water',
  r: 'rock',
  c: 'crystal',
  m: 'mushroom',
  h: 'house',
  t: 'tree',
  u: 'bush',
};

const ROBOT_SIGNS: Readonly<Record<string, Direction>> = {
  '^': 'north',
  '>': 'east',
  v: 'south',
  '<': 'west',
};

type DrawnFields = Pick<PuzzleRecord, 'width' | 'height' | 'robot'> &
  Pick<PuzzleRecord, 'items' | 'boxes' | 'walls' | 'water' | 'decor' | 'prePaint'>;

/**
 * The fields of a record that can be drawn: `o` an item, `b` a box, `#` a wall, `~` water, the robot
 * as an arrow, and rocks, crystals, mushrooms, houses, trees and bushes (u) by their letters. With
 * a `line` colour, `+` is a cell painted from the start, and so is the one where the robot stands.
 */
export function drawnBoard(drawing: string, line?: PaintColorId): DrawnFields {
  const rows = drawing.trim().split(/\s+/);
  const signs = rows.flatMap((row, y) => Array.from(row, (sign, x) => ({ sign, x, y })));
  const cellsOf = (list: string) =>
    signs.filter(({ sign }) => SIGNS[sign] === list).map(({ x, y }) => ({ x, y }));
  const { sign, x, y } = signs.find((cell) => cell.sign in ROBOT_SIGNS)!;
  const decor = signs.flatMap((cell) => {
    const kind = SIGNS[cell.sign];
    const isDrawn = !kind || ['items', 'boxes', 'walls', 'water'].includes(kind);
    return isDrawn ? [] : [{ x: cell.x, y: cell.y, kind: kind as MapCellKind }];
  });
  const prePaint = signs
    .filter((cell) => line && (cell.sign === '+' || cell.sign === sign))
    .map((cell) => ({ x: cell.x, y: cell.y, color: line! }));
  return {
    width: rows[0]!.length,
    height: rows.length,
    robot: { x, y, dir: ROBOT_SIGNS[sign]! },
    items: cellsOf('items'),
    boxes: cellsOf('boxes'),
    walls: cellsOf('walls'),
    water: cellsOf('water'),
    decor,
    ...(line && { prePaint }),
  };
}

/** The cells on the edge of a rectangle, column by column. */
export const outlineCells = (left: number, top: number, width: number, height: number): GridPos[] =>
  filledCells(left, top, width, height).filter(
    ({ x, y }) => x === left || x === left + width - 1 || y === top || y === top + height - 1,
  );

/** All cells of a rectangle, column by column. */
export const filledCells = (left: number, top: number, width: number, height: number): GridPos[] =>
  Array.from({ length: width * height }, (_, index) => ({
    x: left + Math.floor(index / height),
    y: top + (index % height),
  }));

export interface GapColumn {
  readonly x: number;
  /** The row that is left open. */
  readonly gapY: number;
}

/** Walls from edge to edge, each with one gap. */
export const gapWallColumns = (columns: readonly GapColumn[], height = 7): GridPos[] =>
  columns.flatMap(({ x, gapY }) => filledCells(x, 0, 1, height).filter(({ y }) => y !== gapY));

/** Up and down between four walls, to the far corner. */
export const WINDING_MAZE = {
  ...drawnBoard(`
    ........o
    .........
    .........
    .........
    .........
    .........
    >........
  `),
  walls: gapWallColumns([
    { x: 1, gapY: 6 },
    { x: 3, gapY: 0 },
    { x: 5, gapY: 6 },
    { x: 7, gapY: 0 },
  ]),
};
