import { TILE } from '../levels/level.ts';
import type { ForestInput, ForestState } from '../state.ts';
import { emitEvent, groundRow, PLAYER_HEIGHT } from './queries.ts';

/** How close to a gate the player is when it asks. */
const GATE_EDGE = 6;
const GATE_HEIGHT = 2.5 * TILE;
const SIGN_WIDTH = 1.6 * TILE;
const SIGN_HEIGHT = 2 * TILE;

/** A closed gate stops the player and asks. */
export function reachGate(state: ForestState): void {
  const { player, level, gatesOpen } = state;
  for (let index = 0; index < level.gates.length; index++) {
    const { x } = level.gates[index]!;
    const isBeside =
      player.x + player.w >= x * TILE - GATE_EDGE && player.x <= (x + 1) * TILE + GATE_EDGE;
    if (!isBeside || gatesOpen.has(index)) continue;
    const ground = groundRow(level, x) * TILE;
    if (Math.abs(ground - player.y - player.h) >= GATE_HEIGHT) continue;
    state.status = 'gate';
    state.pendingGate = index;
    player.vx = 0;
    emitEvent(state, 'gate', (x + 0.5) * TILE, player.y);
    return;
  }
}

/** Signs and owls speak to a player nearby, and are checkpoints once the player has passed them. */
export function passSigns(state: ForestState, _: ForestInput, _dt: number, cx: number): void {
  const { player, level } = state;
  const feet = player.y + player.h;
  state.nearSign = -1;
  for (let index = 0; index < level.signs.length; index++) {
    const sign = level.signs[index]!;
    const left = sign.x * TILE;
    const ground = sign.y * TILE;
    const isNear =
      Math.abs(cx - left - TILE / 2) <= SIGN_WIDTH && Math.abs(feet - ground) <= SIGN_HEIGHT;
    if (isNear) state.nearSign = index;
    if (!player.onGround || cx <= left || state.checkpoint.x >= left) continue;
    // Not the player's own height: it may stand lower behind the sign, which is underground here.
    state.checkpoint = { x: left + 4, y: ground - PLAYER_HEIGHT };
    emitEvent(state, 'checkpoint', left, ground - TILE);
  }
}
