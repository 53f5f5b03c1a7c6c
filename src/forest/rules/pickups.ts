import { TILE } from '../levels/level.ts';
import type { ForestEventKind, ForestState } from '../state.ts';
import { emitEvent } from './events.ts';
import { hurtForestPlayer } from './hurt.ts';
import { laserOn } from './lasers.ts';
import { cellAt, cellOf } from './queries.ts';
import { AMMO_IN_PICKUP, addAmmo } from './shots.ts';

const PICKUPS: Readonly<Record<string, ForestEventKind>> = {
  c: 'coin',
  '*': 'gem',
  a: 'ammo',
  k: 'key',
};

/** Applies the effect of every cell that the player touches. */
export function touchCells(state: ForestState): void {
  const { player, level } = state;
  const right = cellOf(player.x + player.w - 1);
  const bottom = cellOf(player.y + player.h - 1);
  for (let row = cellOf(player.y); row <= bottom; row++) {
    for (let column = cellOf(player.x); column <= right; column++) {
      const cell = cellAt(level, column, row);
      const isHarmful = cell === '^' || (cell === 'L' && laserOn(state.time));
      if (isHarmful) hurtForestPlayer(state, (column + 0.5) * TILE);
      else if (PICKUPS[cell]) takePickup(state, PICKUPS[cell], column, row);
      // The flag is two cells high.
      else if (cell === 'G') reachFlag(state, column, row);
      else if (cellAt(level, column, row + 1) === 'G') reachFlag(state, column, row + 1);
      if (state.status !== 'play') return;
    }
  }
}

function takePickup(state: ForestState, kind: ForestEventKind, column: number, row: number): void {
  const { collected, level, player } = state;
  const cell = row * level.width + column;
  if (collected.has(cell)) return;
  collected.add(cell);
  if (kind === 'coin') state.coins++;
  if (kind === 'gem') state.gems++;
  if (kind === 'ammo') addAmmo(state, AMMO_IN_PICKUP);
  if (kind === 'key') player.hasKey = true;
  emitEvent(state, kind, (column + 0.5) * TILE, (row + 0.5) * TILE);
}

function reachFlag(state: ForestState, column: number, row: number): void {
  state.status = 'win';
  emitEvent(state, 'win', (column + 0.5) * TILE, row * TILE);
}
