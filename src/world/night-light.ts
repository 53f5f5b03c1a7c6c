import type { Graphics } from 'pixi.js';
import type { Size } from './camera.ts';
import { TILE_SIZE } from './tile-size.ts';

/** The plate that dims the floor; whatever lies in a higher layer keeps its light. */
export function drawNightPlate(g: Graphics, world: Size): void {
  g.roundRect(-18, -18, TILE_SIZE * world.width + 36, TILE_SIZE * world.height + 36, 26).fill({
    color: 0x020617,
    alpha: 0.32,
  });
}

/** The warm light that the robot carries through the night. */
export function drawNightGlow(g: Graphics): void {
  for (let ring = 6; ring >= 1; ring--) {
    g.circle(0, 0, TILE_SIZE * (0.45 + 0.18 * ring)).fill({ color: 0xfde68a, alpha: 0.035 });
  }
  g.circle(0, 0, TILE_SIZE / 2).fill({ color: 0xfef3c7, alpha: 0.08 });
}

/** The soft light under the robot, by day and night; `stickerColor` in the sticker theme alone. */
export function drawUnderglow(g: Graphics, stickerColor?: number): void {
  const discs =
    stickerColor === undefined
      ? [
          [0.5, 0.05],
          [0.4, 0.08],
          [0.32, 0.13],
        ]
      : [
          [0.46, 0.1],
          [0.36, 0.12],
        ];
  for (const [radius, alpha] of discs as [number, number][]) {
    g.circle(0, 0, radius * TILE_SIZE).fill({ color: stickerColor ?? 0x06b6d4, alpha });
  }
}
