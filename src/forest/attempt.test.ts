import { expect, test } from 'vitest';
import { countSteps } from '../gamekit/frame-steps.ts';
import { FRAME, newAttempt, playStep } from './attempt.ts';
import { FOREST_HOLDERS, type Holder, inputOf } from './forest-keys.ts';
import { getForestLevel } from './levels/get-level.ts';

const stepClock = () => {
  const clock = { left: 0 };
  return (seconds: number) => countSteps(clock, seconds, FRAME);
};

test('steps follow the clock at any frame rate, but don’t make up for a stall', () => {
  const countAt = (rate: number) => {
    const clock = stepClock();
    return Array.from({ length: rate }, () => clock(1 / rate)).reduce((sum, steps) => sum + steps);
  };
  for (const rate of [20, 30, 60, 144]) expect(countAt(rate)).toBeCloseTo(60, -0.5);

  const clock = stepClock();
  expect([clock(2), clock(1 / 60), clock(1 / 60)]).toEqual([5, 2, 1]);
});

const holding = (...holders: Holder[]) =>
  Object.fromEntries(FOREST_HOLDERS.map((holder) => [holder, holders.includes(holder)])) as Record<
    Holder,
    boolean
  >;

test('releasing one of two keys for the same action keeps the action going', () => {
  const held = (...holders: Holder[]) => inputOf(holding(...holders));
  expect(held('KeyA', 'ArrowLeft').left).toBe(true);
  expect(held('ArrowLeft')).toMatchObject({ left: true, right: false, jump: false });
  expect(held('padJump')).toMatchObject({ up: true, jump: true });
  expect(held('Space')).toMatchObject({ up: false, jump: true });
});

test('a player who falls while running stops at the sign, and runs on once Right is pressed again', () => {
  const attempt = newAttempt(getForestLevel(1, 1));
  const { player } = attempt.state;
  const play = (steps: number, ...holders: Holder[]) => {
    for (let step = 0; step < steps; step++) playStep(attempt, holding(...holders));
  };
  while (player.hearts === 3) play(1, 'padRight');
  const back = player.x;
  play(30, 'padRight', 'padJump');
  expect(player).toMatchObject({ x: back, onGround: false });
  play(1);
  play(30, 'padRight');
  expect(player.x).toBeGreaterThan(back + 40);
});
