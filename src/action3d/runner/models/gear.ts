import type { Part } from '../../../models3d/parts/part.ts';

/** What is called by code. All of it faces ahead, towards negative z. */

const AHEAD = -Math.PI / 2;

export const BLASTER: readonly Part[] = [
  {
    parts: [
      { box: [0.16, 0.22, 0.46], corner: 0.05, color: '#e11d48' },
      { tube: [0.055, 0.07, 0.34], at: [0, 0.03, -0.38], turn: [AHEAD, 0, 0], color: '#9f1239' },
      { ring: [0.07, 0.02], at: [0, 0.03, -0.54], color: '#fecdd3' },
      { box: [0.1, 0.22, 0.12], at: [0, -0.18, 0.1], turn: [0.4, 0, 0], color: '#881337' },
      { ball: 0.05, at: [0, 0.12, 0.1], color: '#fde047', glow: 0.6 },
    ],
    at: [0.42, 0.72, -0.1],
  },
];

export const KNIFE: readonly Part[] = [
  { box: [0.05, 0.11, 0.34], at: [0, 0, -0.16], color: '#e2e8f0', rough: 0.25 },
  { box: [0.06, 0.08, 0.18], at: [0, 0, 0.1], color: '#92400e' },
  { box: [0.12, 0.05, 0.04], at: [0, 0, 0.01], color: '#fbbf24' },
];

/** The blade hangs down, its broad side towards the camera behind the runner. */
export const HOLSTERED_KNIFE: readonly Part[] = [
  { parts: KNIFE, at: [0, 0.46, 0.08], turn: [-1.2, 0, 1.2], scale: 1.35 },
];
/** How far to the left it hangs: outside the robot's arm, or on the cat's side. */
export const KNIFE_SIDE = { bexi: -0.63, cat: -0.28 } as const;

export const DIVE_GEAR: readonly Part[] = [
  { box: [0.46, 0.2, 0.06], at: [0, 0.98, -0.3], corner: 0.03, color: '#0e7490' },
  { box: [0.38, 0.13, 0.04], at: [0, 0.98, -0.33], corner: 0.02, color: '#a5f3fc', opacity: 0.7 },
  { ring: [0.33, 0.03], at: [0, 0.98, 0], turn: [Math.PI / 2, 0, 0], color: '#0e7490' },
  { tube: [0.035, 0.035, 0.5], at: [0.28, 1.14, -0.16], color: '#fb923c' },
  { ball: 0.05, at: [0.28, 1.4, -0.16], color: '#fde047' },
  {
    box: [0.2, 0.05, 0.42],
    at: [0.16, 0.03, -0.14],
    corner: 0.02,
    paired: true,
    color: '#fb923c',
  },
];

export const JETPACK: readonly Part[] = [
  {
    parts: [
      { capsule: [0.13, 0.34], at: [0.16, 0, 0], paired: true, color: '#cbd5e1', rough: 0.3 },
      { dome: 0.135, at: [0.16, 0.19, 0], paired: true, color: '#ef4444' },
      { tube: [0.09, 0.12, 0.1], at: [0.16, -0.34, 0], paired: true, color: '#475569' },
      { box: [0.2, 0.2, 0.1], at: [0, 0.02, -0.04], corner: 0.03, color: '#475569' },
    ],
    at: [0, 0.6, 0.32],
  },
];

const flame = (radius: number, length: number, color: string): Part => ({
  cone: [radius, length],
  turn: [Math.PI, 0, 0],
  at: [0, -length / 2, 0],
  color,
  glow: 1.5,
  opacity: 0.9,
});

/** Under the two tanks, pointing down from where they end. */
export const JET_FLAMES: readonly Part[] = [
  { parts: [flame(0.11, 0.5, '#fb923c')], at: [0.16, 0, 0], paired: true },
  { parts: [flame(0.06, 0.34, '#fde047')], at: [0.16, 0, 0], paired: true },
];

/** Behind a vehicle, widening away from it. */
export const TURBO_FLAMES: readonly Part[] = [
  {
    parts: [
      { cone: [0.16, 0.9], color: '#fb923c', glow: 1.5, opacity: 0.85 },
      { cone: [0.09, 0.6], at: [0, 0.1, 0], color: '#fde047', glow: 1.8, opacity: 0.9 },
    ],
    at: [0.25, 0, 0.45],
    turn: [AHEAD, 0, 0],
    paired: true,
  },
];

export const BUBBLE: readonly Part[] = [
  { ball: 1, sides: 10, color: '#cffafe', opacity: 0.5, rough: 0.2 },
];

const bolt = (color: string): readonly Part[] => [{ ball: 0.13, sides: 10, color, glow: 1.4 }];
export const OWN_BOLT = bolt('#22d3ee');
export const FOE_BOLT = bolt('#fb7185');
