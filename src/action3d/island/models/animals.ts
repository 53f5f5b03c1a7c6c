import type { Part, SinglePart } from '../../../models3d/parts/part.ts';

/** Clams, crabs and birds. */

const SHELL = '#f58fb8';
const RIB = '#ffc2da';
const SIZE = 0.72;

/** Ribs that spread from the hinge over a dome of this height, or under one that hangs down. */
const ribs = (height: number, over = 0): Part[] =>
  [-0.84, -0.42, 0, 0.42, 0.84].map((angle) => ({
    parts: [
      {
        dome: 1.04 * SIZE * Math.cos(angle),
        at: [0, 0, SIZE * Math.cos(angle)],
        turn: [over, 0, 0],
        scale: [0.13, height, 1],
      },
    ],
    at: [0, 0, -SIZE],
    turn: [0, angle, 0],
    color: RIB,
  }));

export const CLAM_BELOW: readonly Part[] = [
  {
    parts: [
      { dome: SIZE, turn: [Math.PI, 0, 0], scale: [1, 0.42, 1], color: SHELL },
      ...ribs(0.42, Math.PI),
    ],
    at: [0, 0.3, 0],
    rough: 0.6,
    grounded: true,
  },
  {
    tube: [0.9 * SIZE, 0.9 * SIZE, 0.05],
    at: [0, 0.36, 0],
    color: '#fff3e6',
    rough: 0.35,
    aglow: 0.9,
  },
];

/** Where the upper shell is hinged. */
export const CLAM_HINGE = { height: 0.36, back: -0.95 * SIZE };

/** Placed at its hinge. */
export const CLAM_ABOVE: readonly Part[] = [
  {
    parts: [
      { dome: SIZE, scale: [1, 0.62, 1], color: SHELL },
      { tube: [0.84 * SIZE, 0.84 * SIZE, 0.03], at: [0, -0.01, 0], color: '#fff3e6' },
      ...ribs(0.62),
    ],
    at: [0, 0, -CLAM_HINGE.back],
    rough: 0.6,
  },
];

const leg = (z: number, spread: number): Part => ({
  parts: [
    { tube: [0.05, 0.06, 0.4], sides: 6, at: [0.5, 0.27, z], turn: [spread, 0, 0.9] },
    { cone: [0.055, 0.34], sides: 6, at: [0.69, 0.13, z * 1.25], turn: [Math.PI, 0, 0.2] },
  ],
  paired: true,
});

const pincer = (x: number, lean: number): Part => ({
  cone: [0.09, 0.28],
  sides: 6,
  at: [x, 0.48, 0.76],
  turn: [1.35, 0, lean],
});

/** It looks to the front and walks sideways. */
const crab = (color: string, light: string): readonly Part[] => [
  { ball: 0.42, sides: 18, at: [0, 0.36, 0], scale: [1.15, 0.72, 0.92], color, rough: 0.55 },
  { parts: [leg(-0.2, 0.35), leg(0, 0), leg(0.2, -0.35)], color, rough: 0.6 },
  {
    parts: [
      { tube: [0.07, 0.07, 0.34], sides: 7, at: [0.44, 0.36, 0.34], turn: [0.9, 0, -0.5], color },
      {
        parts: [
          { ball: 0.2, sides: 12, at: [0.56, 0.46, 0.56], scale: [0.8, 0.7, 1] },
          pincer(0.48, 0.14),
          pincer(0.66, -0.2),
        ],
        color: light,
      },
      { tube: [0.035, 0.045, 0.2], sides: 6, at: [0.15, 0.66, 0.2], color },
      { ball: 0.11, sides: 12, at: [0.15, 0.79, 0.21], color: '#ffffff' },
      { ball: 0.058, sides: 8, at: [0.14, 0.8, 0.295], color: '#1e293b' },
    ],
    paired: true,
    rough: 0.55,
  },
  // A small smile, so that nobody is afraid of it.
  {
    ring: [0.1, 0.018],
    arc: 2.4,
    at: [0, 0.42, 0.37],
    turn: [0, 0, Math.PI + 0.37],
    color: '#7f1d1d',
  },
];

export const CRAB = crab('#ef4444', '#fb7185');
export const CRAB_FLIPPED = crab('#9ca3af', '#c3c9d3');

const wing: SinglePart = {
  box: [0.62, 0.04, 0.26],
  at: [0.3, 0.08, 0],
  turn: [0, 0.25, 0.3],
  color: '#ffffff',
  paired: true,
};

/** Three gulls, a third of a circle apart, that fly round the island's middle. */
export const BIRDS: readonly Part[] = [0, 1, 2].map((bird) => ({
  parts: [
    {
      parts: [wing, { capsule: [0.07, 0.22], turn: [Math.PI / 2, 0, 0], color: '#e2e8f0' }],
      at: [14 + 2 * bird, 11 + 0.8 * bird, 0],
      turn: [0, Math.PI, 0],
      scale: 1.3,
    },
  ],
  turn: [0, (2 * Math.PI * bird) / 3, 0],
}));
