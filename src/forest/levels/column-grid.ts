import { FOREST_ROWS } from './level.ts';

const AIR = '.';

/** The cells of a level under construction, column by column; it grows to the right as needed. */
export class ForestColumnGrid {
  readonly cols: string[][] = [];

  col(index: number): string[] {
    while (this.cols.length <= index) this.cols.push(Array(FOREST_ROWS).fill(AIR));
    return this.cols[index]!;
  }

  /** Rows outside the level are left out. */
  set(index: number, row: number, cell: string): void {
    if (row >= 0 && row < FOREST_ROWS) this.col(index)[row] = cell;
  }

  get(index: number, row: number): string {
    return this.cols[index]?.[row] ?? AIR;
  }

  /** Ground from `top` down to the bottom, with `cell` as its surface. */
  ground(index: number, top: number, cell = '#'): void {
    for (let row = top; row < FOREST_ROWS; row++) this.set(index, row, row === top ? cell : '#');
  }
}
