import { expect, test } from 'vitest';
import { cellsOnWay } from './stroke.ts';

test.each([
  ['stays in its cell', [1.1, 1.1], [1.9, 1.9], []],
  ['leaps along a row', [0.5, 2.5], [4.5, 2.5], ['1,2', '2,2', '3,2', '4,2']],
  ['goes back', [2.5, 0.5], [0.9, 0.5], ['1,0', '0,0']],
  ['leaves the grid', [0.5, 0.5], [-0.5, 0.5], ['-1,0']],
  ['cuts a corner', [0.2, 0.8], [1.8, 1.6], ['0,1', '1,1']],
])('a pointer that %s enters just the cells on its way', (_, [x, y], [toX, toY], cells) => {
  const entered = cellsOnWay({ x: x!, y: y! }, { x: toX!, y: toY! });
  expect(entered.map((cell) => `${cell.x},${cell.y}`)).toEqual(cells);
});
