import { around, type Part } from '../../models3d/parts/part.ts';
import { TURRET_THEMES } from './themes.ts';

/** The iron turret and its three lanes. */

const { rust, rustLight, steel, steelDark, bolt, boltGlow, lane, sandDark } = TURRET_THEMES.scrap;

export const TURRET_BASE: readonly Part[] = [
  { tube: [1.7, 1.9, 0.4], at: [0, 0.2, 0], color: steelDark, grounded: true },
];

export const TURRET_BODY: readonly Part[] = [
  { tube: [1.15, 1.25, 1.1], at: [0, 0.95, 0], color: rust, rough: 0.8 },
  ...around(12, { ball: 0.07, sides: 8, at: [0, 1.3, 1.18], color: steel }),
  { ring: [1.22, 0.06], at: [0, 0.55, 0], turn: [Math.PI / 2, 0, 0], color: steel },
];

export const TURRET_HEAD: readonly Part[] = [
  { tube: [0.85, 0.95, 0.5], at: [0, 0.1, 0], color: rustLight, rough: 0.8 },
  { tube: [0.18, 0.2, 2], at: [0, 0.2, -1.3], turn: [-Math.PI / 2, 0, 0], color: steelDark },
  { tube: [0.26, 0.26, 0.3], at: [0, 0.2, -2.3], turn: [-Math.PI / 2, 0, 0], color: steel },
  { ball: 0.13, at: [0, 0.2, -2.48], color: bolt, glow: 1.2, glowColor: boltGlow },
];

export const TURRET_BOLT: readonly Part[] = [
  { capsule: [0.13, 0.5], turn: [Math.PI / 2, 0, 0], color: bolt, glow: 1.5, glowColor: boltGlow },
];

export const TURRET_LANE: readonly Part[] = [
  { box: [2, 0.04, 14], color: lane, rough: 1 },
  { box: [0.18, 0.05, 14], at: [1, 0.01, 0], paired: true, color: sandDark },
];

const glowing = (color: string, opacity: number): readonly Part[] => [
  { box: [1.7, 0.02, 13.8], at: [0, 0.035, 0], color, glow: 0.6, opacity },
];
/** Quiet, faced by the turret, and with somebody on it. */
export const LANE_LOOKS = [
  glowing('#ffffff', 0.12),
  glowing('#fde047', 0.5),
  glowing('#ef4444', 0.4),
] as const;

export const BOT_RING: readonly Part[] = [
  { ring: [0.5, 0.05], at: [0, 0.05, 0], turn: [Math.PI / 2, 0, 0], color: '#ef4444', glow: 1 },
];
