import { TILE } from '../levels/level.ts';
import type { ForestState } from '../state.ts';
import { emitEvent } from './events.ts';
import { cellAt, cellOf } from './queries.ts';

/** A player with the key opens the door by touching it. */
export function openDoor(state: ForestState): void {
  const { player } = state;
  if (!player.hasKey || state.doorOpen) return;
  const bottom = cellOf(player.y + player.h - 1);
  for (let row = cellOf(player.y); row <= bottom; row++) {
    openDoorAt(state, cellOf(player.x - 1), row);
    openDoorAt(state, cellOf(player.x + player.w + 1), row);
  }
}

function openDoorAt(state: ForestState, column: number, row: number): void {
  if (cellAt(state.level, column, row) !== 'D') return;
  state.doorOpen = true;
  emitEvent(state, 'door', (column + 0.5) * TILE, row * TILE);
}
