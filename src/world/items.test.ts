import { Bounds, Graphics } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { ITEM_PICKABLE } from '../engine/item-types.ts';
import { DEFAULT_MAP_CUSTOMIZATION } from '../looks/map-customization.ts';
import { drawItemVisual } from './items.ts';
import { MODE_PALETTES } from './theme-colors.ts';

// PixiJS reads `navigator` as it loads.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));

/** The shapes of an item's picture without its shadow, and the box they fill. */
function pictureOf(type: string, sticker = false) {
  const graphics = new Graphics();
  drawItemVisual(
    graphics,
    { type },
    {
      theme: MODE_PALETTES[sticker ? 'site' : 'firstStep'],
      sticker,
      ink: 0x2b2150,
      skin: 'none',
      map: DEFAULT_MAP_CUSTOMIZATION,
    },
  );
  const shapes = graphics.context.instructions.slice(1);
  const box = new Bounds();
  for (const { action, data } of shapes) if (action !== 'texture') box.addBounds(data.path.bounds);
  return { shapes, box };
}

test.each([false, true])('every item has a picture around its middle (sticker: %s)', (sticker) => {
  for (const type of Object.keys(ITEM_PICKABLE)) {
    const { shapes, box } = pictureOf(type, sticker);
    expect(shapes.length, type).toBeGreaterThan(1);
    expect(Math.max(-box.minX, box.maxX, -box.minY, box.maxY), type).toBeLessThan(24);
    expect(Math.min(-box.minX, box.maxX, -box.minY, box.maxY), type).toBeGreaterThan(4);
  }
});

test('an unknown item shows its shadow alone', () => {
  expect(pictureOf('dragon').shapes).toEqual([]);
  expect(pictureOf('toString').shapes).toEqual([]);
});

test('cubs are their parents at 0.72 of the size', () => {
  for (const [cub, parent] of [
    ['bearCub', 'bearMom'],
    ['pandaCub', 'panda'],
  ] as const) {
    expect(pictureOf(cub).box.width).toBeCloseTo(0.72 * pictureOf(parent).box.width);
  }
});
