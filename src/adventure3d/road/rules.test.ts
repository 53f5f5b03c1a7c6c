import { expect, test } from 'vitest';
import { stepFrame } from '../../gamekit/frame-steps.ts';
import { ALL_LEVELS } from '../levels/all-levels.ts';
import { BRIDGES } from '../levels/chapters.ts';
import { levelAt, startWalk, stepWalk, type WalkEvent, type WalkFlag } from './rules.ts';

const CLOSED = Array<boolean>(7).fill(false);
const OPEN = Array<boolean>(7).fill(true);

/** Walks for so many seconds, at so many frames a second. */
function walk(
  from: { x: number; z: number },
  held: readonly WalkFlag[],
  seconds: number,
  { bridges = CLOSED, rate = 60 } = {},
) {
  const walker = startWalk(from);
  const has = (flag: WalkFlag) => held.includes(flag);
  const input = {
    up: has('up'),
    down: has('down'),
    left: has('left'),
    right: has('right'),
    jump: has('jump'),
    enter: false,
  };
  const events: WalkEvent[] = [];
  let highest = 0;
  for (let frame = 0; frame < seconds * rate; frame++) {
    stepFrame(1 / rate, (dt) => {
      events.push(...stepWalk(walker, input, dt, bridges));
      highest = Math.max(highest, walker.height);
    });
  }
  return { walker, events, highest };
}

/** The first bridge lies at z = -55. */
test.each([
  { what: 'a closed bridge', x: 0, bridges: CLOSED, z: -52, told: ['boss', 'boss'] },
  { what: 'the river beside it', x: 3, bridges: CLOSED, z: -52, told: ['water', 'water'] },
  { what: 'the river beside an open one', x: 3, bridges: OPEN, z: -52, told: ['water', 'water'] },
])('$what stops the robot, and says so at most every 1.6 seconds', (row) => {
  const { walker, events } = walk({ x: row.x, z: -50 }, ['up'], 2.8, row);
  expect(walker.z).toBeCloseTo(row.z);
  expect(events.map(({ kind }) => kind)).toEqual(row.told);
});

test('a robot waiting where a river has stopped it is left in peace', () => {
  for (const { z } of BRIDGES) {
    for (const bank of [z + 3, z - 3]) expect(walk({ x: 0, z: bank }, [], 2).events).toEqual([]);
  }
});

test('an open bridge leads on, and a robot leaning on its rails stays on it', () => {
  const { walker, events } = walk({ x: 0, z: -50 }, ['up'], 2, { bridges: OPEN });
  expect(walker.z).toBeLessThan(-58);
  expect(events).toEqual([{ kind: 'region', region: 1 }]);
  const leaning = walk({ x: 0, z: -55 }, ['right'], 1, { bridges: OPEN });
  expect(leaning.walker).toMatchObject({ x: 1.5, z: -55 });
  expect(leaning.events).toEqual([]);
});

test('the robot walks as far and jumps as high at every frame rate, and never leaves the road', () => {
  const [slow, quick] = [20, 144].map((rate) => walk({ x: 0, z: 0 }, ['up', 'jump'], 2, { rate }));
  expect(slow!.walker.z).toBeCloseTo(quick!.walker.z, 0);
  expect(slow!.highest).toBeCloseTo(quick!.highest, 0);
  expect(walk({ x: 0, z: 0 }, ['right', 'down'], 4).walker).toMatchObject({ x: 7.4, z: 4.5 });
  expect(walk({ x: 0, z: -341 }, ['left', 'up'], 4).walker.z).toBeCloseTo(-346.6);
});

test('the nearer of two pads in reach counts, and a distant one never does', () => {
  const [first, second] = ALL_LEVELS;
  const between = (share: number) => ({
    x: first!.node.x + share * (second!.node.x - first!.node.x),
    z: first!.node.z + share * (second!.node.z - first!.node.z),
  });
  expect(levelAt(between(0.4), ALL_LEVELS)).toBe(first);
  expect(levelAt(between(0.6), ALL_LEVELS)).toBe(second);
  expect(levelAt(between(0.6), [first!])).toBeUndefined();
});
