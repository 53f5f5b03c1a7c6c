/*
 * Checks the easing curves and motion paths as pure functions of progress, without a stage or a
 * clock.
 */
import { expect, test } from 'vitest';
import { bumpPath, easeOutBack, easeOutCubic, jumpPath, shakePath } from './robot-moves.ts';

test('the sticker robot swings past the end and settles, the standard robot never passes it', () => {
  const peak = Math.max(...Array.from({ length: 101 }, (_, k) => easeOutBack(k / 100)));
  expect(peak).toBeCloseTo(1.057, 3);
  expect([easeOutBack(0), easeOutBack(1), easeOutCubic(0), easeOutCubic(1)]).toEqual([0, 1, 0, 1]);
});

test('every path comes to rest where it should', () => {
  const start = { x: 36, y: 36 };
  const end = { x: 180, y: 36 };
  expect(jumpPath(start, end, 0.5)).toEqual({ x: 108, y: 36 - 50.4 });
  // Sin(π) is not exactly zero in floating point, so the landing is compared loosely.
  expect(jumpPath(start, end, 1).y).toBeCloseTo(36);
  expect(shakePath(start, 1)).toEqual(start);
  // Progress 0.4 gives depth 0.4 / 0.5 = 0.8 and comes before the shudder, which starts past 0.45.
  expect(bumpPath(start, 'east', 'forward', 0.4).x).toBeCloseTo(36 + 25.2 * 0.8);
  expect(bumpPath(start, 'east', 'backward', 0.4).x).toBeCloseTo(36 - 25.2 * 0.8);
  expect(bumpPath(start, 'north', 'forward', 0.4).y).toBeCloseTo(36 - 25.2 * 0.8);
  for (const side of ['forward', 'backward'] as const) {
    expect(bumpPath(start, 'south', side, 1)).toEqual(start);
  }
});
