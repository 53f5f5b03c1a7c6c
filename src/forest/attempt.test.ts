import { expect, test } from 'vitest';
import { countSteps } from '../gamekit/frame-steps.ts';
import { FRAME, newAttempt, playStep } from './attempt.ts';
import { FOREST_HOLDERS, type Holder, inputOf } from './forest-keys.ts';
import { getForestLevel } from './levels/get-level.ts';

const stepClock = () => {
  const clock = { left: 0 };
  return (seconds: number) => countSteps(clock, seconds, FRAME);
};

test('steps follow the time, whatever the screen; a stall is not made up for', () => {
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

test('letting go of one key leaves the other that does the same', () => {
  const held = (...holders: Holder[]) => inputOf(holding(...holders));
  expect(held('KeyA', 'ArrowLeft').left).toBe(true);
  expect(held('ArrowLeft')).toMatchObject({ left: true, right: false, jump: false });
  expect(held('padJump')).toMatchObject({ up: true, jump: true });
  expect(held('Space')).toMatchObject({ up: false, jump: true });
});

test('who falls while running stands at the sign, and runs on when Right is pressed anew', () => {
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
