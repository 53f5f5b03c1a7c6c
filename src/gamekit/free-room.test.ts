import { expect, test } from 'vitest';
import { type Box, placePicture } from './free-room.ts';

/** The picture from a quarter of its height down; a square one loses nothing at its sides. */
const CORE = { from: 0.25, to: 1, slim: 1 };
const box = (left: number, top: number, right: number, bottom: number): Box => ({
  left,
  top,
  right,
  bottom,
});

const BAR = box(0, 0, 400, 100);
const HANDS = box(0, 500, 400, 600);

test.each([
  ['nothing lies over it', 800, 600, [], 1],
  ['a bar lies over its sky', 800, 600, [box(0, 0, 800, 100)], 1],
  ['a console reaches into its side', 800, 600, [box(500, 0, 800, 600)], 500 / 600],
  ['a narrow one leaves its middle free', 1200, 600, [box(1000, 0, 1200, 600)], 1],
  ['bars lie above and keys below it', 400, 600, [BAR, HANDS], 400 / 600],
  ['a console opens between them', 400, 600, [BAR, box(100, 100, 400, 260), HANDS], 320 / 600],
])('a picture is as large as its panels allow: %s', (_, width, height, panels, scale) => {
  const place = placePicture(width, height, panels, CORE)!;
  expect(place.scale).toBeCloseTo(scale);
  const high = scale * height;
  const middle = place.x + (scale * width) / 2;
  const core = box(middle - high / 2, place.y + 0.25 * high, middle + high / 2, place.y + high);
  const isFree = (panel: Box) =>
    panel.right <= core.left + 0.01 ||
    panel.left >= core.right - 0.01 ||
    panel.bottom <= core.top + 0.01 ||
    panel.top >= core.bottom - 0.01;
  expect(panels.every(isFree)).toBe(true);
});

test('a picture moves only as far as it must, and nowhere if there is too little room', () => {
  expect(placePicture(800, 600, [box(700, 0, 800, 600)], CORE)).toEqual({ x: 0, y: 0, scale: 1 });
  expect(placePicture(400, 600, [box(0, 50, 400, 550)], CORE)).toBeUndefined();
});
