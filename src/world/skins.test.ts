/*
 * Checks the cell hash, the guard for skin ids and the colour helpers against fixed values.
 */
import { expect, test } from 'vitest';
import { isSkinId } from '../content/skin-id.ts';
import { hslColor, lerpColor } from './mix-colors.ts';
import { spatialHash } from './skin-painters.ts';

test('a cell keeps its number, counted without wrap-around', () => {
  expect(spatialHash(30, 0, 7)).toBe(6);
  expect(spatialHash(2, 3, 40, 71)).toBe(16);
});

// 'constructor' is a name that plain objects inherit, so a bare `in` lookup would let it through.
test('only the ids of the table are skins', () => {
  const ids = ['none', 'snow', 'Snow', 'constructor', undefined];
  expect(ids.filter(isSkinId)).toEqual(['none', 'snow']);
});

// Hues wrap around: -30 equals 330, and 720 equals 0.
test('colours are mixed, and made from a hue', () => {
  const cases: [color: number, expected: number][] = [
    [lerpColor(0x1e293b, 0x172033, 0.5), 0x1b2537],
    [hslColor(0), 0xf04242],
    [hslColor(120), 0x42f042],
    [hslColor(200), 0x42b6f0],
    [hslColor(-30), 0xf04299],
    [hslColor(330), 0xf04299],
    [hslColor(720), 0xf04242],
    [hslColor(90, 0.9, 0.72), 0xb8f877],
    [hslColor(180, 1, 0.6), 0x33ffff],
  ];
  // Compared as hex text, so that a failure shows readable colours.
  for (const [color, expected] of cases) expect(color.toString(16)).toBe(expected.toString(16));
});
