import { Container, Graphics, GraphicsContext } from 'pixi.js';
import { GridWorld } from '../../engine/world.ts';
import type { GridItem } from '../../engine/world-config.ts';
import { cellCenter } from './camera.ts';
import { drawItemVisual } from './items.ts';
import type { WorldLook } from './layers.ts';

/** How far an item floats up and down, and how fast. */
const FLOAT_HEIGHT = 3;
const FLOAT_SPEED = 1.6;
/** Neighbours float out of step by this much. */
const FLOAT_PHASE = 0.7;

interface ShownItem {
  readonly type: string;
  readonly visual: Graphics;
  /** Where it rests. */
  readonly y: number;
  readonly phase: number;
}

/** The items on their cells. Each type is drawn once, and its picture shown wherever one lies. */
export class ItemLayer {
  readonly container = new Container({ isRenderGroup: true });
  /** By cell key. */
  private readonly shown = new Map<string, ShownItem>();
  /** By item type; they follow the theme, which stays the same for a renderer's life. */
  private readonly pictures = new Map<string, GraphicsContext>();

  draw(world: GridWorld, look: WorldLook): void {
    for (const [key, item] of this.shown) {
      if (world.items.get(key)?.type === item.type) continue;
      item.visual.destroy();
      this.shown.delete(key);
    }
    for (const [index, { x, y, item }] of world.snapshot().items.entries()) {
      const key = GridWorld.key(x, y);
      if (this.shown.has(key)) continue;
      const visual = this.makeVisual(item, look);
      const rest = cellCenter({ x, y });
      visual.position.copyFrom(rest);
      this.container.addChild(visual);
      this.shown.set(key, { type: item.type, visual, y: rest.y, phase: FLOAT_PHASE * index });
    }
  }

  /** A new graphic with the picture of an item, for whoever shows one elsewhere too. */
  makeVisual(item: GridItem, look: WorldLook): Graphics {
    let picture = this.pictures.get(item.type);
    if (!picture) {
      picture = new GraphicsContext();
      drawItemVisual(new Graphics(picture), item, look);
      this.pictures.set(item.type, picture);
    }
    return new Graphics(picture);
  }

  update(time: number): void {
    for (const { visual, y, phase } of this.shown.values()) {
      visual.y = y + FLOAT_HEIGHT * Math.sin(FLOAT_SPEED * time + phase);
    }
  }

  /** The graphics go with the stage, their shared pictures here. */
  destroy(): void {
    for (const picture of this.pictures.values()) picture.destroy();
  }
}
