import type { Part, Triple } from '../../../models3d/parts/part.ts';
import type { RunnerVehicle } from '../level-record.ts';

/** What the runner rides. All of it faces towards negative z. */

const GLASS = { color: '#bae6fd', opacity: 0.6 } as const;

const KART: readonly Part[] = [
  { box: [1, 0.36, 1.6], at: [0, 0.36, 0], corner: 0.12, color: '#ef4444' },
  { box: [0.8, 0.2, 0.56], at: [0, 0.58, -0.42], corner: 0.08, color: '#dc2626' },
  { box: [0.7, 0.2, 0.14], at: [0, 0.6, 0.62], corner: 0.06, color: '#7f1d1d' },
  { box: [0.7, 0.26, 0.04], at: [0, 0.78, -0.2], turn: [-0.3, 0, 0], ...GLASS },
  { ball: 0.09, at: [0.3, 0.42, -0.81], paired: true, color: '#fef9c3', glow: 1.2 },
  { box: [0.34, 0.02, 1.5], at: [0, 0.545, 0.02], color: '#ffffff' },
];

const PLANK = '#92400e';

const CART: readonly Part[] = [
  { box: [0.9, 0.12, 1.3], at: [0, 0.36, 0], color: '#78350f' },
  {
    box: [0.08, 0.66, 1.36],
    at: [0.53, 0.7, 0],
    turn: [0, 0, -0.22],
    paired: true,
    color: PLANK,
  },
  ...[-1, 1].map(
    (end): Part => ({
      box: [1.06, 0.66, 0.08],
      at: [0, 0.7, 0.7 * end],
      turn: [0.22 * end, 0, 0],
      color: PLANK,
    }),
  ),
  { box: [0.08, 0.08, 1.6], at: [0.61, 1.04, 0], paired: true, color: '#64748b', rough: 0.4 },
  ...[-0.78, 0.78].map(
    (z): Part => ({ box: [1.3, 0.08, 0.08], at: [0, 1.04, z], color: '#64748b', rough: 0.4 }),
  ),
  ...[-0.45, 0.45].map(
    (z): Part => ({
      tube: [0.04, 0.04, 1.3],
      at: [0, 0.18, z],
      turn: [0, 0, Math.PI / 2],
      color: '#475569',
    }),
  ),
];

const SLED: readonly Part[] = [
  { box: [0.08, 0.08, 1.7], at: [0.42, 0.06, 0.1], paired: true, color: '#cbd5e1', rough: 0.3 },
  // The tips curl up.
  {
    ring: [0.22, 0.04],
    arc: 2.2,
    at: [0.42, 0.28, -0.76],
    turn: [0, Math.PI / 2, 0],
    paired: true,
    color: '#cbd5e1',
  },
  ...[-0.6, -0.25, 0.1, 0.45, 0.8].map(
    (z): Part => ({ box: [1, 0.07, 0.24], at: [0, 0.34, z], corner: 0.02, color: '#b45309' }),
  ),
  ...[-0.5, 0.1, 0.7].map(
    (z): Part => ({ box: [0.06, 0.28, 0.06], at: [0.42, 0.2, z], paired: true, color: '#92400e' }),
  ),
];

const HOVER: readonly Part[] = [
  { box: [0.9, 0.1, 1.5], corner: 0.05, color: '#f97316' },
  { box: [0.5, 0.03, 1.1], at: [0, 0.06, 0], corner: 0.01, color: '#fed7aa' },
  {
    tube: [0.1, 0.14, 0.3],
    at: [0.28, 0, 0.62],
    turn: [Math.PI / 2, 0, 0],
    paired: true,
    color: '#475569',
  },
];

export const VEHICLES: Readonly<Record<RunnerVehicle, readonly Part[]>> = {
  kart: KART,
  cart: CART,
  sled: SLED,
  hover: HOVER,
};

/** The hoverboard's two thrusters, and its light on the road. */
export const THRUSTER: readonly Part[] = [
  { ball: 0.12, color: '#67e8f9', glow: 1.6, glowColor: '#22d3ee' },
];
export const HOVER_GLOW: readonly Part[] = [
  { disc: 0.7, turn: [-Math.PI / 2, 0, 0], color: '#67e8f9', glow: 1, opacity: 0.35 },
];

interface Wheels {
  readonly radius: number;
  readonly parts: readonly Part[];
  readonly places: readonly { readonly at: Triple }[];
}

/** A tube stands upright, so a wheel is turned onto its side to roll about x. */
const wheels = (radius: number, width: number, color: string, x: number, z: number): Wheels => ({
  radius,
  parts: [
    {
      parts: [
        { tube: [radius, radius, width], sides: 12, color },
        { tube: [0.45 * radius, 0.45 * radius, width + 0.02], sides: 6, color: '#cbd5e1' },
      ],
      turn: [0, 0, Math.PI / 2],
    },
  ],
  places: [-x, x].flatMap((side) =>
    [-z, z].map((at): { at: Triple } => ({ at: [side, radius, at] })),
  ),
});

export const WHEELS: Readonly<Partial<Record<RunnerVehicle, Wheels>>> = {
  kart: wheels(0.2, 0.16, '#1f2937', 0.55, 0.5),
  cart: wheels(0.18, 0.1, '#64748b', 0.6, 0.45),
};
