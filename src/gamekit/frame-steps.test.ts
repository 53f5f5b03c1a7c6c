import { expect, test } from 'vitest';
import { easedShare, stepFrame } from './frame-steps.ts';

const stepsOf = (seconds: number) => {
  const steps: number[] = [];
  stepFrame(seconds, (dt) => steps.push(dt));
  return steps;
};

test.each([
  ['a frame in time', 1 / 60, 1, 1 / 60],
  ['a quick one', 1 / 144, 1, 1 / 144],
  ['a slow one', 0.04, 3, 0.04 / 3],
  ['one after a long pause', 4, 3, 0.05 / 3],
])('%s is played in equal steps', (_, seconds, count, each) => {
  expect(stepsOf(seconds)).toEqual(Array(count).fill(each));
});

test('easing goes equally far in a second at any frame rate', () => {
  const leftAfterSecond = (rate: number) => (1 - easedShare(0.08, 1 / rate)) ** rate;
  expect(leftAfterSecond(144)).toBeCloseTo(0.92 ** 60);
  expect(leftAfterSecond(20)).toBeCloseTo(0.92 ** 60);
});
