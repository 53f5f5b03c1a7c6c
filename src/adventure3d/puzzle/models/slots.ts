import type { Part } from '../../../models3d/parts/part.ts';

export const flatRing = (inner: number, outer: number): Part => ({
  ring: [(inner + outer) / 2, (outer - inner) / 2],
  turn: [Math.PI / 2, 0, 0],
  scale: [1, 1, 0.2],
});

/** Where a chess piece belongs. */
export const SLOTS: Readonly<Record<'free' | 'filled', readonly Part[]>> = {
  free: [
    { box: [0.94, 0.02, 0.94], at: [0, 0.02, 0], color: '#fb923c', glow: 0.7, opacity: 0.8 },
    { parts: [flatRing(0.4, 0.48)], at: [0, 0.04, 0], color: '#fff7ed', glow: 0.5, opacity: 0.7 },
  ],
  filled: [
    { box: [0.94, 0.02, 0.94], at: [0, 0.02, 0], color: '#34d399', glow: 0.4, opacity: 0.4 },
  ],
};
