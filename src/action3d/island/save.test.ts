import { expect, test } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';
import { applyCodeLine, createIslandWorld, linesFound } from './rules.ts';
import { fromIslandSave, loadIslandSave, storeIsland } from './save.ts';
import type { IslandWorld } from './state.ts';

const device = fakeStorage();

const visitAgain = () => fromIslandSave(loadIslandSave());
const stored = (record: unknown) => {
  device.stored.set('island3d:v1', JSON.stringify(record));
  return visitAgain();
};

function take(world: IslandWorld, id: string): void {
  applyCodeLine(world, world.items.find((item) => item.id === id)!);
  world.items = world.items.filter((item) => item.id !== id);
}

test('the next visit finds the island as it was left, and the hero at the start', () => {
  const world = createIslandWorld();
  for (const id of ['tir10', 'dar']) take(world, id);
  Object.assign(world.clams[0]!, { open: true });
  Object.assign(world.crabs[1]!, { alive: false, pos: { x: -10, z: -6 } });
  Object.assign(world.boulders[0]!, { hp: 0 });
  Object.assign(world.hero, { x: 9, y: 3 });
  storeIsland(world);

  const again = visitAgain();
  expect(again).toMatchObject({
    program: ['tir = 10', 'dar = true'],
    vars: { tir: 10, javaher: 0, sorat: 5.5 },
    gates: [{ open: true }],
    crabs: [{ alive: true }, { alive: false, pos: { x: -9, z: -5 } }, { alive: true }],
    hero: { x: 0, y: 0, z: 4 },
  });
  const free = again.items.filter(({ lockedIn }) => !lockedIn).map(({ id, y }) => [id, y]);
  expect(free).toEqual([
    ['jump', 0],
    ['repeat', 2.6],
    ['gem1', 0],
    ['gem3', 4.2],
  ]);
});

test.each([
  ['nothing', null],
  ['a list', ['tir10']],
  ['damaged fields', { program: 'x', vars: { tir: '9', home: 1 }, boulders: [], collected: 4 }],
])('%s in storage gives a fresh island', (_, record) => {
  expect(stored(record)).toEqual(createIslandWorld());
});

test('whatever an older record lacks keeps its starting value', () => {
  const world = stored({ collected: ['tir10'], vars: { tir: 3 } });
  expect(world.items).toHaveLength(8);
  expect(world.vars).toEqual({ tir: 3, javaher: 0, sorat: 5.5 });
});

test('a child who left without an arrow finds some on the next visit', () => {
  const world = stored({ program: ['tir = 10'], collected: ['tir10'], vars: { tir: 0 } });
  expect(world.items[0]).toMatchObject({ id: 'tir10' });
  expect(linesFound(world)).toBe(1);
});
