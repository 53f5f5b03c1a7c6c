import type { Graphics } from 'pixi.js';
import { hslColor } from './mix-colors.ts';

const WEDGES = 12;
const WEDGE_ANGLE = (2 * Math.PI) / WEDGES;

/**
 * Draws one frame of the shine around the robot's body, at a time in seconds. Returns the tint to
 * lay on the body, if any.
 */
export function drawAnimatedSkin(
  graphics: Graphics,
  id: string,
  seconds: number,
  size: number,
): number | undefined {
  graphics.clear();
  const radius = 0.42 * size;

  switch (id) {
    case 'rainbow':
      // A colour wheel that turns.
      for (let k = 0; k < WEDGES; k++) {
        const start = WEDGE_ANGLE * k + 2 * seconds;
        graphics
          .moveTo(0, 0)
          .arc(0, 0, radius + 4, start, start + WEDGE_ANGLE)
          .closePath()
          .fill({ color: hslColor((360 / WEDGES) * k + 120 * seconds), alpha: 0.32 });
      }
      return hslColor(90 * seconds, 0.9, 0.72);

    case 'glow': {
      const pulse = 0.5 + 0.5 * Math.sin(3 * seconds);
      graphics
        .circle(0, 0, radius + 10 + 6 * pulse)
        .fill({ color: 0xfde047, alpha: 0.12 + 0.1 * pulse })
        .circle(0, 0, radius + 3)
        .fill({ color: 0xfef9c3, alpha: 0.18 + 0.12 * pulse });
      return;
    }
    case 'metallic': {
      // A slanted band of light that sweeps across every two seconds.
      const middle = (((0.8 * seconds) % 1.6) - 0.8) * 2.4 * radius;
      const slant = 0.3 * radius;
      graphics
        .poly([
          { x: middle - 6, y: -radius },
          { x: middle + 6, y: -radius },
          { x: middle - 6 + slant, y: radius },
          { x: middle - 18 + slant, y: radius },
        ])
        .fill({ color: 0xffffff, alpha: 0.38 })
        .circle(0, 0, radius + 2)
        .stroke({ color: 0xe2e8f0, alpha: 0.7, width: 2 });
      return 0xcbd5e1;
    }
    case 'neon': {
      const flicker = Math.sin(23 * seconds) > 0.92 ? 0.35 : 1;
      const color = hslColor(180 + 120 * Math.sin(0.8 * seconds), 1, 0.6);
      graphics
        .circle(0, 0, radius + 6)
        .stroke({ color, alpha: 0.25 * flicker, width: 6 })
        .circle(0, 0, radius + 3)
        .stroke({ color, alpha: 0.95 * flicker, width: 2.5 });
      return;
    }
    default:
      return;
  }
}
