import { PAINT_COLORS, type PaintColorId } from './paint-colors.ts';
import { ITEM_PICKABLE, type ItemType } from './tables.ts';
import { GridWorld } from './world.ts';
import {
  DIRECTIONS,
  type Direction,
  TILE_LISTS,
  type TileType,
  type WorldConfig,
} from './world-config.ts';

/** A direction is the robot, facing there; a colour is a cell painted from the start. */
type Thing = Exclude<TileType, 'empty'> | 'mine' | Direction | ItemType | PaintColorId;

/** What stands on a cell; a sign that nobody knows, such as `.`, is open floor. */
const SIGNS: Readonly<Record<string, Thing>> = {
  '#': 'wall',
  t: 'tree',
  s: 'snow',
  c: 'crate',
  r: 'rock',
  '*': 'target',
  '~': 'water',
  m: 'mine',
  g: 'gem',
  b: 'basket',
  '^': 'north',
  '>': 'east',
  v: 'south',
  '<': 'west',
};

/** A rock is always the tile. */
const ITEM_TYPES = (Object.keys(ITEM_PICKABLE) as ItemType[]).filter((type) => type !== 'rock');

interface MapNotes extends Partial<WorldConfig> {
  /**
   * Further signs of this drawing, or others for the usual ones. A sign can stand for several things
   * on one cell: `{ R: ['target', 'rabbit'], S: ['east', 'gem'] }`.
   */
  readonly signs?: Readonly<Record<string, Thing | readonly Thing[]>>;
}

/**
 * A world drawn row by row, each row on its own line or parted by a slash: `>.#/.*~` is the robot
 * facing a wall, with a target and water below. Besides signs, `notes` hold whole fields of the
 * world, which then count instead of what is drawn.
 */
export function drawnMap(drawing: string, { signs, ...fields }: MapNotes = {}): WorldConfig {
  const rows = drawing.trim().split(/[\s/]+/);
  const meanings = { ...SIGNS, ...signs };
  const placed = rows.flatMap((row, y) =>
    [...row].flatMap((sign, x) =>
      [meanings[sign] ?? []].flat().map((thing) => ({ thing, position: { x, y } })),
    ),
  );
  const cells = (thing: Thing) =>
    placed.filter((at) => at.thing === thing).map(({ position }) => position);
  const [robot] = DIRECTIONS.flatMap((direction) =>
    cells(direction).map((position) => ({ position, direction })),
  );
  return {
    width: rows[0].length,
    height: rows.length,
    robot,
    ...Object.fromEntries(TILE_LISTS.map(([list, type]) => [list, cells(type)])),
    mines: cells('mine'),
    items: ITEM_TYPES.flatMap((type) =>
      cells(type).map((position) => ({ position, item: { type } })),
    ),
    paint: PAINT_COLORS.flatMap(({ id: color }) =>
      cells(color).map((position) => ({ position, color })),
    ),
    ...fields,
  };
}

/** The same as a running world, for tests. */
export const drawnWorld = (drawing: string, notes?: MapNotes): GridWorld =>
  new GridWorld(drawnMap(drawing, notes));
