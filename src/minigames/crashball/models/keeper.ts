import type { Part } from '../../../models3d/parts/part.ts';
import { ACCENT } from '../colors.ts';

/** The paddle, its long side along x and its front towards -z. */
export const PADDLE: readonly Part[] = [
  { box: [3.4, 0.55, 1.8], corner: 0.2, at: [0, 0.5, 0], color: '#1f8f86', rough: 0.5 },
  { box: [3, 0.1, 1.4], corner: 0.1, at: [0, 0.8, 0], color: '#163f4a', rough: 0.6 },
  { ball: 0.16, at: [1.5, 0.62, -0.86], paired: true, color: '#ffffff', glow: 1 },
  {
    tube: [0.2, 0.26, 0.4],
    at: [0.9, 0.5, 1],
    turn: [Math.PI / 2, 0, 0],
    paired: true,
    color: ACCENT,
    glow: 0.8,
  },
];

/** Points at the player's own keeper. */
export const MARKER: readonly Part[] = [
  {
    cone: [0.42, 0.6],
    sides: 4,
    at: [0, 2.6, 0],
    turn: [Math.PI, 0, 0],
    color: '#ffd23f',
    glow: 0.5,
    flat: true,
  },
];
