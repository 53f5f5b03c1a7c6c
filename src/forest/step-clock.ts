import { FOREST_STEP } from './rules/queries.ts';

/** A frame that took longer, as behind another window, lets the game wait. */
const LONGEST_FRAME = 0.1;
const MOST_STEPS = 5;

/**
 * Tells how many steps of play each frame holds. What is left of a frame goes over to the next, but
 * never more than one step: a slow stretch isn't followed by a wild one.
 */
export function stepClock(): (seconds: number) => number {
  let left = 0;
  return (seconds) => {
    left += Math.min(LONGEST_FRAME, Math.max(0, seconds));
    const steps = Math.min(MOST_STEPS, Math.floor(left / FOREST_STEP + 1e-6));
    left = Math.min(left - steps * FOREST_STEP, FOREST_STEP);
    return steps;
  };
}
