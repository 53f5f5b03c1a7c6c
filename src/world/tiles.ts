import type { Graphics } from 'pixi.js';
import { PAINT_COLORS } from '../engine/paint-colors.ts';
import type { GridTile } from '../engine/world.ts';
import type { GridPos } from '../engine/world-config.ts';
import { clampNumber } from '../kit/clamp-number.ts';
import { hexToInt } from '../looks/hex-color.ts';
import { FLOOR_TEXTURES, getMapPalette } from '../looks/map-choices.ts';
import { drawFloorTexture } from './floor-textures.ts';
import { darkenColor, lerpColor, lightenColor } from './mix-colors.ts';
import { drawPlainWall, drawStickerWall, OBSTACLES } from './obstacles.ts';
import { WORLD_SKINS } from './skins.ts';
import { drawSpecialPaint } from './special-paints.ts';
import type { FloorColors } from './theme-colors.ts';
import { TILE_SIZE } from './tile-size.ts';
import type { WorldDecor } from './world-decor.ts';

/** The ground: the board, every cell by its type, its paint, and the outlines of paint goals. */

/** The number of each paint colour id; the base colour for the pattern paints. */
export const PAINT_COLOR_VALUES: ReadonlyMap<string, number> = new Map(
  PAINT_COLORS.map(({ id, hex }) => [id, hexToInt(hex)]),
);

/** The colour of an unknown paint, and of a paint goal that names none. */
const UNKNOWN_PAINT = 0x94a3b8;

const paintValue = (paint = ''): number => PAINT_COLOR_VALUES.get(paint) ?? UNKNOWN_PAINT;

/** The colours of the checkerboard, from the first source that applies. */
export function floorColors({ map, skin, sticker, theme }: WorldDecor): FloorColors {
  if (map.groundColor) {
    const tileFill = hexToInt(map.groundColor);
    return {
      tileFill,
      tileFillAlt: darkenColor(tileFill, 0.12),
      tileBorder: darkenColor(tileFill, 0.35),
    };
  }
  const texture = FLOOR_TEXTURES.find(({ id }) => id === map.floor);
  if (texture && texture.id !== 'none') {
    return {
      tileFill: texture.base,
      tileFillAlt: texture.alt,
      tileBorder: darkenColor(texture.base, 0.35),
    };
  }
  if (map.palette === 'default') {
    if (sticker) return theme;
    if (skin !== 'none') return WORLD_SKINS[skin].floor;
  }
  return getMapPalette(map.palette);
}

/** Deriving the colours takes a while for 600 cells; a decor never changes. */
const floors = new WeakMap<WorldDecor, FloorColors>();

function floorOf(decor: WorldDecor): FloorColors {
  const colors = floors.get(decor) ?? floorColors(decor);
  floors.set(decor, colors);
  return colors;
}

/** The board under the whole grid. */
export function drawBoard(
  graphics: Graphics,
  columns: number,
  rows: number,
  decor: WorldDecor,
): void {
  const width = columns * TILE_SIZE;
  const height = rows * TILE_SIZE;

  if (decor.sticker) {
    graphics
      .roundRect(-14, -6, width + 28, height + 28, 30)
      .fill(decor.ink)
      .roundRect(-14, -14, width + 28, height + 28, 30)
      .fill(decor.theme.background)
      .stroke({ color: decor.ink, width: 3 });
    return;
  }

  const { tileFill, tileBorder } = floorOf(decor);
  const shade = 0.18 * height;
  graphics
    .roundRect(-18, -18, width + 36, height + 36, 26)
    .fill({ color: tileBorder, alpha: 0.12 })
    .roundRect(-10, -10, width + 20, height + 20, 20)
    .fill({ color: darkenColor(tileFill, 0.45), alpha: 0.95 })
    .stroke({ color: lightenColor(tileBorder, 0.25), alpha: 0.55, width: 2 })
    // Light from above, shade below.
    .roundRect(-10, -10, width + 20, Math.max(24, 0.35 * (height + 20)), 20)
    .fill({ color: 0xffffff, alpha: 0.035 })
    .roundRect(-10, height - Math.max(14, shade), width + 20, Math.max(24, shade) + 10, 20)
    .fill({ color: 0x000000, alpha: 0.12 });
}

/** Draws one cell with its paint, at its place in the grid, into an empty graphic. */
export function drawTile(
  graphics: Graphics,
  tile: GridTile,
  x: number,
  y: number,
  decor: WorldDecor,
): void {
  const px = x * TILE_SIZE;
  const py = y * TILE_SIZE;
  const skin = WORLD_SKINS[decor.skin];

  switch (tile.type) {
    case 'wall':
      if (!decor.sticker && !decor.map.wallColor && skin.drawWall) {
        skin.drawWall(graphics, px, py, x, y, TILE_SIZE);
        return;
      }
      graphics.translateTransform(px, py);
      (decor.sticker ? drawStickerWall : drawPlainWall)(graphics, decor);
      graphics.resetTransform();
      return;

    case 'water':
    case 'tree':
    case 'snow':
    case 'crate':
    case 'rock':
      graphics.translateTransform(px, py);
      OBSTACLES[tile.type](graphics);
      graphics.resetTransform();
      return;

    case 'empty':
    case 'target':
      drawFloor(graphics, x, y, decor);
      if (tile.type === 'empty') {
        skin.drawFloor?.(graphics, px, py, x, y, TILE_SIZE);
        drawFloorTexture(graphics, decor.map.floor, px, py, x, y, TILE_SIZE);
      }
      if (tile.paint) {
        drawPaint(graphics, tile.paint, px, py, decor);
        skin.drawPaint?.(graphics, px, py, TILE_SIZE, tile.paint);
        drawSpecialPaint(graphics, tile.paint, px, py, TILE_SIZE);
      }
  }
}

