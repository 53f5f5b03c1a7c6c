import { Container, Graphics } from 'pixi.js';
import type { GridWorld } from '../../engine/world.ts';
import type { GridPos } from '../../engine/world-config.ts';
import type { WorldLook } from './layers.ts';
import { drawBoard, drawPaintGoalCell, drawTile } from './tiles.ts';
import { WHOLE } from './whole.ts';

/** The board with its cells. Between two drawings only the cells that changed are drawn again. */
export class GroundLayer {
  /** A render group: what moves above the ground costs the ground nothing. */
  readonly container = new Container({ isRenderGroup: true });
  private readonly board = new Graphics();
  /** Each row is a render group too: the GPU gets one row anew for a painted cell, not all. */
  private rows: Container<Graphics>[] = [];
  /** Type and paint of each cell as it was drawn, row by row. */
  private readonly drawn: string[] = [];
  private look: WorldLook | undefined;

  constructor() {
    this.container.addChild(this.board);
  }

  draw(world: GridWorld, look: WorldLook): void {
    const { width, height } = world;
    const resized = this.rows.length !== height || this.rows[0]?.children.length !== width;
    if (resized) this.layOut(width, height);
    if (resized || look !== this.look) {
      this.look = look;
      this.drawn.length = 0;
      this.board.clear();
      drawBoard(this.board, width, height, look);
    }
    for (const [y, row] of world.tiles.entries()) {
      for (const [x, tile] of row.entries()) {
        const index = y * width + x;
        const shown = `${tile.type} ${tile.paint}`;
        if (this.drawn[index] === shown) continue;
        this.drawn[index] = shown;
        const cell = this.rows[y]!.children[x]!;
        cell.clear();
        drawTile(cell, tile, x, y, look);
      }
    }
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
      return this.container.addChild(row);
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
