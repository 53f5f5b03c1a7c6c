/** How often a beam comes, and how long it stays. */
const CYCLE_SECONDS = 2.4;
const BEAM_SECONDS = 1.1;
/** For so long a faint beam announces the next one. */
const WARNING_SECONDS = 0.3;

export const laserOn = (time: number): boolean => time % CYCLE_SECONDS < BEAM_SECONDS;

export const laserWarns = (time: number): boolean =>
  time % CYCLE_SECONDS > CYCLE_SECONDS - WARNING_SECONDS;
