/** The keys that mean the same in all games: the arrows, and the letters arranged like them. */
const SIDE_KEYS = { ArrowLeft: 'left', KeyA: 'left', ArrowRight: 'right', KeyD: 'right' } as const;

/** For games seen from above. */
export const WAY_KEYS = {
  ...SIDE_KEYS,
  ArrowUp: 'up',
  KeyW: 'up',
  ArrowDown: 'down',
  KeyS: 'down',
} as const;

/** For games seen from behind the robot. */
export const AHEAD_KEYS = {
  ...SIDE_KEYS,
  ArrowUp: 'fwd',
  KeyW: 'fwd',
  ArrowDown: 'back',
  KeyS: 'back',
} as const;

/** For games played from side to side. */
export const SIDEWAYS_KEYS = {
  ...SIDE_KEYS,
  ArrowUp: 'jump',
  KeyW: 'jump',
} as const;

export const ACT_KEYS = {
  Space: 'jump',
  KeyF: 'fire',
  KeyJ: 'fire',
  // A gamepad has no letters.
  Enter: 'fire',
} as const;
