import type { Part } from '../../../models3d/parts/part.ts';

/** A cell wide; the board stretches it under all of its cells. */
export const BASE: readonly Part[] = [{ box: [1, 0.6, 1], at: [0, -0.42, 0], color: '#2b2150' }];

/** White, for the colours of the single cells. */
export const TILE: readonly Part[] = [
  { box: [0.96, 0.1, 0.96], at: [0, -0.05, 0], color: '#ffffff', rough: 0.9 },
];
export const WALL: readonly Part[] = [
  { box: [0.9, 0.8, 0.9], at: [0, 0.4, 0], corner: 0.06, color: '#ffffff', rough: 0.6 },
];
export const RIM: readonly Part[] = [
  { box: [0.9, 1.1, 0.9], at: [0, 0.55, 0], corner: 0.06, color: '#ffffff', rough: 0.6 },
];

export const FLAG_POLE: readonly Part[] = [
  { tube: [0.46, 0.46, 0.06], at: [0, 0.03, 0], color: '#fbbf24', glow: 0.5 },
  { tube: [0.04, 0.04, 1.4], at: [0, 0.7, 0], color: '#0b1020' },
];
/** It turns about the pole. */
export const FLAG: readonly Part[] = [
  { box: [0.6, 0.4, 0.03], at: [0.3, 1.15, 0], color: '#fde047', glow: 0.4 },
  { box: [0.64, 0.03, 0.05], at: [0.3, 1.36, 0], color: '#2b2150' },
  { box: [0.64, 0.03, 0.05], at: [0.3, 0.94, 0], color: '#2b2150' },
];
