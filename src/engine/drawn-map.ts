import { ITEM_PICKABLE, type ItemType } from './item-types.ts';
import { PAINT_COLORS, type PaintColorId } from './paint-colors.ts';
import type { TileType } from './tile-types.ts';
import { GridWorld } from './world.ts';
import { DIRECTIONS, type Direction, TILE_LISTS, type WorldConfig } from './world-config.ts';

/** A direction is the robot facing that way; a colour is a cell painted from the start. */
type Thing = Exclude<TileType, 'empty'> | 'mine' | Direction | ItemType | PaintColorId;

/** What each sign puts on its cell. Any other sign, such as `.`, is open floor. */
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

/** Without `rock`: a drawn rock is always the tile, never the item. */
const ITEM_TYPES = (Object.keys(ITEM_PICKABLE) as ItemType[]).filter((type) => type !== 'rock');

interface MapNotes extends Partial<WorldConfig> {
  /**
   * More signs for this drawing, or new meanings for the usual ones. A sign can put several things
   * on one cell: `{ R: ['target', 'rabbit'], S: ['east', 'gem'] }`.
   */
  readonly signs?: Readonly<Record<string, Thing | readonly Thing[]>>;
}

/**
 * A world drawn row by row, with line breaks or slashes between the rows: `>.#/.*~` is the robot
 * facing a wall, with a target and water below. Besides signs, the notes can hold whole fields of
 * the world, which replace what is drawn.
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

/** The drawing as a `GridWorld`, for tests. */
export const drawnWorld = (drawing: string, notes?: MapNotes): GridWorld =>
  new GridWorld(drawnMap(drawing, notes));
