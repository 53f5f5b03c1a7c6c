/*
 * Pins spatialHash to two sums that outgrow 31 and 32 bits.
 */
import { expect, test } from 'vitest';
import { spatialHash } from './skin-painters.ts';

test('a cell keeps its number, counted without wrap-around', () => {
  expect(spatialHash(30, 0, 7)).toBe(6);
  expect(spatialHash(2, 3, 40, 71)).toBe(16);
});
