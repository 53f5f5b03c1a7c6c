/*
 * Compares mixed and hue-made colours with known values, including hues outside one turn.
 */
import { expect, test } from 'vitest';
import { hslColor, lerpColor } from './mix-colors.ts';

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
  // Hex strings make a failed comparison readable, as each channel keeps its own two digits.
  for (const [color, expected] of cases) expect(color.toString(16)).toBe(expected.toString(16));
});
