import { countSteps } from '../../gamekit/frame-steps.ts';
import { botInput, newBotMemory } from './bot.ts';
import { CRASH_STEP, type KeeperInput, stepCrashBall } from './rules.ts';
import type { CrashDifficulty } from './settings.ts';
import { SIDES } from './sides.ts';
import type { CrashEvent, CrashState } from './state.ts';

/** The game doesn't catch up on what a frame lasts beyond `longestFrame`, in seconds. */
const FRAME = { step: CRASH_STEP, longestFrame: 0.05 };

/**
 * Plays side 0 against three computer keepers, in equal steps however long the frames are. Called
 * once a frame, it gives what has happened.
 */
export function offlinePlay() {
  const memories = SIDES.map(newBotMemory);
  const clock = { left: 0 };
  return (
    state: CrashState,
    difficulty: CrashDifficulty,
    own: KeeperInput,
    seconds: number,
  ): CrashEvent[] => {
    const events: CrashEvent[] = [];
    for (let left = countSteps(clock, seconds, FRAME); left > 0 && !state.over; left--) {
      const inputs = SIDES.map((side) =>
        side === 0 ? own : botInput(state, side, difficulty, memories[side]!),
      );
      stepCrashBall(state, inputs, CRASH_STEP);
      events.push(...state.events);
    }
    return events;
  };
}
