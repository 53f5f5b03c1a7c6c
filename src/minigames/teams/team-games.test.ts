import { expect, test } from 'vitest';
import { sanitizeProgram } from './commands.ts';
import { facingToward, pathToCommands, teamDistanceField } from './grid.ts';
import { makeTeamRng } from './seeded-random.ts';
import { sharedRanks } from './winners.ts';

test('the generator always gives the same numbers', () => {
  const random = makeTeamRng(0);
  const states = [random(), random(), random()].map((number) => number * 2 ** 32);
  expect(states).toEqual([270369, 67634689, 2647435461]);
  expect(makeTeamRng(-1)()).toBe(makeTeamRng(4294967295)());
});

test.each([
  [4, 0, 1],
  [2, 2, 1],
  [2, 5, 2],
  [0, 1, 3],
  [1, 0, 0],
])('from (2, 2), (%i, %i) lies in direction %i', (x, y, dir) => {
  expect(facingToward({ x: 2, y: 2 }, { x, y })).toBe(dir);
});

test('a path becomes a program, and a program from outside is cut to its valid commands', () => {
  const there = { x: 1, y: 2 };
  const path = [{ x: 1, y: 1 }, there, { x: 1, y: 1 }];
  expect(pathToCommands(path, 0).join('')).toBe('RRFRRF');
  expect(sanitizeProgram(['F', 'x', 'L', 'F'], 2)).toEqual(['F', 'L']);
  expect(sanitizeProgram('FF', 2)).toEqual([]);
});

test('distances go round walls; the rest is out of reach', () => {
  const walls = ['..#', '.#.', '...'].map((row) => Array.from(row, (cell) => cell === '#'));
  expect(teamDistanceField(walls, { x: 0, y: 0 })).toEqual([
    [0, 1, -1],
    [1, -1, 5],
    [2, 3, 4],
  ]);
  expect(teamDistanceField(walls, { x: 2, y: 0 }).flat()).toEqual(new Array(9).fill(-1));
});

test('tied players share a rank, and the next rank counts them all', () => {
  expect(sharedRanks([5, 9, 9, 1, 5], (one, other) => other - one)).toEqual([3, 1, 1, 5, 3]);
});
