/*
 * Turns a puzzle map into the world that programs run in, finds its slots and pieces by cell, and
 * keeps a single map in storage as JSON. Conversion and lookups all start from `placedCells`,
 * which turns the record of cells into a list with coordinates. Saving writes the map as it is;
 * the checks come on loading, where `isPlayable` tests the size first and then measures the robot,
 * cells and marks against it. One failed check rejects the whole map.
 */
import { PAINT_COLORS } from '../../engine/paint-colors.ts';
import { DIRECTIONS, type GridPos, type WorldConfig } from '../../engine/world-config.ts';
import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import { ADVENTURE_THEMES } from '../../models3d/adventure-theme.ts';
import { PIECE_TYPES } from '../../progress/chess-pieces.ts';
import {
  cellKey,
  cellOf,
  type LevelPiece,
  MAP_CELL_KINDS,
  type MapCell,
  type MapCellKind,
  type PuzzleMap,
} from './level.ts';

/** A puzzle's map as the world that programs run in, and the one map that the child has made. */

const WALL_KINDS: readonly MapCellKind[] = ['tree', 'wall', 'bush', 'house', 'piece'];

/** Whether the robot has to go round it. It can move over everything else. */
export const isBlockingKind = (kind: MapCellKind): boolean =>
  kind === 'water' || WALL_KINDS.includes(kind);

interface PlacedCell extends GridPos {
  readonly cell: MapCell;
}

/**
 * A cell's position is kept only in its key, so it is parsed back from there: "3,5" gives x 3 and
 * y 5.
 */
export const placedCells = ({ cells }: Pick<PuzzleMap, 'cells'>): PlacedCell[] =>
  Object.entries(cells).map(([key, cell]) => ({ ...cellOf(key), cell }));

/** A piece stands in the way like a wall, and is taken from the cell beside it. */
export function mapToWorldConfig(map: PuzzleMap): WorldConfig {
  const placed = placedCells(map);
  // Kinds that no call below asks for, such as rocks and mushrooms, don't reach the world, so
  // programs run as if their cells were plain floor.
  const cellsOf = (...kinds: MapCellKind[]): GridPos[] =>
    placed.filter(({ cell }) => kinds.includes(cell.kind)).map(({ x, y }) => ({ x, y }));
  return {
    width: map.width,
    height: map.height,
    robot: { position: { x: map.robot.x, y: map.robot.y }, direction: map.robot.dir },
    walls: cellsOf(...WALL_KINDS),
    water: cellsOf('water'),
    targets: cellsOf('target'),
    items: cellsOf('piece').map((position) => ({ position, item: { type: 'gem' } })),
    ...(map.prePaint && {
      paint: map.prePaint.map(({ x, y, color }) => ({ position: { x, y }, color })),
    }),
  };
}

/** The slots of a map, each with the column of the chessboard that a pawn in it fills. */
export const targetFiles = (map: PuzzleMap): Map<string, number> =>
  new Map(
    placedCells(map)
      .filter(({ cell }) => cell.kind === 'target')
      .map(({ x, y, cell }) => [cellKey(x, y), cell.file ?? Math.min(7, Math.max(0, x))]),
  );

/**
 * `isCell` accepts a piece without a `pieceType`; such a cell gets no entry here.
 */
export const piecesByCell = (map: PuzzleMap): Map<string, LevelPiece> =>
  new Map(
    placedCells(map).flatMap(({ x, y, cell }) =>
      cell.kind === 'piece' && cell.pieceType
        ? [[cellKey(x, y), { type: cell.pieceType, tone: cell.tone ?? 'dark' }] as const]
        : [],
    ),
  );

export const SMALLEST_SIDE = 2;
export const LARGEST_SIDE = 12;

const STORAGE_KEY = 'bexi3d:custommap';

export const saveCustomMap = (map: PuzzleMap): boolean => writeJson(STORAGE_KEY, map);

/** The child's map; undefined if it is missing or couldn't be played. */
export const loadCustomMap = (): PuzzleMap | undefined =>
  readJson(STORAGE_KEY, (stored) => (isPlayable(stored) ? stored : undefined));

export const emptyCustomMap = (): PuzzleMap => ({
  width: 8,
  height: 8,
  robot: { x: 0, y: 7, dir: 'north' },
  cells: {},
});

/**
 * Both ends count. `Number.isInteger` doesn't convert, so the string "5" fails, as do 2.5 and NaN.
 */
const isWithin = (value: unknown, least: number, most: number): boolean =>
  Number.isInteger(value) && Number(value) >= least && Number(value) <= most;

const isColor = (value: unknown): boolean => PAINT_COLORS.some(({ id }) => id === value);

function isCell(value: unknown): value is MapCell {
  if (!isRecord(value) || !MAP_CELL_KINDS.includes(value.kind as MapCellKind)) return false;
  const { pieceType, tone, file } = value;
  return (
    (pieceType === undefined || PIECE_TYPES.some((type) => type === pieceType)) &&
    (tone === undefined || tone === 'light' || tone === 'dark') &&
    (file === undefined || isWithin(file, 0, 7))
  );
}

const isBilingual = (value: unknown): boolean =>
  isRecord(value) && typeof value.fa === 'string' && typeof value.en === 'string';

function isPlayable(map: unknown): map is PuzzleMap {
  if (!isRecord(map) || !isRecord(map.robot) || !isRecord(map.cells)) return false;
  const { width, height, robot, cells } = map;
  // This has to come before any use of `isOnBoard`, which takes its limits from the two sides.
  if (![width, height].every((side) => isWithin(side, SMALLEST_SIDE, LARGEST_SIDE))) return false;
  const isOnBoard = (place: unknown) =>
    isRecord(place) &&
    isWithin(place.x, 0, Number(width) - 1) &&
    isWithin(place.y, 0, Number(height) - 1);
  const isKey = (key: string) => {
    const { x, y } = cellOf(key);
    // Comparing with the rebuilt key refuses other spellings of a cell: "03,1" parses to 3 and 1,
    // but `cellKey` gives "3,1". Otherwise two keys could mean the same cell, and a lookup by
    // `cellKey` would miss one.
    return isOnBoard({ x, y }) && key === cellKey(x, y);
  };
  /** Fields that other maps have and the map maker leaves alone. */
  const extras: Readonly<Record<string, (value: unknown) => boolean>> = {
    theme: (theme) => ADVENTURE_THEMES.some((known) => known === theme),
    paintGoal: (goal) =>
      isRecord(goal) &&
      isColor(goal.color) &&
      Array.isArray(goal.positions) &&
      goal.positions.every(isOnBoard),
    autoPaint: isColor,
    // `isOnBoard` goes first because it also makes sure that the mark is a record before its
    // colour is read.
    prePaint: (marks) =>
      Array.isArray(marks) && marks.every((mark) => isOnBoard(mark) && isColor(mark.color)),
    starterCode: (code) => typeof code === 'string',
    question: isBilingual,
    hint: isBilingual,
  };
  // An extra field is tested only if the map has it, so size, robot and cells are enough. Fields
  // not listed in `extras` are neither tested nor removed.
  return (
    isOnBoard(robot) &&
    DIRECTIONS.some((direction) => direction === robot.dir) &&
    Object.entries(cells).every(([key, cell]) => isKey(key) && isCell(cell)) &&
    Object.entries(extras).every(([field, isSound]) => !(field in map) || isSound(map[field]))
  );
}
