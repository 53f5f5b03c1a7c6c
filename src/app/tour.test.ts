import { describe, expect, test } from 'vitest';
import { type Box, litBox, placeCard } from './tour.ts';

const DESKTOP = { width: 1280, height: 800 };
const PHONE = { width: 320, height: 568 };
const box = (left: number, top: number, width: number, height: number): Box => ({
  left,
  top,
  width,
  height,
});

test('the light reaches 8 px beyond its control; one that is not drawn has none', () => {
  expect(litBox(box(100, 50, 40, 20))).toEqual(box(92, 42, 56, 36));
  expect(litBox(box(100, 50, 0, 20))).toEqual(box(92, 42, 16, 36));
  expect(litBox(box(0, 0, 0, 0))).toBeUndefined();
});

describe('the card', () => {
  test.each([
    ['centred below', box(500, 20, 100, 60), DESKTOP, { left: 390, side: 'below', y: 94 }],
    ['near the left edge', box(2, 20, 100, 60), DESKTOP, { left: 12, side: 'below', y: 94 }],
    ['near the right edge', box(1200, 20, 70, 60), DESKTOP, { left: 948, side: 'below', y: 94 }],
    ['with 211 px left', box(500, 515, 100, 60), DESKTOP, { left: 390, side: 'below', y: 589 }],
    ['with 210 px left', box(500, 516, 100, 60), DESKTOP, { left: 390, side: 'above', y: 502 }],
    [
      'on a small phone',
      box(20, 20, 50, 50),
      PHONE,
      { left: 12, width: 296, side: 'below', y: 84 },
    ],
  ] as const)('%s', (_case, lit, view, place) => {
    expect(placeCard(lit, view)).toEqual({ width: 320, ...place });
  });
});
