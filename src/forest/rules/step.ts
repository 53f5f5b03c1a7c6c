import { movePlayer } from './move.ts';
import { updateMovers } from './movers.ts';
import { centreX } from './queries.ts';
import { FOREST_STEP, type ForestInput, type ForestState } from './state.ts';

/** What happens in a step, in this order. Whatever ends the play ends the step too. */
const PHASES = [movePlayer] as const;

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
