import type { Part } from '../../../models3d/parts/part.ts';

/** A green island far out. It is seen through haze, so it has few sides. */

const crown = (x: number, z: number, size: number, color: string): Part => ({
  parts: [
    { tube: [0.22, 0.3, 3], sides: 5, at: [0, 1.6, 0], color: '#8a5a34' },
    { lump: 1.6, at: [0, 3.4, 0], turn: [0, x, 0], scale: [1, 0.8, 1], color },
    { lump: 1.1, at: [1.1, 2.8, 0.5], turn: [0, z, 0], color: '#3fbf6e' },
  ],
  at: [x, 0, z],
  scale: size,
});

export const JUNGLE: readonly Part[] = [
  { tube: [8.2, 9, 0.5], sides: 18, at: [0, -0.02, 0], color: '#ffe9b8' },
  { ball: 7.6, sides: 14, at: [0, 0.1, 0], scale: [1, 0.16, 1], color: '#5fc07a' },
  {
    parts: [
      crown(0, 0, 1.5, '#2fa85e'),
      crown(3.6, 1.4, 1.1, '#2c9a63'),
      crown(-3.4, 1.8, 1.2, '#37b06a'),
      crown(-2, -3, 1.35, '#2c9a63'),
      crown(2.4, -3.2, 1.25, '#37b06a'),
      crown(0.6, 4, 0.9, '#2fa85e'),
    ],
    flat: true,
    airy: true,
  },
];
