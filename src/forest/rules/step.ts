import type { ForestInput, ForestState } from '../state.ts';
import { moveBoss } from './boss.ts';
import { passSigns } from './checkpoints.ts';
import { openDoor } from './door.ts';
import { moveEnemies } from './enemies.ts';
import { reachGate } from './gates.ts';
import { movePlayer } from './move.ts';
import { updateMovers } from './moving-platforms.ts';
import { touchCells } from './pickups.ts';
import { centreX, FOREST_STEP } from './queries.ts';
import { fire, moveShots } from './shots.ts';
import { hearSigns } from './signs.ts';

/** What happens in a step, in this order. Whatever ends the play ends the step too. */
const PHASES = [
  movePlayer,
  touchCells,
  openDoor,
  reachGate,
  hearSigns,
  passSigns,
  fire,
  moveShots,
  moveEnemies,
  moveBoss,
] as const;

/** Plays one step. While a question is open, and after the end, everything stands still. */
export function stepForest(state: ForestState, input: ForestInput, dt = FOREST_STEP): void {
  state.events.length = 0;
  if (state.status !== 'play') return;
  state.time += dt;
  updateMovers(state);
  const cx = centreX(state.player);
  for (const phase of PHASES) {
    phase(state, input, dt, cx);
    if (state.status !== 'play') return;
  }
}
