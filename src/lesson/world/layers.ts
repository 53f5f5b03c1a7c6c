import type { Container, Graphics } from 'pixi.js';
import type { MapCustomization } from '../../customize/map-look.ts';
import type { GridTile, GridWorld } from '../../engine/world.ts';
import type { GridItem, GridPos } from '../../engine/world-config.ts';
import type { ModePalette, SkinId } from './skins.ts';

/**
 * How the renderer calls the modules that draw the ground and what stands on it. The renderer
 * owns layers, camera, frame clock and timing; a module only draws shapes into the graphic it is
 * handed and keeps nothing between calls (`MineLayer` apart).
 *
 * Lengths are renderer units (`TILE_SIZE` a cell, colors.ts). Colours are 24-bit numbers.
 */

/**
 * The looks that a drawing may read. The renderer makes a new record whenever any field changes,
 * so what is derived from a look (floor colours, say) may be kept in a WeakMap keyed by it.
 */
export interface WorldLook {
  /** The mode's palette with the host's override laid over it. */
  readonly theme: ModePalette;
  /** The sticker look: thick outlines in `ink`. Otherwise the standard look. */
  readonly sticker: boolean;
  readonly ink: number;
  readonly skin: SkinId;
  readonly map: MapCustomization;
}

/**
 * tiles.ts, `drawBoard`: the board under the whole grid, drawn once for a world and a look.
 */
export type DrawBoard = (
  graphics: Graphics,
  width: number,
  height: number,
  look: WorldLook,
) => void;

/**
 * tiles.ts, `drawTile`: one cell with its paint, in the grid's own coordinates (the cell's corner
 * is at x * 72, y * 72). `graphics` is empty. Called once a cell, and again only for a cell whose
 * type or paint changed or when the look changed.
 */
export type DrawTile = (
  graphics: Graphics,
  tile: GridTile,
  x: number,
  y: number,
  look: WorldLook,
) => void;

/**
 * tiles.ts, `drawPaintGoalCell`: the dashed outline of one cell to paint, in the grid's own
 * coordinates; `color` is a paint colour id, the cell's own or else the goal's.
 */
export type DrawPaintGoalCell = (
  graphics: Graphics,
  cell: GridPos,
  color: string | undefined,
) => void;

/**
 * animated-skin.ts, `drawAnimatedSkin`: clears the graphic and draws one frame of the robot's
 * animated body skin around the origin; gives the tint for the body, if any. Called every frame,
 * but never for "none".
 */
export type DrawAnimatedSkin = (
  graphics: Graphics,
  id: string,
  seconds: number,
  size: number,
) => number | undefined;

/** targets.ts, `drawTarget`: the marker around the origin; the renderer places and pulses it. */
export type DrawTarget = (graphics: Graphics, look: WorldLook) => void;

/**
 * items.ts, `drawItemVisual`: clears the graphic and draws the item with its shadow around the
 * origin. The picture depends on the item's type and the look alone: the renderer draws each type
 * once and shows that drawing on every cell that holds one.
 */
export type DrawItemVisual = (graphics: Graphics, item: GridItem, look: WorldLook) => void;

/**
 * mines.ts, `class MineLayer`: the one drawing that owns something over time, since it is asked
 * again after every step of a run: the counts' nine texts become textures once, not once a cell.
 */
export interface MineDrawing {
  /** The layer that the renderer puts above the paint goals and below the targets. */
  readonly container: Container;
  /** `exposed`: a mine was hit, so every live one is shown. */
  draw(world: GridWorld, look: WorldLook, exposed: boolean): void;
  /** Frees what is not a child of `container`; the renderer destroys the container itself. */
  destroy(): void;
}
