import { expect, test } from 'vitest';
import { checkWorldConfig, type WorldConfig } from './world-config.ts';

const at = (x: number, y: number) => ({ x, y });
const robot = { position: at(1, 0), direction: 'east' } as const;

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
