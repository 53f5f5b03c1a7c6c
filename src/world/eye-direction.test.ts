import { expect, test } from 'vitest';
import { lookToward } from './eye-direction.ts';

test('the eyes turn toward the pointer, whichever way the robot faces', () => {
  const view = { width: 600, height: 400 };
  const robot = { x: 100, y: 100 };
  // Far to the right of the page: ahead of a robot that faces east.
  const right = { x: 900, y: 100 };
  const seen = (heading: number) => {
    const { x, y } = lookToward(right, robot, view, heading);
    return [Math.round(x * 100) / 100, Math.round(y * 100) / 100];
  };
  expect(seen(0)).toEqual([1, 0]);
  expect(seen(Math.PI / 2)).toEqual([0, -1]);
  expect(lookToward({ x: 235, y: 100 }, robot, view, 0).x).toBeCloseTo(0.5);
  expect(lookToward(robot, robot, view, 0)).toEqual({ x: 0, y: 0 });
});
