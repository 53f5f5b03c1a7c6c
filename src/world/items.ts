import type { Graphics } from 'pixi.js';
import type { ItemType } from '../engine/item-types.ts';
import type { GridItem } from '../engine/world-config.ts';
import { TILE_SIZE } from './colors.ts';
import * as animals from './items/animals.ts';
import * as nature from './items/nature.ts';
import * as neighbours from './items/neighbours.ts';
import { ItemPen } from './items/pen.ts';
import * as people from './items/people.ts';
import * as things from './items/things.ts';
import type { WorldDecor } from './world-decor.ts';

/** The item unit u: a picture reaches about that far from its middle. */
const ITEM_UNIT = 0.22 * TILE_SIZE;

/** The picture of every item type; the functions bear the names of the types. */
const PICTURES: Readonly<Record<ItemType, (pen: ItemPen, decor: WorldDecor) => void>> = {
  ...things,
  ...nature,
  ...animals,
  ...people,
  ...neighbours,
};

/**
 * Clears the graphic and draws an item with its shadow around the origin. The picture depends on type
 * and decor alone, so that one serves all items of a type.
 */
export function drawItemVisual(graphics: Graphics, { type }: GridItem, decor: WorldDecor): void {
  graphics
    .clear()
    .ellipse(2, ITEM_UNIT + 6, 0.85 * ITEM_UNIT, 0.25 * ITEM_UNIT)
    .fill(decor.sticker ? { color: decor.ink, alpha: 0.22 } : { color: 0x000000, alpha: 0.3 });
  // A type from a map file may be unknown: it shows as its shadow alone.
  if (Object.hasOwn(PICTURES, type)) {
    PICTURES[type as ItemType](new ItemPen(graphics, ITEM_UNIT), decor);
  }
}
