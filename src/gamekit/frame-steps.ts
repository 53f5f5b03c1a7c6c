/** A frame that took longer, as behind another window, lets the game wait. */
const LONGEST_FRAME = 0.05;
const LONGEST_STEP = 1 / 60;

/**
 * Runs a game's rules for one frame of so many seconds. A long frame is split into equal steps:
 * with longer steps jumps would be lower on slow machines.
 */
export function stepFrame(seconds: number, step: (dt: number) => void): void {
  const frame = Math.min(seconds, LONGEST_FRAME);
  const count = Math.max(1, Math.ceil(frame / LONGEST_STEP - 1e-6));
  for (let done = 0; done < count; done++) step(frame / count);
}

/** What is left of a time after so many seconds more. */
export const countDown = (time: number, dt: number): number => Math.max(0, time - dt);

/**
 * The share of its way that an easing value goes in so many seconds, when it goes `share` of it in
 * a sixtieth: so cameras are as quick at 144 frames a second as at 30.
 */
export const easedShare = (share: number, seconds: number): number =>
  1 - (1 - share) ** (seconds * 60);

/** Where a value is after so many seconds, on its way to another by `easedShare`. */
export const eased = (from: number, to: number, share: number, seconds: number): number =>
  from + (to - from) * easedShare(share, seconds);
