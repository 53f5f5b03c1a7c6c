import type { Part } from '../../../models3d/parts/part.ts';

/** It flies towards the front. */
export const ARROW: readonly Part[] = [
  { tube: [0.045, 0.045, 0.9], sides: 6, turn: [Math.PI / 2, 0, 0], color: '#fff1b8', glow: 1 },
  {
    cone: [0.12, 0.28],
    sides: 6,
    at: [0, 0, 0.52],
    turn: [Math.PI / 2, 0, 0],
    color: '#fb923c',
    glow: 1,
  },
  { box: [0.2, 0.02, 0.2], at: [0, 0, -0.38], color: '#fb923c', glow: 0.6 },
  { box: [0.02, 0.2, 0.2], at: [0, 0, -0.38], color: '#fb923c', glow: 0.6 },
];
