import { expect, test } from 'vitest';
import { hold, standing } from '../rules/fake-play.ts';
import type { ForestInput } from '../state.ts';
import { moveCamera, placeCamera } from './camera.ts';
import { newView } from './view.ts';

/** How far the view rises within a second of play, from its place at rest. */
function riseOf(way: string, column: number, held: Partial<ForestInput>): number {
  const { state } = standing(way, column);
  const view = newView();
  placeCamera(view, state);
  moveCamera(view, state, 100);
  const rest = view.y;
  let highest = rest;
  for (let step = 0; step < 60; step++) {
    hold(state, held);
    moveCamera(view, state, 1 / 60);
    highest = Math.min(highest, view.y);
  }
  return rest - highest;
}

test('a jump doesn’t move the view, a bounce off a mushroom does', () => {
  expect(riseOf('run 20', 8, { jump: true })).toBeCloseTo(0);
  expect(riseOf('mushroom 0, run 9', 5, {})).toBeGreaterThan(48);
});
