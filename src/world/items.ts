import { Container, Graphics, Rectangle, type Renderer, Sprite, type Texture } from 'pixi.js';
import type { ItemType } from '../engine/item-types.ts';
import { GridWorld } from '../engine/world.ts';
import type { GridItem } from '../engine/world-config.ts';
import { cellCenter } from './camera.ts';
import * as animals from './items/animals.ts';
import * as nature from './items/nature.ts';
import * as neighbours from './items/neighbours.ts';
import { ItemPen } from './items/pen.ts';
import * as people from './items/people.ts';
import * as things from './items/things.ts';
import { TILE_SIZE } from './tile-size.ts';
import type { WorldDecor } from './world-decor.ts';

/** The item unit u: a picture reaches about that far from its middle. */
const ITEM_UNIT = 0.22 * TILE_SIZE;

/** How far an item floats up and down, and how fast. */
const FLOAT_HEIGHT = 3;
const FLOAT_SPEED = 1.6;
/** Neighbours float out of step by this much. */
const FLOAT_PHASE = 0.7;

/** The pixels a renderer unit takes in a picture: sharp up to the largest zooms. */
const RESOLUTION = 4;

/** Every picture fits into a cell about its middle. */
const FRAME = new Rectangle(-TILE_SIZE / 2, -TILE_SIZE / 2, TILE_SIZE, TILE_SIZE);

/** The picture of every item type; the functions bear the names of the types. */
const PICTURES: Readonly<Record<ItemType, (pen: ItemPen, decor: WorldDecor) => void>> = {
  ...things,
  ...nature,
  ...animals,
  ...people,
  ...neighbours,
};

/**
 * Clears the graphic and draws an item with its shadow around the origin. The picture depends on type
 * and decor alone, so that one serves all items of a type.
 */
export function drawItemVisual(graphics: Graphics, { type }: GridItem, decor: WorldDecor): void {
  graphics
    .clear()
    .ellipse(2, ITEM_UNIT + 6, 0.85 * ITEM_UNIT, 0.25 * ITEM_UNIT)
    .fill(decor.sticker ? { color: decor.ink, alpha: 0.22 } : { color: 0x000000, alpha: 0.3 });
  // A type from a map file may be unknown: it shows as its shadow alone.
  if (Object.hasOwn(PICTURES, type)) {
    PICTURES[type as ItemType](new ItemPen(graphics, ITEM_UNIT), decor);
  }
}

interface ShownItem {
  readonly type: string;
  readonly sprite: Sprite;
  /** The height about which the sprite floats. */
  readonly y: number;
  readonly phase: number;
}

/**
 * The items on their cells. Each type is drawn into a picture once, and the picture shown wherever
 * one lies: a drawing has hundreds of corners, and all items move with every frame.
 */
export class ItemLayer {
  readonly container = new Container({ isRenderGroup: true });
  /** The items on the stage, by cell key. */
  private readonly shown = new Map<string, ShownItem>();
  /** The pictures by item type. They follow the theme, which stays the same for a renderer. */
  private readonly pictures = new Map<string, { drawing: Graphics; texture: Texture }>();

  /** `renderer` is not called before the first items are drawn. */
  constructor(private readonly renderer: () => Renderer) {}

  draw(world: GridWorld, decor: WorldDecor): void {
    for (const [key, item] of this.shown) {
      if (world.items.get(key)?.type === item.type) continue;
      item.sprite.destroy();
      this.shown.delete(key);
    }
    for (const [index, [key, item]] of Array.from(world.items).entries()) {
      if (this.shown.has(key)) continue;
      const sprite = this.makeSprite(item, decor);
      const rest = cellCenter(GridWorld.cellOf(key));
      sprite.position.copyFrom(rest);
      this.container.addChild(sprite);
      this.shown.set(key, { type: item.type, sprite, y: rest.y, phase: FLOAT_PHASE * index });
    }
  }

  /** A new sprite of an item, also used for the robot's companion. */
  makeSprite(item: GridItem, decor: WorldDecor): Sprite {
    let picture = this.pictures.get(item.type);
    if (!picture) {
      const drawing = new Graphics();
      drawItemVisual(drawing, item, decor);
      picture = { drawing, texture: this.takePicture(drawing) };
      this.pictures.set(item.type, picture);
    }
    return new Sprite({ texture: picture.texture, anchor: 0.5 });
  }

  update(time: number): void {
    for (const { sprite, y, phase } of this.shown.values()) {
      sprite.y = y + FLOAT_HEIGHT * Math.sin(FLOAT_SPEED * time + phase);
    }
  }

  private takePicture(drawing: Graphics): Texture {
    return this.renderer().generateTexture({
      target: drawing,
      frame: FRAME,
      resolution: RESOLUTION,
      antialias: true,
      textureSourceOptions: { autoGenerateMipmaps: true },
    });
  }

  /** Forgets everything drawn: at the end, or when the GPU has lost the pictures. */
  clear(): void {
    for (const { sprite } of this.shown.values()) sprite.destroy();
    this.shown.clear();
    for (const { drawing, texture } of this.pictures.values()) {
      drawing.destroy();
      texture.destroy(true);
    }
    this.pictures.clear();
  }
}
