import { expect, test } from 'vitest';
import { mascotPose, nextStepX, PATH_HEIGHT } from './mascot-pose.ts';

test('steps lead along the path and back to its start', () => {
  const stops = [0];
  while (stops.length < 9) stops.push(nextStepX(stops.at(-1)!));
  const rounded = stops.map((x) => Math.round(100 * x) / 100);
  expect(rounded).toEqual([0, 0.65, 1.3, -1, -0.35, 0.3, 0.95, 1.6, -1]);
});

test.each([
  ['forward', 0.25, { x: 0.5 + 0.65 * 0.15625, y: PATH_HEIGHT + 0.15, yaw: 0, roll: 0 }],
  ['forward', 1, { x: 1.15, y: PATH_HEIGHT, yaw: 0, roll: 0 }],
  ['jump', 0.5, { x: 0.5, y: PATH_HEIGHT + 1.15, yaw: 0, roll: 0 }],
  ['jump', 1.2, { x: 0.5, y: PATH_HEIGHT, yaw: 0, roll: 0 }],
  ['spin', 0.5, { x: 0.5, y: PATH_HEIGHT, yaw: Math.PI, roll: 0 }],
  ['spin', 1, { x: 0.5, y: PATH_HEIGHT, yaw: 0, roll: 0 }],
] as const)('%s after %f of its time', (type, share, expected) => {
  const pose = mascotPose(type, share, 0.5, 1.15);
  for (const field of ['x', 'y', 'yaw', 'roll'] as const) {
    expect(pose[field]).toBeCloseTo(expected[field]);
  }
});
