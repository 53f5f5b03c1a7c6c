import { Container, Graphics, Matrix, type Renderer, RenderTexture, Sprite } from 'pixi.js';
import type { GridWorld } from '../engine/world.ts';
import type { GridPos } from '../engine/world-config.ts';
import { WHOLE } from './destroy-options.ts';
import { drawBoard, drawPaintGoalCell, drawTile } from './tiles.ts';
import { tryDrawing } from './try-drawing.ts';
import type { WorldDecor } from './world-decor.ts';

/**
 * The board with its cells. `draw` only redraws the cells that have changed.
 *
 * The cells of a world have more corners than everything that moves above them. So the view shows a
 * picture of them as the camera sees them, and takes a new one only when ground or camera change.
 */
export class GroundLayer {
  /** The picture covers the whole view, beneath everything that the camera moves. */
  readonly picture = new Sprite(
    RenderTexture.create({ resolution: devicePixelRatio, antialias: true, dynamic: true }),
  );
  /** The picture no longer shows the cells as they are. */
  private outdated = true;
  private readonly camera = new Matrix();

  private readonly cells = new Container();
  private readonly board = new Graphics();
  /** Each row is a render group, so that a painted cell sends one row to the GPU again, not all. */
  private rows: Container<Graphics>[] = [];
  /** Type and paint of each cell as it was drawn, row by row. */
  private readonly drawn: string[] = [];
  private decor: WorldDecor | undefined;

  constructor() {
    this.cells.addChild(this.board);
  }

  draw(world: GridWorld, decor: WorldDecor): void {
    const { width, height } = world;
    const resized = this.rows.length !== height || this.rows[0]?.children.length !== width;
    if (resized) this.layOut(width, height);
    if (resized || decor !== this.decor) {
      this.decor = decor;
      this.drawn.length = 0;
      this.board.clear();
      drawBoard(this.board, width, height, decor);
    }
    for (const [y, row] of world.tiles.entries()) {
      for (const [x, tile] of row.entries()) {
        const index = y * width + x;
        const shown = `${tile.type} ${tile.paint}`;
        if (this.drawn[index] === shown) continue;
        this.drawn[index] = shown;
        this.outdated = true;
        const cell = this.rows[y]!.children[x]!;
        cell.clear();
        tryDrawing('tiles', () => drawTile(cell, tile, x, y, decor));
      }
    }
  }

  /** Brings the picture up to date; `camera` is the transform of the stage above it. */
  takePicture(renderer: Renderer, camera: Matrix): void {
    const target = this.picture.texture as RenderTexture;
    const { screen, resolution } = renderer;
    const { width, height } = screen;
    const resized =
      target.width !== width || target.height !== height || target.source.resolution !== resolution;
    if (!resized && !this.outdated && camera.equals(this.camera)) return;
    if (resized) target.resize(width, height, resolution);
    this.outdated = false;
    this.camera.copyFrom(camera);
    renderer.render({ container: this.cells, transform: this.camera, target });
  }

  /** Call this when the GPU has lost the picture. */
  forgetPicture(): void {
    this.outdated = true;
  }

  /** The picture's sprite is destroyed with the stage. */
  destroy(): void {
    this.cells.destroy(WHOLE);
    this.picture.texture.destroy(true);
  }

  private layOut(width: number, height: number) {
    for (const row of this.rows) row.destroy(WHOLE);
    this.rows = Array.from({ length: height }, () => {
      const row = new Container<Graphics>({ isRenderGroup: true });
      for (let x = 0; x < width; x++) {
        const cell = new Graphics();
        // The many small drawings of a row go to the GPU as one.
        cell.context.batchMode = 'batch';
        row.addChild(cell);
      }
      return this.cells.addChild(row);
    });
  }
}

/** The cells a goal wants painted; each may name its own colour. */
export interface PaintGoal {
  positions: readonly (GridPos & { color?: string })[];
  color: string | undefined;
}

/** One drawing for all outlines: a goal changes seldom and is small. */
export function drawPaintGoal(g: Graphics, goal: PaintGoal | undefined): void {
  g.clear();
  for (const cell of goal?.positions ?? []) drawPaintGoalCell(g, cell, cell.color ?? goal?.color);
}
