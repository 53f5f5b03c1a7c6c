import { Container, Graphics, GraphicsContext } from 'pixi.js';
import type { GridWorld } from '../engine/world.ts';
import { cellCenter } from './camera.ts';
import { TILE_SIZE } from './tile-size.ts';
import type { WorldDecor } from './world-decor.ts';

/** How much a target swells as it pulses, and how fast. */
const PULSE_SWELL = 0.07;
const PULSE_SPEED = 2.4;

/** The marker of a target cell, around the cell's centre. */
export function drawTarget(graphics: Graphics, { theme, sticker, ink }: WorldDecor): void {
  if (sticker) {
    const radius = 0.3 * TILE_SIZE;
    const tip = 0.17 * TILE_SIZE;
    graphics
      .circle(0, 3, radius)
      .fill(ink)
      .circle(0, 0, radius)
      .fill(theme.targetCenter)
      .stroke({ color: ink, width: 3 })
      .star(0, 0, 5, tip, 0.45 * tip)
      .fill(0xffffff)
      .stroke({ color: ink, width: 2, join: 'round' });
    return;
  }

  const tip = 0.16 * TILE_SIZE;
  graphics
    .circle(0, 0, 0.42 * TILE_SIZE)
    .fill({ color: theme.target, alpha: 0.07 })
    .circle(0, 0, 0.34 * TILE_SIZE)
    .fill({ color: theme.target, alpha: 0.13 })
    .circle(0, 0, 0.27 * TILE_SIZE)
    // Dark, so that the gold is seen on sand, ice and paper too.
    .fill({ color: 0x0f172a, alpha: 0.65 })
    .stroke({ color: theme.target, alpha: 0.85, width: 2.5 })
    // The waist lies at 0.4 of the tip along both axes.
    .star(0, 0, 4, tip, 0.4 * tip * Math.SQRT2)
    .fill(theme.targetCenter);
}

/** The markers of the target cells: one drawing, shown on each. All pulse in step. */
export class TargetLayer {
  readonly container = new Container({ isRenderGroup: true });
  private readonly picture = new GraphicsContext();

  draw(world: GridWorld, decor: WorldDecor): void {
    for (const marker of this.container.removeChildren()) marker.destroy();
    this.picture.clear();
    drawTarget(new Graphics(this.picture), decor);
    for (const [y, row] of world.tiles.entries()) {
      for (const [x, { type }] of row.entries()) {
        if (type !== 'target') continue;
        const marker = new Graphics(this.picture);
        marker.position.copyFrom(cellCenter({ x, y }));
        this.container.addChild(marker);
      }
    }
  }

  update(time: number): void {
    const scale = 1 + PULSE_SWELL * Math.sin(PULSE_SPEED * time);
    for (const marker of this.container.children) marker.scale.set(scale);
  }

  /** The markers are destroyed with the stage; their shared picture isn't. */
  destroy(): void {
    this.picture.destroy();
  }
}
