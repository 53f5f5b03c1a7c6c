import type { InstancePlace, Part } from '../../../models3d/parts/part.ts';
import { ACCENT } from '../colors.ts';

const LINE = '#6b7280';
const BLOCK = '#5b6472';
const DARK = '#0b1020';

/** Three arcs, one behind the other. */
function chevrons(x: number, z: number): Part[] {
  const span = (2 * Math.PI) / 3;
  const [wayX, wayZ] = [Math.sign(x), -Math.sign(z)];
  const turn = Math.atan2(-wayZ, wayX) - span / 2;
  return [-1, 0, 1].map((step) => ({
    ring: [0.67, 0.125],
    arc: span,
    at: [x + 0.39 * step * wayX, 0.02, z + 0.39 * step * wayZ],
    turn: [-Math.PI / 2, 0, turn],
    scale: [1, 1, 0.1],
    color: DARK,
  }));
}

const ENDS = [-1, 1] as const;

const tower = (x: number, z: number): Part => ({
  at: [10.6 * x, 0, 10.6 * z],
  parts: [
    { tube: [1.5, 1.7, 1.8], at: [0, 0.9, 0], color: '#4b5563', rough: 0.7 },
    { tube: [1.2, 1.2, 0.06], at: [0, 1.82, 0], color: ACCENT, glow: 0.8 },
    // The stretches of wall beside the goals.
    { box: [2.6, 1, 0.7], at: [-1.5 * x, 0.5, -0.2 * z], color: BLOCK, rough: 0.8 },
    { box: [0.7, 1, 2.6], at: [-0.2 * x, 0.5, -1.5 * z], color: BLOCK, rough: 0.8 },
  ],
});

/** All that never changes, whoever is still in the game. x and z are those of the rules. */
export const ARENA: readonly Part[] = [
  { box: [23.4, 0.8, 23.4], corner: 0.3, at: [0, -0.42, 0], color: '#1f2433' },
  { box: [20, 0.02, 20], at: [0, -0.01, 0], color: '#8d93a0', rough: 0.9 },
  ...Array.from({ length: 9 }, (_, index) => 2.5 * (index - 4)).flatMap((place): Part[] => [
    { box: [0.05, 0.01, 20], at: [place, 0.005, 0], color: LINE },
    { box: [20, 0.01, 0.05], at: [0, 0.005, place], color: LINE },
  ]),
  {
    ring: [1.5, 0.1],
    at: [0, 0.02, 0],
    turn: [-Math.PI / 2, 0, 0],
    scale: [1, 1, 0.2],
    color: ACCENT,
    glow: 0.9,
  },
  ...ENDS.flatMap((x) => ENDS.map((z) => tower(x, z))),
];

/** The marks on the floor before the corners. */
export const CORNER_MARKS: readonly Part[] = ENDS.flatMap((x) =>
  ENDS.flatMap((z) => chevrons(5.5 * x, 5.5 * z)),
);

const POST_AT = 8;
const OFF = '#5b6472';

/** One side's goal, seen from the middle: x runs along the side, z away from the arena. */
const posts = (lamp: Part): Part[] => [
  { tube: [0.14, 0.18, 2.2], at: [POST_AT, 1.1, 0], paired: true, color: '#374151' },
  { at: [POST_AT, 2.3, 0], paired: true, parts: [lamp] },
];

const lamp = (color: string, glow: number): Part => ({ ball: 0.32, color, glow });

export const openGoal = (color: string): Part[] => [
  ...posts(lamp(color, 0.9)),
  ...Array.from(
    { length: 17 },
    (_, index): Part => ({
      box: [0.5, 0.24, 0.6],
      corner: 0.08,
      at: [0.9 * index - 7.35, 0.12, 0],
      color: ACCENT,
      glow: 0.7,
    }),
  ),
];

export const SHUT_GOAL: readonly Part[] = [
  ...posts(lamp(OFF, 0)),
  { tube: [0.1, 0.1, 16], at: [0, 2.3, 0], turn: [0, 0, Math.PI / 2], color: OFF },
  { box: [15.6, 1.2, 0.6], corner: 0.1, at: [0, 0.6, 0], color: '#6b7280', rough: 0.8 },
];

/** `opacity` keeps the player's own robot visible through it. */
export const crossbar = (color: string, opacity: number): Part[] => [
  { tube: [0.1, 0.1, 16], at: [0, 2.3, 0], turn: [0, 0, Math.PI / 2], color, glow: 0.9, opacity },
];

export const BALL: readonly Part[] = [
  { ball: 0.7, color: '#e2e8f0', rough: 0.25, metal: 0.4 },
  { ring: [0.69, 0.03], color: '#94a3b8' },
];

export const BALL_SHADE: readonly InstancePlace[] = [{ at: [0, 0.03, 0], scale: 1 }];
