import type { Part } from '../parts/part.ts';

/** A star with five points, 0.6 wide, flat enough for signs and flags. */
export const star = (color: string): Part => ({
  parts: [0, 1, 2, 3, 4].map((ray) => ({
    parts: [{ cone: [0.13, 0.32], sides: 4, at: [0, 0.15, 0], scale: [1, 1, 0.15] }],
    turn: [0, 0, (2 * Math.PI * ray) / 5],
  })),
  color,
  rough: 0.5,
});
