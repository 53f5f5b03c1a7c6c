import { expect, test } from 'vitest';
import { heldFlags } from './held-flags.ts';

test('a tap shorter than a frame lasts until the game has seen it', () => {
  const { held, press, release, seen } = heldFlags(['jump', 'left']);
  press('left');
  seen();
  press('jump');
  release('jump');
  release('left');
  expect(held).toEqual({ jump: true, left: false });
  seen();
  expect(held).toEqual({ jump: false, left: false });
});

test('a flag stays held until it is released', () => {
  const { held, press, releaseAll, seen } = heldFlags(['jump']);
  press('jump');
  seen();
  seen();
  expect(held.jump).toBe(true);
  press('jump');
  releaseAll();
  expect(held.jump).toBe(false);
});
