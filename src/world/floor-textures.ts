import type { Graphics } from 'pixi.js';
import type { FLOOR_TEXTURES } from '../looks/map-choices.ts';

type FloorId = (typeof FLOOR_TEXTURES)[number]['id'];

/** An unsigned 32-bit hash that scatters a cell's decoration, the same way at every redraw. */
export const textureHash = (x: number, y: number, k: number): number =>
  (Math.imul(73856093, x) ^ Math.imul(19349663, y) ^ Math.imul(83492791, k)) >>> 0;

/** One cell of a textured floor: its corner, its side and the cell's own fractions, 0 to 1. */
interface Cell {
  readonly px: number;
  readonly py: number;
  readonly size: number;
  readonly at: (k: number) => number;
}

/** The numbers from 0 to `count` - 1, for the parts of a cell that repeat. */
const upTo = (count: number): number[] => Array.from({ length: count }, (_, k) => k);

const TEXTURES: Readonly<Record<FloorId, (graphics: Graphics, cell: Cell) => void>> = {
  none() {},

  grass(graphics, { px, py, size, at }) {
    const tufts = upTo(7).map((k) => ({
      x: px + 8 + at(k) * (size - 16),
      y: py + 12 + at(k + 20) * (size - 20),
    }));
    for (const { x, y } of tufts) graphics.moveTo(x, y).lineTo(x - 2, y - 6);
    graphics.stroke({ color: 0x166534, alpha: 0.6, width: 1.5 });
    for (const { x, y } of tufts) graphics.moveTo(x, y).lineTo(x + 2, y - 5);
    graphics.stroke({ color: 0x15803d, alpha: 0.6, width: 1.5 });
  },

  sand(graphics, { px, py, size, at }) {
    for (const k of upTo(14)) {
      graphics.circle(px + 5 + at(k) * (size - 10), py + 5 + at(k + 40) * (size - 10), 1);
    }
    graphics.fill({ color: 0xb45309, alpha: 0.35 });
  },

  ice(graphics, { px, py, size, at }) {
    graphics
      .moveTo(px + 10, py + size - 14)
      .lineTo(px + size - 16, py + 12)
      .stroke({ color: 0xffffff, alpha: 0.55, width: 2 })
      .moveTo(px + 22, py + size - 10)
      .lineTo(px + size - 10, py + 26)
      .stroke({ color: 0xffffff, alpha: 0.4, width: 1 });
    if (at(3) <= 0.6) return;
    graphics
      .moveTo(px + 30, py + 30)
      .lineTo(px + 40, py + 44)
      .lineTo(px + 36, py + 52)
      .stroke({ color: 0x7dd3fc, alpha: 0.7, width: 1 });
  },

  wood(graphics, { px, py, size, at }) {
    for (const k of [1, 2, 3]) {
      const y = py + (size * k) / 4;
      graphics.moveTo(px + 3, y).lineTo(px + size - 3, y);
    }
    graphics
      .stroke({ color: 0x78350f, alpha: 0.5, width: 1.2 })
      .ellipse(px + 14 + at(1) * (size - 28), py + 10 + at(2) * (size - 20), 4, 2)
      .stroke({ color: 0x78350f, alpha: 0.5, width: 1 });
  },

  stone(graphics, { px, py, size, at }) {
    const half = size / 2;
    graphics
      .moveTo(px + half, py + 3)
      .lineTo(px + half, py + half)
      .lineTo(px + 3, py + half)
      .moveTo(px + half, py + half)
      .lineTo(px + size - 3, py + half + 6)
      .stroke({ color: 0x292524, alpha: 0.45, width: 1.2 })
      .circle(px + 10 + at(5) * (size - 20), py + 10 + at(6) * (size - 20), 2)
      .fill({ color: 0xd6d3d1, alpha: 0.4 });
  },

  space(graphics, { px, py, size, at }) {
    graphics
      .roundRect(px + 6, py + 6, size - 12, size - 12, 4)
      .stroke({ color: 0x818cf8, alpha: 0.5, width: 1 });
    for (const k of upTo(3)) {
      const radius = at(k + 3) > 0.7 ? 1.6 : 0.9;
      graphics.circle(px + 8 + at(k) * (size - 16), py + 8 + at(k + 9) * (size - 16), radius);
    }
    graphics.fill({ color: 0xffffff, alpha: 0.8 });
  },

  lava(graphics, { px, py, size, at }) {
    for (const k of upTo(3)) {
      graphics
        .circle(px + 12 + at(k) * (size - 24), py + 12 + at(k + 7) * (size - 24), 3 + 5 * at(k + 2))
        .fill({ color: 0xfb923c, alpha: 0.55 });
    }
    graphics
      .moveTo(px + 8, py + 0.6 * size)
      .quadraticCurveTo(px + size / 2, py + 0.4 * size, px + size - 8, py + 0.7 * size)
      .stroke({ color: 0xfde047, alpha: 0.5, width: 1.5 });
  },
};

/** The decoration of a floor texture on cell (x, y), whose corner is (px, py). */
export function drawFloorTexture(
  graphics: Graphics,
  floor: string | undefined,
  px: number,
  py: number,
  x: number,
  y: number,
  size: number,
): void {
  if (!floor || !Object.hasOwn(TEXTURES, floor)) return;
  const at = (k: number) => (textureHash(x, y, k) % 1000) / 1000;
  TEXTURES[floor as FloorId](graphics, { px, py, size, at });
}
