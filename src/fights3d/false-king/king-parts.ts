import { around, type Part } from '../../models3d/parts/part.ts';

/** What makes a chess king the False King, measured on the piece. */

/** He is a pepper mill standing in for a king: his crown sits askew. */
export const CROWN: readonly Part[] = [
  {
    at: [0.02, 0.85, 0],
    turn: [0, 0, 0.32],
    parts: [
      { tube: [0.19, 0.17, 0.1], color: '#fbbf24', rough: 0.35, metal: 0.5 },
      ...around(
        3,
        { cone: [0.05, 0.16], sides: 8, at: [0, 0.12, 0.15], color: '#dc2626' },
        { ball: 0.035, at: [0, 0.22, 0.15], color: '#fde047', glow: 0.8 },
      ),
    ],
  },
];

/** His face shows only in his rage, on the glowing orb that is otherwise his neck. */
export const ANGRY_FACE: readonly Part[] = [
  {
    box: [0.13, 0.035, 0.05],
    corner: 0.015,
    at: [0.075, 0.68, 0.165],
    turn: [0, 0, 0.45],
    paired: true,
    color: '#7f1d1d',
  },
  { ball: 0.028, at: [0.07, 0.625, 0.165], paired: true, color: '#1a0b2e' },
];

export const AURA: readonly Part[] = [
  { ball: 0.92, sides: 40, at: [0, 0.5, 0], color: '#f43f5e', glow: 0.5, opacity: 0.26 },
];

const orb = (color: string, glow: number): readonly Part[] => [
  { ball: 0.18, sides: 28, at: [0, 0.62, 0], color, glow },
];
export const CALM_ORB = orb('#a21caf', 1.5);
export const ANGRY_ORB = orb('#f43f5e', 2.8);
export const HIT_ORB = orb('#ffffff', 2);

export const CLOAK: readonly Part[] = [
  { tube: [0.2, 0.5, 0.55], at: [0, 0.3, -0.06], color: '#3b1560', opacity: 0.55 },
];

export const TILE: readonly Part[] = [
  { box: [1.372, 0.3, 1.372], corner: 0.03, color: '#ffffff', rough: 0.85 },
];

export const BOSS_SEA: readonly Part[] = [
  { box: [40, 0.1, 16], color: '#1e3a8a', glow: 0.25, glowColor: '#1d4ed8', rough: 0.3 },
];
