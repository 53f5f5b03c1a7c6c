import { expect, test } from 'vitest';
import {
  checkerCells,
  columnCells,
  diagonalCells,
  lShapeCells,
  rectFill,
  rectOutline,
  rowCells,
  rowRun,
  stairCells,
  stripedRows,
  uniqueCells,
  withColor,
} from './shapes.ts';

test('shapes list their cells in the order they are drawn', () => {
  const cases: [shape: readonly { x: number; y: number; color?: string }[], cells: string][] = [
    [rowRun(2, 1, 3), '2,1 3,1 4,1'],
    [rowRun(2, 1, 0), ''],
    [rowCells(3, 2, 4), '2,3 3,3 4,3'],
    [rowCells(3, 4, 2), ''],
    [columnCells(1, 0, 2), '1,0 1,1 1,2'],
    [rectFill(1, 1, 2, 2), '1,1 2,1 1,2 2,2'],
    [rectOutline(0, 0, 3, 3), '0,0 1,0 2,0 0,1 2,1 0,2 1,2 2,2'],
    [rectOutline(0, 0, 3, 1), '0,0 1,0 2,0'],
    [stairCells(0, 3, 2), '0,3 1,3 1,2 2,2 2,1'],
    [stairCells(0, 3, 0), '0,3'],
    [stairCells(4, 0, 1, -1, 1), '4,0 3,0 3,1'],
    [diagonalCells(0, 4, 3, 1, -1), '0,4 1,3 2,2'],
    [lShapeCells(0, 0, 3, 3), '0,0 0,1 0,2 1,2 2,2'],
    [checkerCells(1, 0, 3, 1, 'red', 'blue'), '1,0 blue 2,0 red 3,0 blue'],
    [checkerCells(1, 0, 2, 1, 'red'), '2,0 red'],
    [stripedRows(1, 0, 1, ['red', 'white']), '1,0 red 1,1 white'],
    [
      uniqueCells([...withColor(rowRun(1, 1, 2), 'red'), ...withColor(rowRun(0, 1, 2), 'blue')]),
      '1,1 red 2,1 red 0,1 blue',
    ],
  ];
  for (const [shape, cells] of cases) {
    const drawn = shape.map(({ x, y, color }) => `${x},${y}${color ? ` ${color}` : ''}`);
    expect(drawn.join(' ')).toBe(cells);
  }
});
