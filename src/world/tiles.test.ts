/*
 * Checks the ground of the world without a screen: each cell is drawn into a fresh PixiJS graphic,
 * and the tests read that graphic's bounds or count its drawing instructions. Colours are compared
 * straight from `floorColors` and the paint table. The counts say only how much was drawn, so most
 * of these checks compare two cells rather than fix a number. The stub of `navigator` is hoisted
 * because imports would otherwise run before it.
 */
import { Graphics } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { SKIN_IDS } from '../content/skin-id.ts';
import { PAINT_COLORS, type PaintColorId } from '../engine/paint-colors.ts';
import type { GridTile } from '../engine/world.ts';
import { FLOOR_TEXTURES } from '../looks/map-choices.ts';
import { DEFAULT_MAP_CUSTOMIZATION } from '../looks/map-customization.ts';
import { textureHash } from './floor-textures.ts';
import { MODE_PALETTES } from './theme-colors.ts';
import { TILE_SIZE } from './tile-size.ts';
import { drawTile, floorColors, PAINT_COLOR_VALUES } from './tiles.ts';
import type { WorldDecor } from './world-decor.ts';

// PixiJS reads `navigator` as it loads.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));

/**
 * The fields of the map lie flat beside `skin` and `sticker`, which keeps the test tables short;
 * `decorOf` sorts them into place.
 */
type Choice = Partial<WorldDecor['map']> & { skin?: WorldDecor['skin']; sticker?: boolean };

/**
 * Builds a new decor on each call. That matters because `drawTile` remembers floor colours by
 * decor object, so changing a decor already drawn with would go unnoticed.
 */
const decorOf = ({ skin = 'none', sticker = false, ...map }: Choice = {}): WorldDecor => ({
  theme: MODE_PALETTES[sticker ? 'site' : 'firstStep'],
  sticker,
  ink: 0x2b2150,
  skin,
  map: { ...DEFAULT_MAP_CUSTOMIZATION, ...map },
});

/**
 * A new graphic for each call keeps bounds and instruction counts those of a single cell.
 */
function draw(tile: Partial<GridTile>, decor: WorldDecor, x = 0, y = 0): Graphics {
  const graphics = new Graphics();
  drawTile(graphics, { type: 'empty', paint: undefined, ...tile }, x, y, decor);
  return graphics;
}

/**
 * Each fill or stroke adds one instruction, so a difference of 1 is one more fill or stroke.
 */
const shapesOf = (tile: Partial<GridTile>, decor: WorldDecor) =>
  draw(tile, decor).context.instructions.length;

test('every paint has its colour value', () => {
  // Ids are the keys of the map, so a repeated id would lower this count as surely as a missing
  // paint.
  expect(PAINT_COLOR_VALUES.size).toBe(35);
  expect(PAINT_COLOR_VALUES.get('gradient')).toBe(0x8b5cf6);
});

test('the texture hash is an unsigned 32-bit number', () => {
  expect(textureHash(3, 2, 5)).toBe(396075706);
  // This value lies above 2147483647; as a signed 32-bit number it would come out negative.
  expect(textureHash(29, 19, 47)).toBe(2208667613);
});

// Most rows also set a source that must lose: the palette beats the ocean skin, and the ground
// colour beats sand. An unknown texture falls through to the skin. For `#646464`, each channel is
// 100, so the second tile gets 88 (12% darker) and the border 65 (35% darker).
test.each<[string, Choice, number, number, number]>([
  ['the palette', { palette: 'meadow', skin: 'ocean' }, 0x86efac, 0x65d97a, 0x16a34a],
  ['an unknown palette', { palette: 'lost' }, 0x0b1437, 0x0f1b4a, 0x3b4a8f],
  ['the skin', { skin: 'ocean' }, 0x0e4a5e, 0x0c4255, 0x19708a],
  ['the sticker decor', { skin: 'ocean', sticker: true }, 0xffffff, 0xfffaf0, 0x2b2150],
  ['a texture', { skin: 'ocean', floor: 'sand' }, 0xfde68a, 0xfcd34d, 0xa4965a],
  ['an unknown texture', { skin: 'ocean', floor: 'lost' }, 0x0e4a5e, 0x0c4255, 0x19708a],
  ['a ground colour', { floor: 'sand', groundColor: '#646464' }, 0x646464, 0x585858, 0x414141],
])('the floor takes its colours from %s', (_, choice, tileFill, tileFillAlt, tileBorder) => {
  // A partial match, since the sticker decor returns its whole theme, with more than these three
  // colours.
  expect(floorColors(decorOf(choice))).toMatchObject({ tileFill, tileFillAlt, tileBorder });
});

test('whatever a cell shows stays in its cell', () => {
  const decors = [
    ...SKIN_IDS.flatMap((skin) => [{ skin }, { skin, sticker: true }]),
    ...FLOOR_TEXTURES.map(({ id }) => ({ floor: id })),
  ].map(decorOf);
  const tiles: Partial<GridTile>[] = [
    ...(['wall', 'tree', 'snow', 'crate', 'rock', 'water'] as const).map((type) => ({ type })),
    ...[undefined, ...PAINT_COLORS.map(({ id }) => id)].map((paint) => ({ paint })),
  ];
  // The sums of x and y are even, odd and even, so both shades of the checkerboard are drawn. Only
  // the first of these cells gets the floor's speck. The last is the far corner of a 30 by 20
  // grid.
  const cells = [
    [0, 0],
    [7, 4],
    [29, 19],
  ] as const;

  for (const decor of decors) {
    for (const tile of tiles) {
      for (const [x, y] of cells) {
        // Bounds are in grid units, so a shape drawn without the cell's offset shows up at the two
        // cells away from the origin.
        const { minX, minY, maxX, maxY } = draw(tile, decor, x, y).context.bounds;
        // The glow of the neon paint and a tree's ground reach a little over the edge.
        const over = Math.max(
          x * TILE_SIZE - minX,
          y * TILE_SIZE - minY,
          maxX - (x + 1) * TILE_SIZE,
          maxY - (y + 1) * TILE_SIZE,
        );
        expect(over, `${decor.skin} ${decor.map.floor} ${JSON.stringify(tile)}`).toBeLessThan(2);
      }
    }
  }
});

test('decoration is for empty cells and paint for those one can stand on', () => {
  const grass = decorOf({ floor: 'grass', skin: 'forest' });
  const plain = decorOf();
  expect(shapesOf({ type: 'empty' }, grass)).toBeGreaterThan(shapesOf({ type: 'empty' }, plain));
  expect(shapesOf({ type: 'target' }, grass)).toBe(shapesOf({ type: 'target' }, plain));
  expect(shapesOf({ type: 'target', paint: 'red' }, plain)).toBeGreaterThan(
    shapesOf({ type: 'target' }, plain),
  );
  // Obstacles return before the paint is reached, so a painted water cell gains nothing.
  expect(shapesOf({ type: 'water', paint: 'red' }, plain)).toBe(shapesOf({ type: 'water' }, plain));
});

test.each<[PaintColorId, PaintColorId, Choice]>([
  ['black', 'red', {}],
  ['white', 'yellow', { sticker: true }],
  ['maroon', 'blue', { skin: 'farm' }],
  ['green', 'red', { floor: 'grass' }],
])('%s needs a frame to be seen where %s needs none', (lost, seen, choice) => {
  // Both paints share one decor, so their common shapes cancel out and the one left over is the
  // stroke of the frame.
  const decor = decorOf(choice);
  expect(shapesOf({ paint: lost }, decor)).toBe(shapesOf({ paint: seen }, decor) + 1);
});
