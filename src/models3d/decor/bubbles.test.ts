import { expect, test } from 'vitest';
import { bubbleHeight, bubbleSize, makeBubbles } from './bubbles.ts';

test('a bubble rises, shrinks, and starts again at the bottom', () => {
  const bubble = { x: 0, z: 0, radius: 0.05, speed: 0.5, start: 0 };
  const [low, high, again] = [0, 5.9, 6].map((time) => bubbleHeight(bubble, time));
  expect([low, high, again].map((height) => height!.toFixed(2))).toEqual(['0.05', '3.00', '0.05']);
  expect(bubbleSize(low!)).toBeCloseTo(1.19);
  expect(bubbleSize(high!)).toBeCloseTo(0.6);
});

test('the bubbles of a column begin at different heights, close to its middle', () => {
  const bubbles = makeBubbles();
  expect(new Set(bubbles.map(({ start }) => start)).size).toBe(7);
  for (const { x, z } of bubbles) expect(Math.max(Math.abs(x), Math.abs(z))).toBeLessThan(0.16);
});
