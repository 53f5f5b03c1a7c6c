import { TILE } from '../levels/level.ts';
import type { ForestState } from '../state.ts';
import { emitEvent } from './events.ts';
import { groundRow } from './queries.ts';

/** How close to a gate the player is when it asks. */
const GATE_EDGE = 6;
const GATE_HEIGHT = 2.5 * TILE;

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
