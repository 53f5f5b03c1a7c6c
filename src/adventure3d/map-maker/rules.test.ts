/*
 * Tests the map rules and the storage of the map, partly in one go: a resized map must also
 * survive being saved and loaded. All cases start from the same `MAP`, which works because the
 * rules build new objects and leave their argument alone.
 */
import { expect, test } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';
import type { PuzzleMap } from '../levels/level.ts';
import { emptyCustomMap, loadCustomMap, saveCustomMap } from './custom-map.ts';
import { clearMap, type EditorTool, paintEditorCell, resizeMap, turnRobot } from './rules.ts';

/**
 * Shared by all tests in the file. Each test writes the key before it reads it, so their order
 * doesn't matter.
 */
const device = fakeStorage();

/** A robot in the middle of three by three, facing west, with a wall in the last corner. */
const MAP: PuzzleMap = {
  width: 3,
  height: 3,
  robot: { x: 1, y: 1, dir: 'west' },
  cells: { '2,2': { kind: 'wall' } },
  theme: 'candy',
  prePaint: [
    { x: 0, y: 0, color: 'red' },
    { x: 2, y: 2, color: 'blue' },
  ],
};

const rook: EditorTool = { kind: 'piece', pieceType: 'rook', tone: 'light' };

// The last column holds the cells expected afterwards. A bush may grow on the start, where a tree
// or water is refused.
test.each<[EditorTool, string, PuzzleMap['cells'] | 'unchanged']>([
  [{ kind: 'tree' }, 'a filled square', { '2,2': { kind: 'tree' } }],
  [{ kind: 'wall' }, 'a filled square', 'unchanged'],
  [rook, 'a filled square', { '2,2': rook }],
  [{ kind: 'eraser' }, 'a filled square', {}],
  [{ kind: 'eraser' }, 'an empty square', 'unchanged'],
  [{ kind: 'tree' }, 'the start', 'unchanged'],
  [{ kind: 'water' }, 'the start', 'unchanged'],
  [{ kind: 'bush' }, 'the start', { '2,2': { kind: 'wall' }, '1,1': { kind: 'bush' } }],
])('$kind on %s', (tool, where, cells) => {
  const [x, y] = { 'a filled square': [2, 2], 'an empty square': [0, 1], 'the start': [1, 1] }[
    where
  ] as [number, number];
  const painted = paintEditorCell(MAP, tool, x, y);
  // `toBe` asks for the very same object, not an equal copy, because the editor recognises an idle
  // tap by identity.
  if (cells === 'unchanged') expect(painted).toBe(MAP);
  else expect(painted).toEqual({ ...MAP, cells });
});

test('the robot takes the place of a wall and keeps its facing, until it is turned', () => {
  const moved = paintEditorCell(MAP, { kind: 'robot' }, 2, 2);
  expect(moved).toEqual({ ...MAP, robot: { x: 2, y: 2, dir: 'west' }, cells: {} });
  // West is the last of the four directions, so the turn wraps round to north.
  expect(turnRobot(moved).robot).toEqual({ x: 2, y: 2, dir: 'north' });
});

test('a smaller board loses what lay beyond its edge, and can still be stored', () => {
  // The robot is first put on 2,0. The width of 1 is raised to the least side, 2, so the robot
  // steps back to x = min(2, 1) = 1, and the wall and the blue mark on 2,2 drop out.
  const small = resizeMap(paintEditorCell(MAP, { kind: 'robot' }, 2, 0), 1, 2);
  expect(small).toEqual({
    ...{ ...MAP, width: 2, height: 2, cells: {} },
    ...{ robot: { x: 1, y: 0, dir: 'west' }, prePaint: [{ x: 0, y: 0, color: 'red' }] },
  });
  saveCustomMap(small);
  expect(loadCustomMap()).toEqual(small);
  // 40 is cut to the largest side, 12, and growing loses no cells.
  expect(resizeMap(MAP, 40, 3)).toMatchObject({ width: 12, cells: MAP.cells });
  expect(clearMap(MAP)).toEqual({ ...MAP, cells: {} });
});

test.each<[string, object]>([
  ['too large a board', { width: 13 }],
  ['a robot beside the board', { robot: { x: 3, y: 0, dir: 'east' } }],
  ['an unknown thing', { cells: { '0,0': { kind: 'dragon' } } }],
  ['a square beside the board', { cells: { '0,3': { kind: 'tree' } } }],
  ['an unknown world', { theme: 'lava' }],
  ['an unknown colour', { paintGoal: { color: 'mud', positions: [] } }],
])('a stored map with %s is ignored', (_, damage) => {
  // The undamaged map must load first, which shows that the refusal below comes from the damage
  // alone.
  saveCustomMap(MAP);
  expect(loadCustomMap()).toEqual(MAP);
  device.stored.set('bexi3d:custommap', JSON.stringify({ ...MAP, ...damage }));
  expect(loadCustomMap()).toBeUndefined();
});

test('the first map is an empty board of eight by eight', () => {
  // This text isn't JSON, so here the parsing fails, not the check of the fields.
  device.stored.set('bexi3d:custommap', 'no map');
  expect(loadCustomMap() ?? emptyCustomMap()).toMatchObject({ width: 8, height: 8, cells: {} });
});
