import { expect, test } from 'vitest';
import {
  type BodyDesign,
  DEFAULT_BODY_DESIGN,
  normalizeBodyDesign,
} from '../../looks/body-design.ts';
import { addSticker, moveTo, placeOf, thingAt } from './place-stickers.ts';

const design = (changes: object): BodyDesign =>
  normalizeBodyDesign({ ...DEFAULT_BODY_DESIGN, ...changes });

const star = (x: number, y: number, size = 0.26) => ({ id: 'star', x, y, size, rot: 0 });
const image = 'data:image/png;base64,AAAA';

test('a finger takes hold of what lies on top', () => {
  const body = design({ image, stickers: [star(0.5, 0.5), star(0.6, 0.5), star(0.1, 0.1, 0.08)] });
  const held = (x: number, y: number) => thingAt(body, { x, y });
  expect(held(0.55, 0.5)).toBe(1);
  expect(held(0.4, 0.5)).toBe(0);
  expect(held(0.5, 0.75)).toBe('image');
  // The smallest sticker can also be grabbed from just beyond its edge.
  expect(held(0.17, 0.1)).toBe(2);
  expect(held(0.95, 0.05)).toBeUndefined();
  expect(thingAt(design({ stickers: [] }), { x: 0.5, y: 0.5 })).toBeUndefined();
});

test('only the held thing moves, and a removed one has no place', () => {
  const body = design({ image, stickers: [star(0.2, 0.2), star(0.4, 0.4)] });
  const moved = design({ ...body, ...moveTo(body, 1, { x: 0.9, y: 0.8 }) });
  expect(placeOf(moved, 1)).toMatchObject({ x: 0.9, y: 0.8 });
  expect(placeOf(moved, 0)).toMatchObject({ x: 0.2, y: 0.2 });
  expect(moveTo(body, 'image', { x: 0, y: 1 })).toEqual({ imageX: 0, imageY: 1 });
  expect(placeOf(design({}), 'image')).toBeUndefined();
  expect(placeOf(body, 5)).toBeUndefined();
});

test('new stickers find a place of their own, and there is room for five', () => {
  let body = design({});
  for (let count = 0; count < 6; count++) body = design({ ...body, ...addSticker(body, 'fire') });
  expect(body.stickers.map(({ x, y }) => [x.toFixed(2), y.toFixed(2)])).toEqual([
    ['0.30', '0.30'],
    ['0.50', '0.30'],
    ['0.70', '0.30'],
    ['0.30', '0.55'],
    ['0.50', '0.55'],
  ]);
});
