import type { Part } from '../../../models3d/parts/part.ts';

/** The gate to the jungle. It spans from left to right; the door is placed at its hinge. */

const WIDTH = 4.4;
const WOOD = '#9a6238';
const DARK = '#7a4a2b';

export const GATE_HINGE = { side: -WIDTH / 2, height: 0.2 };

export const GATE_POSTS: readonly Part[] = [
  {
    parts: [
      { tube: [0.24, 0.3, 2.9], sides: 8, at: [WIDTH / 2, 1.45, 0], color: WOOD },
      { cone: [0.36, 0.6], sides: 8, at: [WIDTH / 2, 3.2, 0], color: '#4ade80', aglow: 1.2 },
      { tube: [0.33, 0.33, 0.14], sides: 8, at: [WIDTH / 2, 2.3, 0], color: DARK },
    ],
    paired: true,
    flat: true,
    grounded: true,
  },
  // Leaves of the jungle that have climbed over it.
  {
    parts: [
      { lump: 0.34, at: [2.1, 2.75, 0.14], color: '#2fa85e' },
      { lump: 0.24, at: [1.78, 2.94, 0.1], color: '#3fbf6e' },
      { lump: 0.28, at: [-2.34, 2.7, 0.12], color: '#3fbf6e' },
    ],
    airy: true,
  },
];

/** Hangs above the door while it is shut. */
export const GATE_BOARD: readonly Part[] = [
  { box: [1.7, 0.56, 0.12], corner: 0.05, at: [0, 2.62, 0], color: '#3b2a4a' },
  { box: [0.3, 0.24, 0.08], at: [0, 2.54, 0.07], color: '#fbbf24', glow: 0.3 },
  { ring: [0.1, 0.03], arc: Math.PI, at: [0, 2.67, 0.08], color: '#fbbf24', glow: 0.3 },
  { parts: [{ box: [0.05, 0.05, 4.0], at: [0, 2.94, 0], turn: [0, Math.PI / 2, 0] }], color: DARK },
];

const RAIL = WIDTH - 0.5;

export const GATE_DOOR: readonly Part[] = [
  ...[0.2, 0.95, 1.7].map(
    (y): Part => ({ box: [RAIL, 0.2, 0.12], at: [WIDTH / 2, y, 0], color: WOOD }),
  ),
  ...[0.2, 0.5, 0.8].map(
    (share): Part => ({
      box: [0.34, 1.95, 0.16],
      corner: 0.05,
      at: [WIDTH * share, 0.98, 0],
      color: '#b97d4b',
    }),
  ),
];
