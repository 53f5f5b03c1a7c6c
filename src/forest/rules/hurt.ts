import { FOREST_ROWS, TILE } from '../levels/level.ts';
import type { ForestState } from '../state.ts';
import { emitEvent, shakeView } from './events.ts';
import { centreX } from './queries.ts';

/** How long nothing hurts the player after a hit or a fall. */
const SAFE_SECONDS = 1.4;
const LEVEL_BOTTOM = FOREST_ROWS * TILE;

/** Takes a heart; the last one ends the attempt. */
export function loseHeart(state: ForestState): void {
  const { player } = state;
  player.hearts--;
  if (player.hearts > 0) return;
  state.status = 'dead';
  emitEvent(state, 'dead', player.x, player.y);
}

/** Something at `sourceX` hurts the player and throws it back, unless the last hit was just now. */
export function hurtForestPlayer(state: ForestState, sourceX: number): void {
  const { player } = state;
  if (player.invuln > 0 || state.status !== 'play') return;
  player.invuln = SAFE_SECONDS;
  player.vx = centreX(player) < sourceX ? -260 : 260;
  player.vy = -380;
  player.onGround = false;
  player.climbing = false;
  shakeView(state, 0.35);
  emitEvent(state, 'hurt', centreX(player), player.y + player.h / 2);
  loseHeart(state);
}

/** Back to the last checkpoint. */
function respawnForestPlayer({ player, checkpoint }: ForestState): void {
  player.x = checkpoint.x;
  player.y = checkpoint.y;
  player.vx = 0;
  player.vy = 0;
  player.invuln = SAFE_SECONDS;
  player.climbing = false;
}

/** Falling out of the level costs a heart, however safe the player is. */
export function fallOut(state: ForestState, cx: number): void {
  const { player } = state;
  if (player.y <= LEVEL_BOTTOM + 80) return;
  emitEvent(state, 'hurt', cx, LEVEL_BOTTOM);
  loseHeart(state);
  if (state.status === 'play') respawnForestPlayer(state);
}

/** Whether the player fell out of the level in the last step. */
export const hasFallen = ({ events }: ForestState): boolean =>
  events.some(({ kind, y }) => kind === 'hurt' && y === LEVEL_BOTTOM);
