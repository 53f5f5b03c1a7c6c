import { around, type Part } from '../parts/part.ts';

const FORWARD = Math.PI / 2;

/** A lollipop's head: the smaller a disc, the thicker it is, so that both sides show rings. */
const swirl = (...rings: readonly (readonly [radius: number, color: string])[]): Part => ({
  parts: rings.map(([radius, color], index) => ({
    tube: [radius, radius, 0.1 + 0.03 * index],
    sides: 24,
    color,
  })),
  turn: [FORWARD, 0, 0],
  rough: 0.35,
});

export const LOLLIPOP_STICK: readonly Part[] = [
  { tube: [0.045, 0.045, 0.9], at: [0, 0.45, 0], color: '#fdf2f8', rough: 0.5 },
];
export const LOLLIPOP_HEAD: readonly Part[] = [
  swirl([0.34, '#fb7185'], [0.27, '#f43f5e'], [0.19, '#fbcfe8'], [0.1, '#f43f5e']),
];

const STRIPE = '#e11d48';
const HOOK = { radius: 0.2, tube: 0.1, at: [0.2, 1.02, 0] } as const;

export const CANDY_CANE: readonly Part[] = [
  {
    parts: [
      { tube: [0.1, 0.1, 1.02], sides: 14, at: [0, 0.51, 0], color: '#fff5f7' },
      {
        parts: [0.12, 0.3, 0.48, 0.66, 0.84].map((y) => ({
          tube: [0.114, 0.114, 0.08],
          sides: 14,
          at: [0, y, 0],
          turn: [0, 0, 0.35],
        })),
        color: STRIPE,
      },
      { ring: [HOOK.radius, HOOK.tube], arc: Math.PI, at: HOOK.at, color: '#fff5f7' },
      {
        parts: [0.05, 0.75, 1.45, 2.15, 2.85].map((angle) => ({
          tube: [0.114, 0.114, 0.07],
          sides: 14,
          at: [HOOK.radius * Math.cos(angle), HOOK.radius * Math.sin(angle), 0],
          turn: [0, 0, angle],
        })),
        at: HOOK.at,
        color: STRIPE,
      },
    ],
    rough: 0.4,
  },
];

export const GUMDROP: readonly Part[] = [
  {
    parts: [
      {
        dome: 0.3,
        at: [0, 0.08, 0],
        scale: [1, 1.33, 1],
        open: true,
        color: '#a78bfa',
        rough: 0.12,
      },
      { tube: [0.3, 0.3, 0.08], at: [0, 0.04, 0], open: true, color: '#8b5cf6', rough: 0.25 },
    ],
    opacity: 0.85,
  },
  {
    parts: [
      ...around(4, { ball: 0.022, sides: 5, at: [0.12, 0.2, 0.255] }),
      ...around(3, { ball: 0.022, sides: 5, at: [0, 0.36, 0.215] }),
    ],
    color: '#fefce8',
    rough: 0.9,
  },
];

const SPRINKLES = [
  [0, '#f43f5e'],
  [1, '#fde047'],
  [2.1, '#4ade80'],
  [3, '#60a5fa'],
  [4.2, '#f0abfc'],
  [5.3, '#fb923c'],
] as const;

export const DONUT: readonly Part[] = [
  {
    ring: [0.3, 0.14],
    at: [0, 0.14, 0],
    turn: [FORWARD, 0, 0],
    color: '#d6a35c',
    rough: 0.75,
  },
  { ring: [0.305, 0.135], at: [0, 0.2, 0], turn: [FORWARD, 0, 0], color: '#f9a8d4', rough: 0.4 },
  ...SPRINKLES.map(
    ([turn, color]): Part => ({
      parts: [{ box: [0.03, 0.03, 0.1], at: [0, 0.335, 0.3], turn: [0, 0.9, 0] }],
      turn: [0, turn, 0],
      color,
      rough: 0.5,
    }),
  ),
];

const PINK = '#fbcfe8';
const ROSE = '#f9a8d4';

export const CANDY_TREE: readonly Part[] = [
  {
    parts: [
      { cone: [0.34, 1.5], sides: 10, at: [0, 0.75, 0], color: '#5b3a1e', rough: 0.85, flat: true },
      { tube: [0.215, 0.245, 0.12], sides: 10, at: [0, 0.5, 0], color: '#fcd34d', rough: 0.5 },
    ],
    grounded: true,
  },
  {
    parts: [
      { lump: 0.6, at: [0, 1.45, 0], color: PINK },
      { lump: 0.42, at: [0.4, 1.6, 0.12], color: ROSE },
      { lump: 0.44, at: [-0.38, 1.55, -0.1], color: PINK },
      { lump: 0.4, at: [0.1, 1.85, 0.05], color: ROSE },
      { lump: 0.38, at: [-0.12, 1.3, 0.32], color: PINK },
      { lump: 0.36, at: [0.22, 1.35, -0.3], color: ROSE },
      { lump: 0.3, at: [-0.3, 1.8, 0.18], color: '#6ee7b7' },
    ],
    rough: 0.85,
    flat: true,
    airy: true,
  },
  { tube: [0.04, 0.04, 0.5], at: [0, 2.25, 0], color: '#fdf2f8' },
];
export const CANDY_TREE_TOP: readonly Part[] = [
  swirl([0.34, '#f43f5e'], [0.26, '#fbcfe8'], [0.16, '#fde047']),
];
