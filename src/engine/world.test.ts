import { expect, test } from 'vitest';
import { GridWorld } from './world.ts';
import { checkWorldConfig, type WorldConfig } from './world-config.ts';

const at = (x: number, y: number) => ({ x, y });
const robot = { position: at(1, 0), direction: 'east' } as const;

test('a world needs only its size and its robot', () => {
  expect(new GridWorld({ width: 2, height: 1, robot }).snapshot()).toEqual({
    width: 2,
    height: 1,
    tiles: [
      [
        { type: 'empty', paint: undefined },
        { type: 'empty', paint: undefined },
      ],
    ],
    items: [],
    robot: { ...robot, carrying: undefined },
    follower: undefined,
    mines: [],
    minesVisible: false,
    revealed: [at(1, 0)],
  });
});

test('later lists win a shared cell, and everything outside the grid but items is dropped', () => {
  const config: WorldConfig = {
    width: 4,
    height: 1,
    robot,
    water: [at(0, 0), at(9, 9)],
    walls: [at(0, 0), at(3, 0), at(-1, 0)],
    rocks: [at(2, 0)],
    targets: [at(2, 0)],
    mines: [at(0, 0), at(4, 0)],
    items: [
      { position: at(7, 0), item: { type: 'gem' } },
      { position: at(1, 0), item: { type: 'egg' } },
      { position: at(7, 0), item: { type: 'box' } },
    ],
    paint: [
      { position: at(3, 0), color: 'red' },
      { position: at(2, 0), color: 'red' },
      { position: at(2, 0), color: 'blue' },
      { position: at(8, 0), color: 'blue' },
    ],
  };
  const before = structuredClone(config);
  const world = new GridWorld(config);
  const { tiles, items, mines } = world.snapshot();
  expect(tiles[0]).toEqual([
    { type: 'water', paint: undefined },
    { type: 'empty', paint: undefined },
    { type: 'target', paint: 'blue' },
    { type: 'wall', paint: undefined },
  ]);
  expect(mines).toEqual([{ ...at(0, 0), defused: false }]);
  expect(items).toEqual([
    { ...at(7, 0), item: { type: 'box' } },
    { ...at(1, 0), item: { type: 'egg' } },
  ]);

  // A run can paint any tile. Changes to a world or a snapshot never reach what it was made from.
  world.setPaint(3, 0, 'red');
  world.setTileType(3, 0, 'empty');
  expect(world.getTile(3, 0)).toEqual({ type: 'empty', paint: 'red' });
  tiles[0][3].paint = 'green';
  world.snapshot().robot.position = at(3, 0);
  expect(world.getTile(3, 0)?.paint).toBe('red');
  expect(world.robot.position).toEqual(at(1, 0));
  expect(config).toEqual(before);
});

test('defused mines count around a cell, but not among those left', () => {
  const mines = [at(0, 0), at(2, 0), at(1, 1), at(2, 2)];
  const world = new GridWorld({ width: 4, height: 3, robot, mines });
  expect(world.defuseMine(2, 0)).toBe(true);
  expect(world.defuseMine(2, 0)).toBe(false);
  expect(world.defuseMine(3, 0)).toBe(false);
  expect([world.minesAround(1, 1), world.minesAround(1, 0), world.minesAround(3, 0)]).toEqual([
    3, 3, 1,
  ]);
  expect([world.mineCount, world.liveMineCount]).toEqual([4, 3]);
  expect([world.hasMine(2, 0), world.hasLiveMine(2, 0), world.isMineDefused(2, 0)]).toEqual([
    true,
    false,
    true,
  ]);
  expect(world.isOnLiveMine()).toBe(false);
  world.robot.position = at(0, 0);
  expect(world.isOnLiveMine()).toBe(true);
});

test('a sound configuration from outside is accepted', () => {
  const full: WorldConfig = {
    trees: [at(0, 1)],
    snow: [],
    width: 30,
    height: 20,
    robot,
    walls: [at(0, 0), at(29, 19)],
    mines: [at(2, 2)],
    minesVisible: true,
    items: [{ position: at(3, 3), item: { type: 'gem' } }],
    paint: [{ position: at(4, 4), color: 'glitter' }],
    follower: { position: at(5, 5), item: { type: 'chick' }, hostile: true },
  };
  expect(checkWorldConfig(JSON.parse(JSON.stringify(full)))).toEqual(full);

  // Unknown fields and cells outside the grid are left out.
  const cut = checkWorldConfig({
    ...full,
    width: 5,
    height: 5,
    follower: undefined,
    extra: 'x'.repeat(1000),
    items: [
      { position: at(3, 3), item: { type: 'gem', more: {} } },
      { position: at(5, 0), item: { type: 'gem' } },
    ],
  });
  expect(cut).toEqual({ ...full, width: 5, height: 5, follower: undefined, walls: [at(0, 0)] });
});

test('an unsound configuration from outside is refused', () => {
  const sound = { width: 5, height: 5, robot };
  expect(checkWorldConfig(sound)).toEqual(sound);
  const faults: unknown[] = [
    null,
    'map',
    [],
    {},
    { ...sound, width: 0 },
    { ...sound, width: 2.5 },
    { ...sound, height: '5' },
    { ...sound, height: 1e9 },
    { ...sound, robot: undefined },
    { ...sound, robot: { ...robot, position: at(5, 0) } },
    { ...sound, robot: { ...robot, position: at(-1, 0) } },
    { ...sound, robot: { ...robot, direction: 'up' } },
    { ...sound, walls: 'all' },
    { ...sound, walls: [null] },
    { ...sound, walls: [{ x: 1 }] },
    { ...sound, mines: [at(0.5, 1)] },
    { ...sound, water: Array(5000).fill(at(0, 0)) },
    { ...sound, items: [{ position: at(0, 0), item: {} }] },
    { ...sound, items: [{ position: at(0, 0), item: { type: 'x'.repeat(1000) } }] },
    { ...sound, items: [{ item: { type: 'gem' } }] },
    { ...sound, paint: [{ position: at(0, 0), color: 'constructor' }] },
    { ...sound, follower: { position: at(9, 9), item: { type: 'chick' } } },
  ];
  for (const fault of faults) {
    expect(checkWorldConfig(fault), JSON.stringify(fault)?.slice(0, 200)).toBeUndefined();
  }
});
