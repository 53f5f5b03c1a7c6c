import { Container, Graphics, GraphicsContext } from 'pixi.js';
import type { GridWorld } from '../engine/world.ts';
import { cellCenter } from './camera.ts';
import { drawTarget } from './targets.ts';
import type { WorldDecor } from './world-decor.ts';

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
    const scale = 1 + 0.07 * Math.sin(2.4 * time);
    for (const marker of this.container.children) marker.scale.set(scale);
  }

  /** The markers are destroyed with the stage; their shared picture isn't. */
  destroy(): void {
    this.picture.destroy();
  }
}
