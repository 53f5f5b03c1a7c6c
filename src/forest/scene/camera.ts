import { clampValue } from '../../kit/clamp-number.ts';
import { TILE } from '../levels/level.ts';
import type { ForestState } from '../state.ts';
import { OVER, UNDER, type View } from './view.ts';

/** A little more than the height of a jump on flat ground. */
const JUMP_HEIGHT = 160;

/** Where a new level is first seen. */
export function placeCamera(view: View, { player }: ForestState): void {
  view.x = player.x - 200;
  view.y = player.y - 0.6 * view.h;
  view.footing = player.y + player.h;
}

/** The view doesn't follow a jump, or the place to land on would drop out of the picture. */
function footingOf({ footing }: View, { player }: ForestState): number {
  const feet = player.y + player.h;
  const isUp = !player.onGround && !player.climbing && !player.inWater;
  return isUp ? clampValue(footing, feet, feet + JUMP_HEIGHT) : feet;
}

/** Eases the view towards the player, and a little ahead in the direction it faces and runs. */
export function moveCamera(view: View, state: ForestState, dt: number): void {
  const { player, level } = state;
  view.footing = footingOf(view, state);
  // Without these limits Bexi would leave the picture on an upright phone.
  const ahead = clampValue(90 * player.facing + 0.12 * player.vx, -view.w / 4, view.w / 4);
  const x = player.x + player.w / 2 + ahead - view.w / 2;
  const y = view.footing - 0.64 * view.h;
  // After a new start far away, the view is there at once.
  if (Math.abs(x - view.x) > 1.5 * view.w) view.x = x;
  const share = 1 - 0.001 ** dt;
  view.x += (x - view.x) * 0.9 * share;
  view.y += (y - view.y) * 0.6 * share;
  view.x = clampValue(view.x, 0, level.width * TILE - view.w);
  view.y = clampValue(view.y, -OVER, level.height * TILE - view.h + UNDER);
}

/** The view moved by its shake, on whole device pixels. */
export function shakenView(view: View, shake: number): View {
  const onPixel = (value: number) => Math.round(value * view.scale) / view.scale;
  const push = (most: number) => (shake > 0 ? (Math.random() - 0.5) * most * shake : 0);
  return { ...view, x: onPixel(view.x - push(14)), y: onPixel(view.y - push(10)) };
}
