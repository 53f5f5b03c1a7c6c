import type { Part } from '../parts/part.ts';
import { type Body, critterEyes, critterMouth, LIT } from './face.ts';

const UPRIGHT_AXIS = Math.PI / 2;

/** Where its foot is, how high it is, and how it leans. */
const WISPS = [
  [-0.18, 0.02, 0.45, 0, 0.15],
  [0.14, -0.08, 0.38, -0.1, -0.15],
  [0.02, 0.12, 0.3, 0.2, 0],
  [-0.06, -0.16, 0.34, -0.2, 0.05],
] as const;

export const shadow: Body = (angry) => [
  {
    parts: [
      ...WISPS.map(
        ([x, z, height, leanX, leanZ]): Part => ({
          cone: [0.12, height],
          at: [x, height / 2, z],
          turn: [leanX, 0, leanZ],
          opacity: 0.5,
        }),
      ),
      { cone: [0.42, 1.2], sides: 10, at: [0, 0.8, 0] },
      { tube: [0.24, 0.3, 0.6], sides: 10, at: [0, 1.2, 0] },
      { cone: [0.1, 0.6], at: [0.4, 1.1, 0.1], turn: [0, 0, 0.9], paired: true, opacity: 0.6 },
      { ball: 0.26, at: [0, 1.66, 0], scale: [1, 1.2, 1] },
    ],
    color: '#0f0a1e',
    opacity: 0.72,
    rough: 0.9,
  },
  {
    box: [0.1, angry ? 0.04 : 0.07, 0.03],
    at: [0.1, 1.7, 0.24],
    turn: [0, 0, angry ? 0.4 : 0],
    paired: true,
    color: '#ffffff',
    glow: 1.4,
  },
  {
    parts: [0, 1, 2].map((orb) => {
      const angle = (orb * 2 * Math.PI) / 3;
      return {
        ball: 0.06,
        at: [0.34 * Math.cos(angle), 1.62 + 0.14 * Math.sin(angle), 0.2 * Math.sin(angle)],
      } as const;
    }),
    color: '#6d28d9',
    opacity: 0.4,
    glow: 0.6,
    glowColor: '#7c3aed',
  },
];

export const moonBot: Body = (angry) => [
  {
    parts: [
      { capsule: [0.22, 0.4], at: [0, 0.56, 0] },
      { ball: 0.22, at: [0, 1.02, 0], scale: [1.1, 0.85, 1] },
    ],
    color: '#1e1b2e',
    rough: 0.25,
    aglow: LIT,
  },
  {
    capsule: [0.05, 0.3],
    at: [0.3, 0.56, 0],
    turn: [0, 0, 0.25],
    paired: true,
    color: '#2e2a45',
    rough: 0.3,
  },
  {
    parts: [
      { ring: [0.18, 0.035], at: [0, 0.08, 0], turn: [UPRIGHT_AXIS, 0, 0] },
      ...[0.4, 0.62].map(
        (y): Part => ({ ring: [0.225, 0.012], at: [0, y, 0], turn: [UPRIGHT_AXIS, 0, 0] }),
      ),
      { box: [0.28, angry ? 0.05 : 0.08, 0.03], at: [0, 1.03, 0.2] },
      { box: [0.03, 0.14, 0.06], at: [0.1, 1.24, -0.04], turn: [0, 0, -0.3], paired: true },
    ],
    color: '#a855f7',
    glow: 0.9,
  },
  ...(angry ? [{ box: [0.3, 0.025, 0.02], at: [0, 1.1, 0.2], color: '#0b0714' } as const] : []),
];

const HELMET = 0.28;

export const astronaut: Body = () => [
  {
    parts: [
      { capsule: [0.26, 0.34], at: [0, 0.5, 0], color: '#f8fafc', rough: 0.7, aglow: LIT },
      {
        capsule: [0.08, 0.26],
        at: [0.34, 0.52, 0.04],
        turn: [0, 0, 0.35],
        paired: true,
        color: '#e2e8f0',
        rough: 0.7,
      },
      {
        parts: [
          { box: [0.16, 0.16, 0.24], corner: 0.06, at: [0.12, 0.08, 0.02], paired: true },
          { box: [0.36, 0.42, 0.16], corner: 0.05, at: [0, 0.6, -0.28] },
        ],
        color: '#cbd5e1',
      },
      { ball: HELMET, at: [0, 1, 0], color: '#f8fafc' },
      {
        ball: HELMET,
        at: [0, 1, 0.1],
        scale: [0.85, 0.75, 0.7],
        color: '#1e293b',
        rough: 0.15,
        metal: 0.2,
      },
      { ball: HELMET, at: [0, 1.02, 0.17], scale: [0.6, 0.6, 0.5], color: '#fcd9b6' },
    ],
    rough: 0.6,
  },
  { box: [0.18, 0.12, 0.03], at: [0, 0.58, 0.255], color: '#3b82f6', rough: 0.4 },
  { ball: 0.02, sides: 6, at: [-0.04, 0.58, 0.275], color: '#ef4444', glow: 0.6 },
  { ball: 0.02, sides: 6, at: [0.04, 0.58, 0.275], color: '#22c55e', glow: 0.6 },
  { ball: 0.04, at: [0, 1.26, 0.12], color: '#facc15', glow: 0.8 },
  critterEyes({ y: 1.06, z: 0.29, gap: 0.07, r: 0.03 }),
  critterMouth({ y: 0.98, z: 0.3, r: 0.05 }),
];
