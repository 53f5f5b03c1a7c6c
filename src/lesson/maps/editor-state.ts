import { GridWorld } from '../../engine/world.ts';
import type { Direction, GridPos, WorldConfig } from '../../engine/world-config.ts';
import { MAP_SIZES } from './map-sizes.ts';

export const BLOCKER_KINDS = ['tree', 'snow', 'crate', 'rock'] as const;
export type BlockerKind = (typeof BLOCKER_KINDS)[number];

/** A map on the drawing board. Cells are stored by key, in the order in which they were added. */
export interface EditorState {
  readonly width: number;
  readonly height: number;
  readonly robotPos: GridPos;
  readonly robotDir: Direction;
  readonly walls: ReadonlySet<string>;
  readonly water: ReadonlySet<string>;
  readonly targets: ReadonlySet<string>;
  /** The type of the item on each cell, by the cell's key. */
  readonly items: ReadonlyMap<string, string>;
  readonly blockers: ReadonlyMap<string, BlockerKind>;
}

/** The key of a cell: the text "x,y". */
export const cellKey = GridWorld.key;
export const parseCellKey = GridWorld.cellOf;

const BLOCKER_LISTS = {
  tree: 'trees',
  snow: 'snow',
  crate: 'crates',
  rock: 'rocks',
} as const satisfies Record<BlockerKind, keyof WorldConfig>;

/** Takes in any map, cut to the largest size; paint, mines and a follower are dropped. */
export function toEditorState(config: WorldConfig): EditorState {
  const keysOf = (cells: readonly GridPos[] = []) => cells.map(({ x, y }) => cellKey(x, y));
  const { width, height, robot, items = [] } = config;
  const state: EditorState = {
    width,
    height,
    robotPos: robot.position,
    robotDir: robot.direction,
    walls: new Set(keysOf(config.walls)),
    water: new Set(keysOf(config.water)),
    targets: new Set(keysOf(config.targets)),
    items: new Map(items.map(({ position: { x, y }, item }) => [cellKey(x, y), item.type])),
    blockers: new Map(
      BLOCKER_KINDS.flatMap((kind) =>
        keysOf(config[BLOCKER_LISTS[kind]]).map((key) => [key, kind] as const),
      ),
    ),
  };
  return resizeMap(state, width, height);
}

export function toWorldConfig(state: EditorState): WorldConfig {
  const blockersOf = (kind: BlockerKind) =>
    [...state.blockers].filter((entry) => entry[1] === kind).map(([key]) => parseCellKey(key));
  return {
    trees: blockersOf('tree'),
    snow: blockersOf('snow'),
    crates: blockersOf('crate'),
    rocks: blockersOf('rock'),
    width: state.width,
    height: state.height,
    robot: { position: state.robotPos, direction: state.robotDir },
    walls: Array.from(state.walls, parseCellKey),
    water: Array.from(state.water, parseCellKey),
    targets: Array.from(state.targets, parseCellKey),
    items: Array.from(state.items, ([key, type]) => ({
      position: parseCellKey(key),
      item: { type },
    })),
  };
}

/** Whether two maps look the same, whatever order they were drawn in. */
export const isSameMap = (a: EditorState, b: EditorState): boolean =>
  a === b || contentsOf(a) === contentsOf(b);

const contentsOf = ({ walls, water, targets, items, blockers, ...rest }: EditorState): string =>
  JSON.stringify([rest, ...[walls, water, targets, items, blockers].map((all) => [...all].sort())]);

const clampSide = (cells: number, { min, max }: { min: number; max: number }) =>
  Math.min(max, Math.max(min, cells));

/** Clamps the size and drops what lies outside; a robot left outside goes to the corner. */
export function resizeMap(state: EditorState, toWidth: number, toHeight: number): EditorState {
  const width = clampSide(toWidth, MAP_SIZES.width);
  const height = clampSide(toHeight, MAP_SIZES.height);
  const isInside = ({ x, y }: GridPos) => x < width && y < height;
  const keep = (key: string) => isInside(parseCellKey(key));
  return {
    width,
    height,
    robotPos: isInside(state.robotPos) ? state.robotPos : { x: 0, y: 0 },
    robotDir: state.robotDir,
    walls: new Set([...state.walls].filter(keep)),
    water: new Set([...state.water].filter(keep)),
    targets: new Set([...state.targets].filter(keep)),
    items: new Map([...state.items].filter(([key]) => keep(key))),
    blockers: new Map([...state.blockers].filter(([key]) => keep(key))),
  };
}

/** Clears the drawing board; its size, the robot and its direction stay. */
export const clearMap = (state: EditorState): EditorState => ({
  ...state,
  walls: new Set(),
  water: new Set(),
  targets: new Set(),
  items: new Map(),
  blockers: new Map(),
});
