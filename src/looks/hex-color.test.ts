/*
 * Checks parsing of short, bare and damaged colour texts, and the rounding when two colours are
 * mixed.
 */
import { expect, test } from 'vitest';
import { hexToInt, mixHexColors } from './hex-color.ts';

test('colour texts become numbers', () => {
  expect([hexToInt('#abc'), hexToInt('AABBCC'), hexToInt('#aabbc')]).toEqual([
    0xaabbcc, 0xaabbcc, 0xffffff,
  ]);
  expect(mixHexColors('#06b6d4', '#ffffff')).toBe('#83dbea');
  expect(mixHexColors('#000000', '#010101')).toBe('#010101');
});
