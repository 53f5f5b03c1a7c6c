import type { GridPos } from '../../../engine/world-config.ts';

/** The cells that a map drawn in text marks with `#`, row by row. */
export const wallsFromMap = (rows: readonly string[]): GridPos[] =>
  rows.flatMap((row, y) => [...row].flatMap((cell, x) => (cell === '#' ? [{ x, y }] : [])));

/** All cells between two corners, both included, row by row. */
export function rectCells(x1: number, y1: number, x2: number, y2: number): GridPos[] {
  const cells: GridPos[] = [];
  for (let y = y1; y <= y2; y++) for (let x = x1; x <= x2; x++) cells.push({ x, y });
  return cells;
}

/** The border of a rectangle: top and bottom in pairs from the left, then the sides in pairs downward. */
export function rectBorder(x: number, y: number, width: number, height: number): GridPos[] {
  const cells: GridPos[] = [];
  for (let a = 0; a < width; a++) cells.push({ x: x + a, y }, { x: x + a, y: y + height - 1 });
  for (let a = 1; a < height - 1; a++) cells.push({ x, y: y + a }, { x: x + width - 1, y: y + a });
  return cells;
}

/** The border of a rectangle, clockwise from its top left corner, each cell once. */
export function ringCells(left: number, top: number, width = 3, height = width): GridPos[] {
  const right = left + width - 1;
  const bottom = top + height - 1;
  return [
    ...rectCells(left, top, right - 1, top),
    ...rectCells(right, top, right, bottom - 1),
    ...rectCells(left + 1, bottom, right, bottom).reverse(),
    ...rectCells(left, top + 1, left, bottom).reverse(),
  ];
}

/** Cells written as "x,y". */
export const parseCells = (cells: readonly string[]): GridPos[] =>
  cells.map((cell) => {
    const [x, y] = cell.split(',').map(Number) as [number, number];
    return { x, y };
  });

/** All cells of a grid but those of a path, which becomes a lane one cell wide. */
export const wallsExceptPath = (
  width: number,
  height: number,
  path: readonly string[],
): GridPos[] =>
  rectCells(0, 0, width - 1, height - 1).filter(({ x, y }) => !path.includes(`${x},${y}`));