/** The bare floor of a cell: a checkerboard that fades away with the grid strength. */
function drawFloor(graphics: Graphics, x: number, y: number, decor: WorldDecor): void {
  const px = x * TILE_SIZE;
  const py = y * TILE_SIZE;
  const { tileFill, tileFillAlt, tileBorder } = floorOf(decor);
  const strength = clampNumber(decor.map.gridStrength, 0, 1, 1);
  const fill = (x + y) % 2 === 0 ? tileFill : lerpColor(tileFill, tileFillAlt, strength);

  if (decor.sticker) {
    graphics
      .roundRect(px + 4, py + 6, 64, 64, 12)
      .fill({ color: decor.ink, alpha: 0.22 + 0.5 * strength })
      .roundRect(px + 4, py + 4, 64, 64, 12)
      .fill(fill)
      .stroke({ color: decor.ink, alpha: 0.25 + 0.6 * strength, width: 2 });
    return;
  }

  graphics
    .roundRect(px + 2, py + 2, 68, 68, 7)
    .fill(fill)
    .stroke({ color: tileBorder, alpha: 0.45 * strength, width: 1 });
  if (strength <= 0.05) return;
  graphics
    .roundRect(px + 3, py + 3, 66, 2.5, 2)
    .fill({ color: 0xffffff, alpha: 0.06 * strength })
    .roundRect(px + 3, py + 66, 66, 3, 2)
    .fill({ color: 0x000000, alpha: 0.1 * strength })
    .rect(px + 4, py + 4, 64, 32)
    .fill({ color: 0xffffff, alpha: 0.03 * strength })
    .circle(px + 36, py + 36, 1)
    .fill({ color: 0x64748b, alpha: 0.3 * strength });
  // A speck on every seventh cell or so.
  if ((31 * x + 17 * y) % 7 !== 0) return;
  graphics
    .circle(px + 12 + ((13 * x + 7 * y) % 48), py + 12 + ((5 * x + 23 * y) % 48), 1.3)
    .fill({ color: lightenColor(tileFillAlt, 0.35), alpha: 0.5 * strength });
}

/** Colours closer than this look alike; black and white are 442 apart. */
const ALIKE = 64;

const channelsOf = (color: number) => [color >> 16, (color >> 8) & 0xff, color & 0xff] as const;

/** The colour of the frame that a paint needs to be seen on its floor; most paints need none. */
function paintFrame(paint: string, decor: WorldDecor): number | undefined {
  const color = paintValue(paint);
  const channels = channelsOf(color);
  const floor = channelsOf(floorOf(decor).tileFill);
  if (Math.hypot(...channels.map((value, index) => value - floor[index]!)) >= ALIKE) return;
  const isDark = channels[0] + channels[1] + channels[2] < 384;
  return (isDark ? lightenColor : darkenColor)(color, 0.6);
}

function drawPaint(
  graphics: Graphics,
  paint: string,
  px: number,
  py: number,
  decor: WorldDecor,
): void {
  const { sticker, ink } = decor;
  const color = paintValue(paint);
  graphics
    .roundRect(px + 4, py + 4, 64, 64, 6)
    .fill({ color, alpha: 0.78 })
    .roundRect(px + 4, py + 4, 64, 64, sticker ? 12 : 6)
    .stroke(
      sticker
        ? { color: ink, alpha: 0.9, width: 2.5 }
        : { color: darkenColor(color, 0.35), alpha: 0.7, width: 1.5 },
    )
    .roundRect(px + 7, py + 7, 58, 5, 3)
    .fill({ color: 0xffffff, alpha: 0.25 })
    .circle(px + 58, py + 58, 2)
    .fill({ color: 0xffffff, alpha: 0.2 });
  const frame = paintFrame(paint, decor);
  if (frame === undefined) return;
  graphics.roundRect(px + 9, py + 9, 54, 54, 6).stroke({ color: frame, alpha: 0.85, width: 3 });
}

const DASH = 6;
const GAP = 4;

/** The dashed outline of a cell to paint, at its place in the grid. */
export function drawPaintGoalCell(
  graphics: Graphics,
  cell: GridPos,
  paint: string | undefined,
): void {
  const px = cell.x * TILE_SIZE;
  const py = cell.y * TILE_SIZE;
  const color = paintValue(paint);
  graphics.roundRect(px + 4, py + 4, 64, 64, 6).fill({ color, alpha: 0.14 });
  strokeDashedRect(graphics, px + 5, py + 5, 62, 62);
  graphics
    .stroke({ color, alpha: 0.85, width: 2 })
    .circle(px + 36, py + 36, 3.5)
    .fill({ color, alpha: 0.5 });
}

/** Lays the dashes of a rectangle's four edges, clockwise from its corner; the caller strokes. */
function strokeDashedRect(
  graphics: Graphics,
  left: number,
  top: number,
  width: number,
  height: number,
): void {
  const right = left + width;
  const bottom = top + height;
  const edges = [
    { x: left, y: top, dx: 1, dy: 0, length: width },
    { x: right, y: top, dx: 0, dy: 1, length: height },
    { x: right, y: bottom, dx: -1, dy: 0, length: width },
    { x: left, y: bottom, dx: 0, dy: -1, length: height },
  ];
  for (const { x, y, dx, dy, length } of edges) {
    for (let start = 0; start < length; start += DASH + GAP) {
      const end = Math.min(start + DASH, length);
      graphics.moveTo(x + dx * start, y + dy * start).lineTo(x + dx * end, y + dy * end);
    }
  }
}
