import type { Part } from '../parts/part.ts';

export const ICE_PALETTE = {
  ice: '#bae6fd',
  deepIce: '#7dd3fc',
  snow: '#f8fafc',
  shadow: '#cbd5e1',
  pine: '#0f766e',
  trunk: '#7c5436',
} as const;

const { ice, deepIce, snow, shadow, pine, trunk } = ICE_PALETTE;

export const ICE_BLOCK: readonly Part[] = [
  {
    parts: [
      {
        box: [0.9, 0.9, 0.9],
        corner: 0.04,
        at: [0, 0.45, 0],
        color: ice,
        opacity: 0.85,
        rough: 0.15,
      },
      { box: [0.95, 0.1, 0.95], corner: 0.049, at: [0, 0.94, 0], color: snow, rough: 0.9 },
    ],
    turn: [0, 0.4, 0],
  },
];

const COAL = '#111827';

export const SNOWMAN: readonly Part[] = [
  {
    parts: [
      { ball: 0.48, sides: 18, at: [0, 0.45, 0] },
      { ball: 0.34, sides: 16, at: [0, 1.1, 0] },
      { ball: 0.25, sides: 14, at: [0, 1.5, 0] },
    ],
    color: snow,
    rough: 0.9,
    airy: true,
    grounded: true,
  },
  {
    parts: [
      { tube: [0.24, 0.27, 0.1], at: [0, 1.32, 0] },
      { box: [0.1, 0.28, 0.05], at: [0.12, 1.18, 0.31], turn: [-0.25, 0, 0.15] },
    ],
    color: '#dc2626',
    rough: 0.6,
  },
  {
    cone: [0.05, 0.22],
    sides: 8,
    at: [0, 1.5, 0.33],
    turn: [Math.PI / 2, 0, 0],
    color: '#f97316',
  },
  {
    parts: [
      { ball: 0.032, sides: 6, at: [0.08, 1.58, 0.225], paired: true },
      { ball: 0.032, sides: 6, at: [0, 1.02, 0.33] },
      { ball: 0.032, sides: 6, at: [0, 0.62, 0.45] },
      { tube: [0.15, 0.15, 0.2], at: [0, 1.8, 0] },
      { tube: [0.24, 0.24, 0.03], at: [0, 1.71, 0] },
    ],
    color: COAL,
    rough: 0.6,
  },
  {
    tube: [0.02, 0.025, 0.5],
    sides: 5,
    at: [0.5, 1.25, 0],
    turn: [0, 0, -1.1],
    paired: true,
    color: trunk,
  },
];

/** One storey of the tree, with snow on its tip. */
const storey = (radius: number, y: number): Part => ({
  parts: [
    { cone: [radius, 0.7], sides: 8, color: pine, rough: 0.7 },
    { cone: [0.55 * radius + 0.02, 0.38], sides: 8, at: [0, 0.19, 0], color: snow, rough: 0.9 },
  ],
  at: [0, y, 0],
});

export const SNOWY_PINE: readonly Part[] = [
  {
    parts: [
      { tube: [0.1, 0.14, 0.6], sides: 8, at: [0, 0.3, 0], color: trunk, rough: 0.8 },
      {
        parts: [storey(0.7, 0.7), storey(0.52, 1.2), storey(0.34, 1.65)],
        flat: true,
        airy: true,
      },
    ],
    grounded: true,
  },
];

export const ICE_SPIRE: readonly Part[] = [
  {
    parts: [
      { cone: [0.3, 1.6], sides: 5, at: [0, 0.8, 0], color: deepIce, glow: 0.35 },
      {
        cone: [0.16, 0.9],
        sides: 5,
        at: [0.3, 0.42, 0.1],
        turn: [0, 0, -0.5],
        color: ice,
        glow: 0.25,
      },
      {
        cone: [0.12, 0.6],
        sides: 5,
        at: [-0.24, 0.28, -0.1],
        turn: [0, 0, 0.5],
        color: ice,
        glow: 0.25,
      },
    ],
    glowColor: '#38bdf8',
    rough: 0.1,
    flat: true,
  },
];

const HALF = Math.PI;

export const IGLOO: readonly Part[] = [
  {
    parts: [
      { dome: 1, sides: 20, open: true },
      // An arch whose sides stand on the ground.
      {
        tube: [0.4, 0.4, 0.7],
        arc: HALF,
        at: [0, 0, 0.95],
        turn: [-Math.PI / 2, 0, 0],
        scale: [1, 1, 1.3],
      },
    ],
    color: snow,
    rough: 0.95,
    airy: true,
  },
  // The seams between the rows of blocks.
  ...[0.3, 0.6, 0.84].map(
    (y): Part => ({
      tube: [Math.sqrt(1 - (y + 0.01) ** 2) + 0.008, Math.sqrt(1 - (y - 0.01) ** 2) + 0.008, 0.02],
      sides: 20,
      at: [0, y, 0],
      open: true,
      color: shadow,
    }),
  ),
  {
    tube: [0.3, 0.3, 0.02],
    arc: HALF,
    at: [0, 0, 1.305],
    turn: [-Math.PI / 2, 0, 0],
    scale: [1, 1, 1.3],
    color: '#1e293b',
  },
];
