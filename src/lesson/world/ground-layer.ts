import { Container, Graphics } from 'pixi.js';
import type { GridWorld } from '../../engine/world.ts';
import type { GridPos } from '../../engine/world-config.ts';
import type { WorldLook } from './layers.ts';
import { drawBoard, drawPaintGoalCell, drawTile } from './tiles.ts';

/** The board with its cells. Between two drawings only the cells that changed are drawn again. */
export class GroundLayer {
  /** A render group: what moves above the ground costs the ground nothing. */
  readonly container = new Container({ isRenderGroup: true });
  private readonly board = new Graphics();
  /** Row by row, as the cells lie in the container. */
  private readonly cells: Graphics[] = [];
  /** Type and paint of each cell as it was drawn. */
  private readonly drawn: string[] = [];
  private size = '';
  private look: WorldLook | undefined;

  constructor() {
    this.container.addChild(this.board);
  }

  draw(world: GridWorld, look: WorldLook): void {
    const { width, height } = world;
    const size = `${width},${height}`;
    if (size !== this.size || look !== this.look) {
      this.size = size;
      this.look = look;
      this.drawn.length = 0;
      this.board.clear();
      drawBoard(this.board, width, height, look);
      this.provideCells(width * height);
    }
    let index = 0;
    for (const [y, row] of world.tiles.entries()) {
      for (const [x, tile] of row.entries()) {
        const shown = `${tile.type} ${tile.paint}`;
        if (this.drawn[index] !== shown) {
          this.drawn[index] = shown;
          const cell = this.cells[index]!;
          cell.clear();
          drawTile(cell, tile, x, y, look);
        }
        index++;
      }
    }
  }

  private provideCells(count: number) {
    while (this.cells.length < count) {
      const cell = new Graphics();
      // Hundreds of small drawings go to the GPU as one.
      cell.context.batchMode = 'batch';
      this.cells.push(this.container.addChild(cell));
    }
    for (const cell of this.cells.splice(count)) cell.destroy();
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
