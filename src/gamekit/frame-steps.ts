/** The game doesn't catch up on longer frames, as in a hidden window. */
const LONGEST_FRAME_SECONDS = 0.05;
const LONGEST_STEP_SECONDS = 1 / 60;

/**
 * Runs a game's rules for one frame of so many seconds. A long frame is split into equal steps:
 * with longer steps jumps would be lower on slow machines.
 */
export function stepFrame(seconds: number, step: (dt: number) => void): void {
  const frame = Math.min(seconds, LONGEST_FRAME_SECONDS);
  const count = Math.max(1, Math.ceil(frame / LONGEST_STEP_SECONDS - 1e-6));
  for (let done = 0; done < count; done++) step(frame / count);
}

/** Both lengths are in seconds. */
interface FixedSteps {
  readonly step: number;
  readonly longestFrame: number;
  readonly mostSteps?: number;
}

/** Sums of fractions are never quite exact. */
const SLACK = 1e-6;

/**
 * How many steps of one length a frame holds, for rules whose steps are alike on every screen. The
 * rest of a frame carries over to the next, but never more than one step: a slow stretch isn't
 * followed by a rush.
 */
export function countSteps(
  clock: { left: number },
  seconds: number,
  { step, longestFrame, mostSteps = Number.POSITIVE_INFINITY }: FixedSteps,
): number {
  const left = clock.left + Math.min(longestFrame, Math.max(0, seconds));
  const steps = Math.min(mostSteps, Math.floor(left / step + SLACK));
  clock.left = Math.min(step, Math.max(0, left - steps * step));
  return steps;
}

/** What is left of `time` after `dt` more seconds. */
export const countDown = (time: number, dt: number): number => Math.max(0, time - dt);

/**
 * The share of its way that an easing value covers in `seconds`, if it covers `share` of it in a
 * sixtieth of a second. So cameras are as quick at 144 frames a second as at 30.
 */
export const easedShare = (share: number, seconds: number): number =>
  1 - (1 - share) ** (seconds * 60);

/** Where a value is after `seconds` on its way to another; `share` is that of `easedShare`. */
export const eased = (from: number, to: number, share: number, seconds: number): number =>
  from + (to - from) * easedShare(share, seconds);
