import { botInput, newBotMemory } from './bot.ts';
import { CRASH_STEP, type KeeperInput, stepCrashBall } from './rules.ts';
import type { CrashDifficulty } from './settings.ts';
import { SIDES } from './sides.ts';
import type { CrashEvent, CrashState } from './state.ts';

/** A frame that took longer lets the game wait. */
const LONGEST_FRAME = 0.05;
/** What is missing to a step by the way numbers are stored is nothing. */
const SLACK = 1e-9;

/**
 * Plays side 0 against three computer keepers, in equal steps however long the frames are. Called
 * once a frame, it gives what has happened.
 */
export function offlinePlay() {
  const memories = SIDES.map(newBotMemory);
  /** Seconds that aren't a whole step yet. */
  let left = 0;
  return (
    state: CrashState,
    difficulty: CrashDifficulty,
    own: KeeperInput,
    seconds: number,
  ): CrashEvent[] => {
    const events: CrashEvent[] = [];
    left += Math.min(seconds, LONGEST_FRAME);
    while (left >= CRASH_STEP - SLACK && !state.over) {
      left -= CRASH_STEP;
      const inputs = SIDES.map((side) =>
        side === 0 ? own : botInput(state, side, difficulty, memories[side]!),
      );
      stepCrashBall(state, inputs, CRASH_STEP);
      events.push(...state.events);
    }
    return events;
  };
}
