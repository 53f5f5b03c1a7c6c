import type { Graphics } from 'pixi.js';

const RAINBOW = [0xef4444, 0xf97316, 0xfacc15, 0x22c55e, 0x3b82f6, 0x8b5cf6];
const GRADIENT = [0x22d3ee, 0x6366f1, 0x8b5cf6, 0xc026d3, 0xec4899];

/** How far a band reaches under the next one, so that no gap shows between them. */
const BAND_OVERLAP = 0.5;

/** Draws a special paint's pattern on the cell with the corner (px, py). Others have none. */
export function drawSpecialPaint(
  graphics: Graphics,
  paint: string,
  px: number,
  py: number,
  size: number,
): void {
  const left = px + 4;
  const top = py + 4;
  const side = size - 8;

  switch (paint) {
    case 'rainbow': {
      const height = side / RAINBOW.length;
      for (const [k, color] of RAINBOW.entries()) {
        graphics
          .rect(left, top + height * k, side, height + BAND_OVERLAP)
          .fill({ color, alpha: 0.85 });
      }
      return;
    }
    case 'gradient': {
      const width = side / GRADIENT.length;
      for (const [k, color] of GRADIENT.entries()) {
        graphics
          .rect(left + width * k, top, width + BAND_OVERLAP, side)
          .fill({ color, alpha: 0.8 });
      }
      return;
    }
    case 'glitter': {
      const range = side - 8;
      for (let k = 0; k < 12; k++) {
        // The cell's own corner counts too, so that no two cells glitter alike.
        const x = px + 8 + ((37 * k + px) % range);
        const y = py + 8 + ((53 * k + py) % range);
        graphics.circle(x, y, k % 3 === 0 ? 2 : 1.1);
      }
      graphics.fill({ color: 0xffffff, alpha: 0.95 });
      return;
    }
    case 'neon':
      graphics
        .roundRect(px + 2, py + 2, side + 4, side + 4, 8)
        .stroke({ color: 0x39ff14, alpha: 0.35, width: 5 })
        .roundRect(px + 6, py + 6, side - 4, side - 4, 6)
        .stroke({ color: 0xd9f99d, alpha: 0.95, width: 2 });
      return;
    case 'stripes':
      for (let t = -side; t < side; t += 10) {
        graphics
          .moveTo(left + Math.max(0, t), top + Math.max(0, -t))
          .lineTo(left + Math.min(side, t + side), top + Math.min(side, side - t));
      }
      graphics.stroke({ color: 0xfde047, alpha: 0.85, width: 4 });
  }
}
