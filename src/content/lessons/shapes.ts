/**
 * Lists of cells for patterns to paint and for rows of walls. Each comes in the order in which a
 * robot would draw it, or from row to row; a count below 1 gives no cells.
 */
import type { PaintColorId } from '../../engine/paint-colors.ts';
import type { GridPos } from '../../engine/world-config.ts';

export interface ColoredCell extends GridPos {
  readonly color: PaintColorId;
}

export const makeCell = (x: number, y: number): GridPos => ({ x, y });

/** `count` cells in a line, each (dx, dy) further than the one before. */
export const diagonalCells = (x: number, y: number, count: number, dx = 1, dy = 1): GridPos[] =>
  Array.from({ length: Math.max(0, count) }, (_, i) => makeCell(x + i * dx, y + i * dy));

/** Eastward from (x, y). */
export const rowRun = (x: number, y: number, count: number): GridPos[] =>
  diagonalCells(x, y, count, 1, 0);

/** Southward from (x, y). */
export const columnRun = (x: number, y: number, count: number): GridPos[] =>
  diagonalCells(x, y, count, 0, 1);

/** Row y from x0 to x1, both included. */
export const rowCells = (y: number, x0: number, x1: number): GridPos[] =>
  rowRun(x0, y, x1 - x0 + 1);

/** Column x from y0 to y1, both included. */
export const columnCells = (x: number, y0: number, y1: number): GridPos[] =>
  columnRun(x, y0, y1 - y0 + 1);

/** (x, y) is the north-west corner here and in the other rectangles. */
export const rectFill = (x: number, y: number, width: number, height: number): GridPos[] =>
  columnRun(x, y, height).flatMap((start) => rowRun(x, start.y, width));

export const rectOutline = (x: number, y: number, width: number, height: number): GridPos[] =>
  rectFill(x, y, width, height).filter(
    (cell) => cell.x === x || cell.x === x + width - 1 || cell.y === y || cell.y === y + height - 1,
  );

/** The start, then for every step the cell beside it and the one above that: 2 × steps + 1 cells. */
export const stairCells = (x: number, y: number, steps: number, dx = 1, dy = -1): GridPos[] => [
  makeCell(x, y),
  ...diagonalCells(x, y, steps, dx, dy).flatMap((step) => [
    makeCell(step.x + dx, step.y),
    makeCell(step.x + dx, step.y + dy),
  ]),
];

/** Down from (x, y), then along the foot; the corner counts for both sides. */
export const lShapeCells = (x: number, y: number, height: number, width: number): GridPos[] =>
  uniqueCells([...columnRun(x, y, height), ...rowRun(x, y + height - 1, width)]);

export const withColor = (cells: readonly GridPos[], color: PaintColorId): ColoredCell[] =>
  cells.map(({ x, y }) => ({ x, y, color }));

/** The colour follows from the cell's place in the whole grid; without `odd` every second is left out. */
export const checkerCells = (
  x: number,
  y: number,
  width: number,
  height: number,
  even: PaintColorId,
  odd?: PaintColorId,
): ColoredCell[] =>
  rectFill(x, y, width, height).flatMap((cell) => {
    const color = (cell.x + cell.y) % 2 === 0 ? even : odd;
    return color ? withColor([cell], color) : [];
  });

/** One row a colour, from the top. */
export const stripedRows = (
  x: number,
  y: number,
  width: number,
  colors: readonly PaintColorId[],
): ColoredCell[] => colors.flatMap((color, row) => withColor(rowRun(x, y + row, width), color));

/** Of several cells in one place only the first stays, with its colour. */
export function uniqueCells<Cell extends GridPos>(cells: readonly Cell[]): Cell[] {
  const seen = new Set<string>();
  return cells.filter(({ x, y }) => {
    const key = `${x},${y}`;
    return !seen.has(key) && seen.add(key);
  });
}
