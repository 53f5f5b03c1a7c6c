import { TILE } from '../levels/level.ts';
import type { ForestInput, ForestState } from '../state.ts';

/** How close to a sign or owl the player is when it speaks: to its sides, and up or down. */
const HEARD_BESIDE = 1.6 * TILE;
const HEARD_ABOVE = 2 * TILE;

/** Finds the sign or owl that speaks to the player. */
export function hearSigns(state: ForestState, _: ForestInput, _dt: number, cx: number): void {
  const { player, level } = state;
  const feet = player.y + player.h;
  state.nearSign = level.signs.findLastIndex(
    ({ x, y }) =>
      Math.abs(cx - x * TILE - TILE / 2) <= HEARD_BESIDE &&
      Math.abs(feet - y * TILE) <= HEARD_ABOVE,
  );
}
