/*
 * Keeps the child's map in storage under a single key and reads it back. Saving writes what it is
 * given, while loading does the checking: the parsed value goes through `isPlayable`, and one bad
 * field turns the whole map into undefined, with no attempt at repair. The caller then falls back
 * on `emptyCustomMap`.
 */
import { PAINT_COLORS } from '../../engine/paint-colors.ts';
import { DIRECTIONS } from '../../engine/world-config.ts';
import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import { ADVENTURE_THEMES } from '../../models3d/adventure-theme.ts';
import { PIECE_TYPES } from '../../progress/won-chess-pieces.ts';
import {
  cellKey,
  cellOf,
  MAP_CELL_KINDS,
  type MapCell,
  type MapCellKind,
  type PuzzleMap,
} from '../levels/level.ts';
import { LARGEST_SIDE, SMALLEST_SIDE } from './rules.ts';

/** The one map that the child has made, as the device keeps it. */

const STORAGE_KEY = 'bexi3d:custommap';

export const saveCustomMap = (map: PuzzleMap): boolean => writeJson(STORAGE_KEY, map);

/** The child's map; undefined if it is missing or couldn't be played. */
export const loadCustomMap = (): PuzzleMap | undefined =>
  readJson(STORAGE_KEY, (stored) => (isPlayable(stored) ? stored : undefined));

/**
 * With eight rows, `y: 7` is the last one, so the robot starts in a corner and looks along the
 * board.
 */
export const emptyCustomMap = (): PuzzleMap => ({
  width: 8,
  height: 8,
  robot: { x: 0, y: 7, dir: 'north' },
  cells: {},
});

/**
 * Both ends count as within. `Number.isInteger` refuses strings, NaN and undefined, so a stored
 * `"3"` fails.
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

/**
 * The order matters: the sides are checked before `isOnBoard` uses them as limits. On a width of
 * 3, x may be 0 to 2.
 */
function isPlayable(map: unknown): map is PuzzleMap {
  if (!isRecord(map) || !isRecord(map.robot) || !isRecord(map.cells)) return false;
  const { width, height, robot, cells } = map;
  if (![width, height].every((side) => isWithin(side, SMALLEST_SIDE, LARGEST_SIDE))) return false;
  const isOnBoard = (place: unknown) =>
    isRecord(place) &&
    isWithin(place.x, 0, Number(width) - 1) &&
    isWithin(place.y, 0, Number(height) - 1);
  // The key must also be spelled just as `cellKey` spells it, since the tools look cells up by
  // that spelling and would miss any other.
  const isKey = (key: string) => {
    const { x, y } = cellOf(key);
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
    prePaint: (marks) =>
      Array.isArray(marks) && marks.every((mark) => isOnBoard(mark) && isColor(mark.color)),
    starterCode: (code) => typeof code === 'string',
    question: isBilingual,
    hint: isBilingual,
  };
  // An extra field may be absent, but one that is present must pass its own check.
  return (
    isOnBoard(robot) &&
    DIRECTIONS.some((direction) => direction === robot.dir) &&
    Object.entries(cells).every(([key, cell]) => isKey(key) && isCell(cell)) &&
    Object.entries(extras).every(([field, isSound]) => !(field in map) || isSound(map[field]))
  );
}
