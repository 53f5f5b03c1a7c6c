import { isRecord } from '../kit/storage.ts';
import { PAINT_COLORS, type PaintColorId } from './paint-colors.ts';
import type { TileType } from './tile-types.ts';

/** A cell: x grows eastward, y southward, (0, 0) is the north-west corner. */
export interface GridPos {
  readonly x: number;
  readonly y: number;
}

export const DIRECTIONS = ['north', 'east', 'south', 'west'] as const;
export type Direction = (typeof DIRECTIONS)[number];

/**
 * A thing on a cell or in the robot's hand. The known types are the `ItemType` of item-types.ts; an
 * unknown one is allowed, and then simply lies there.
 */
export interface GridItem {
  readonly type: string;
}

/** A companion that steps into the cell the robot has just left. */
interface FollowerConfig {
  readonly position: GridPos;
  /** The item whose picture the companion has. */
  readonly item: GridItem;
  /** Meeting the companion ends a run, on the screens that check for it. */
  readonly hostile?: boolean;
  /** The companion leaves a bomb on the cells it comes from. */
  readonly dropsBombs?: boolean;
}

/** The plain record a world is built from. A missing list counts as empty. */
export interface WorldConfig {
  readonly width: number;
  readonly height: number;
  readonly robot: { readonly position: GridPos; readonly direction: Direction };
  readonly walls?: readonly GridPos[];
  readonly trees?: readonly GridPos[];
  readonly snow?: readonly GridPos[];
  readonly crates?: readonly GridPos[];
  readonly rocks?: readonly GridPos[];
  readonly targets?: readonly GridPos[];
  readonly water?: readonly GridPos[];
  readonly items?: readonly { readonly position: GridPos; readonly item: GridItem }[];
  /** Cells painted at the start. */
  readonly paint?: readonly { readonly position: GridPos; readonly color: PaintColorId }[];
  readonly mines?: readonly GridPos[];
  /** Whether the mines are drawn from the start; false when absent. */
  readonly minesVisible?: boolean;
  readonly follower?: FollowerConfig;
}

/** Every list of tiles in a configuration; on a shared cell the later one counts. */
export const TILE_LISTS = [
  ['walls', 'wall'],
  ['trees', 'tree'],
  ['snow', 'snow'],
  ['crates', 'crate'],
  ['rocks', 'rock'],
  ['targets', 'target'],
  ['water', 'water'],
] as const satisfies readonly (readonly [keyof WorldConfig, TileType])[];

/**
 * The longest side of a grid accepted from outside. The map editors make 30 by 20 at most and the
 * largest lesson measures 28 by 20; a grid of this size still draws and resets without a pause.
 */
const MAX_SIDE = 64;

/** No list needs more entries than the largest grid has cells. */
const MAX_ENTRIES = MAX_SIDE * MAX_SIDE;

/** Far longer than any item type there is. */
const MAX_TYPE_LENGTH = 40;

const CELL_LISTS = [...TILE_LISTS.map(([list]) => list), 'mines' as const];

const PAINT_IDS: ReadonlyMap<unknown, PaintColorId> = new Map(
  PAINT_COLORS.map(({ id }) => [id, id]),
);

const isSide = (value: unknown): value is number =>
  Number.isInteger(value) && Number(value) >= 1 && Number(value) <= MAX_SIDE;

// Each reader copies the fields it knows, and gives nothing for an unsound value.

const readCell = (value: unknown): GridPos | undefined =>
  isRecord(value) && Number.isInteger(value.x) && Number.isInteger(value.y)
    ? { x: Number(value.x), y: Number(value.y) }
    : undefined;

const readItem = (value: unknown): GridItem | undefined =>
  isRecord(value) && typeof value.type === 'string' && value.type.length <= MAX_TYPE_LENGTH
    ? { type: value.type }
    : undefined;

function readPlacedItem(value: unknown) {
  if (!isRecord(value)) return undefined;
  const position = readCell(value.position);
  const item = readItem(value.item);
  return position && item && { position, item };
}

function readPaintedCell(value: unknown) {
  if (!isRecord(value)) return undefined;
  const position = readCell(value.position);
  const color = PAINT_IDS.get(value.color);
  return position && color && { position, color };
}

function readFollower(value: unknown): FollowerConfig | undefined {
  const placed = readPlacedItem(value);
  if (!placed || !isRecord(value)) return undefined;
  return {
    ...placed,
    hostile: value.hostile === true ? true : undefined,
    dropsBombs: value.dropsBombs === true ? true : undefined,
  };
}

function readList<Entry>(
  value: unknown,
  read: (entry: unknown) => Entry | undefined,
): Entry[] | undefined {
  if (!Array.isArray(value) || value.length > MAX_ENTRIES) return undefined;
  const entries: Entry[] = [];
  for (const item of value) {
    const entry = read(item);
    if (entry === undefined) return undefined;
    entries.push(entry);
  }
  return entries;
}

/**
 * The one check for every world that comes from outside: map files, share codes, stored maps. It
 * takes anything and gives a sound configuration of its own, or nothing.
 *
 * Refused: a side that is not a whole number from 1 to 64, a robot or follower outside the grid,
 * a robot facing nowhere, a list of more than 4096 entries, a cell that is not two whole numbers,
 * an item without a type text, an unknown paint. Left out: unknown fields, and cells outside the
 * grid, as when a larger map was cut down by hand.
 */
export function checkWorldConfig(value: unknown): WorldConfig | undefined {
  if (!isRecord(value) || !isRecord(value.robot)) return undefined;
  const { width, height, robot } = value;
  if (!isSide(width) || !isSide(height)) return undefined;
  const isInside = ({ x, y }: GridPos) => x >= 0 && x < width && y >= 0 && y < height;

  const position = readCell(robot.position);
  const direction = DIRECTIONS.find((known) => known === robot.direction);
  if (!position || !isInside(position) || !direction) return undefined;

  const config: { -readonly [Field in keyof WorldConfig]: WorldConfig[Field] } = {
    width,
    height,
    robot: { position, direction },
  };
  for (const list of CELL_LISTS) {
    if (value[list] === undefined) continue;
    const cells = readList(value[list], readCell);
    if (!cells) return undefined;
    config[list] = cells.filter(isInside);
  }
  if (value.items !== undefined) {
    const items = readList(value.items, readPlacedItem);
    if (!items) return undefined;
    config.items = items.filter((item) => isInside(item.position));
  }
  if (value.paint !== undefined) {
    const paint = readList(value.paint, readPaintedCell);
    if (!paint) return undefined;
    config.paint = paint.filter((cell) => isInside(cell.position));
  }
  if (value.minesVisible === true) config.minesVisible = true;
  if (value.follower !== undefined) {
    const follower = readFollower(value.follower);
    if (!follower || !isInside(follower.position)) return undefined;
    config.follower = follower;
  }
  return config;
}
