import { expect, test } from 'vitest';
import { isGoalMet } from '../engine/judge.ts';
import { GridWorld } from '../engine/world.ts';
import { borderCells, nextReadyMap, READY_MAPS } from './ready-maps.ts';
import { attempt } from './trial-run.ts';

/** One way to solve each map that has a goal. */
const SOLUTIONS: Record<string, string> = {
  'open-field': 'forward(16) left() forward(10)',
  'diagonal-stairs': 'forwardright(5)',
  'walled-room': 'forward(9) left() forward(7)',
  corridor: 'forward(13)',
  'collect-gems': `
    forward(8) right() forward() pick_up()
    forward(4) right() forward() pick_up()
    left() forward(6) right() forward() pick_up()
    right() forward(3) left() forward(2) pick_up()
    right() forward(5) left() forward(2) pick_up()
  `,
  'simple-maze': 'left() forward(7) right() forward(7)',
};

test('every ready map with a goal can be solved, and not by doing nothing', async () => {
  for (const { id, config: world, goal } of READY_MAPS) {
    if (!goal) continue;
    const result = await attempt({ world, goal }, SOLUTIONS[id]!);
    expect(result, id).toMatchObject({ troubles: [], bumps: 0 });
    expect(isGoalMet(new GridWorld(world), goal), id).toBe(false);
  }
});

test('each map leads to the next, up to the sandbox, which has no goal', () => {
  const chain: string[] = [];
  for (let map = READY_MAPS.at(0); map; map = nextReadyMap(map.id)) chain.push(map.id);
  expect(chain).toEqual([...Object.keys(SOLUTIONS), 'sandbox']);
  expect(READY_MAPS.at(-1)!.goal).toBeUndefined();
  for (const unknown of [undefined, '', 'atlantis']) expect(nextReadyMap(unknown)).toBeUndefined();
});

test('a border holds every edge cell once', () => {
  const border = borderCells(12, 10);
  expect(new Set(border.map(({ x, y }) => `${x},${y}`)).size).toBe(40);
  expect([...border.slice(0, 3), ...border.slice(-2)]).toEqual([
    { x: 0, y: 0 },
    { x: 0, y: 9 },
    { x: 1, y: 0 },
    { x: 0, y: 8 },
    { x: 11, y: 8 },
  ]);
});
