export type ReplaySpeed = 'slow' | 'normal' | 'fast';

/** How long each picture of the replay stays, in ms. */
export const TEAM_REPLAY_STEP_MS: Readonly<Record<ReplaySpeed, number>> = {
  slow: 900,
  normal: 520,
  fast: 260,
};
/** How long the last picture stays, before the game goes on by itself. */
export const AFTER_LAST_FRAME_MS = 900;
