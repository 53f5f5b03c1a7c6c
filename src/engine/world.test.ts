import { expect, test } from 'vitest';
import { GridWorld } from './world.ts';
import type { WorldConfig } from './world-config.ts';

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
