import { describe, expect, test } from 'vitest';
import { type Box, litBox, placeCard } from './tour.ts';

const DESKTOP = { width: 1280, height: 800 };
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
  const LOW = { width: 740, height: 360 };
  test.each([
    ['centred below', box(500, 20, 100, 60), DESKTOP, { left: 390, top: 94 }],
    ['near the left edge', box(2, 20, 100, 60), DESKTOP, { left: 12, top: 94 }],
    ['near the right edge', box(1200, 20, 70, 60), DESKTOP, { left: 948, top: 94 }],
    ['just fits below', box(500, 414, 100, 60), DESKTOP, { left: 390, top: 488 }],
    ['goes above', box(500, 415, 100, 60), DESKTOP, { left: 390, top: 101 }],
    ['covers the light', box(300, 52, 100, 72), LOW, { left: 190, top: 48 }],
    ['stands in the middle', undefined, DESKTOP, { left: 480, top: 250 }],
  ] as const)('%s', (_case, lit, view, place) => {
    expect(placeCard(lit, { width: 320, height: 300 }, view)).toEqual(place);
  });
});
