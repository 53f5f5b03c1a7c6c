import type { InstancePlace, Part } from '../../models3d/parts/part.ts';

/**
 * The night over the first chapter's fights. The camera looks down on the floor, so that only what
 * lies low over the hills is in sight.
 */

const WALL = '#6a55b8';
const ROOF = '#c2529b';

/** Radius, height, and where it stands. */
type Tower = readonly [radius: number, height: number, x: number, z: number];

const TOWERS: readonly Tower[] = [
  [0.95, 4, 0, 0],
  [0.62, 3.2, -1.9, 0.5],
  [0.62, 2.9, 1.9, 0.5],
  [0.46, 2.4, -3.3, 0.8],
  [0.46, 2.5, 3.3, 0.8],
];

/** The False King's castle, in which somebody is still awake. */
export const CASTLE: readonly Part[] = [
  { box: [6.8, 1.9, 0.8], at: [0, 0.9, 0.7], color: WALL, glow: 0.3 },
  ...TOWERS.flatMap(([radius, height, x, z]): Part[] => [
    { tube: [radius, radius, height], at: [x, height / 2, z], color: WALL, glow: 0.3 },
    {
      cone: [1.35 * radius, 1.9 * radius],
      at: [x, height + 0.95 * radius, z],
      color: ROOF,
      glow: 0.3,
    },
    {
      box: [0.42 * radius, 0.62 * radius, 0.1],
      at: [x, height - 0.75 * radius, z + radius],
      color: '#ffd27a',
      glow: 1.6,
    },
  ]),
];

export const MOON: readonly Part[] = [
  // Its light, in steps so small that no rim shows.
  ...[1.5, 1.3, 1.12, 0.96, 0.82].map(
    (disc, step): Part => ({
      disc,
      at: [0, 0, 0.05 * step - 0.3],
      color: '#b9a5fb',
      glow: 0.6,
      opacity: 0.05 + 0.02 * step,
    }),
  ),
  { ball: 0.68, color: '#ffe58a', glow: 2 },
];

export const NIGHT_STARS: readonly InstancePlace[] = Array.from({ length: 40 }, (_, index) => ({
  at: [
    Math.sin(2.399 * index) * (6 + 3 * (index % 7)),
    3.2 + ((1.7 * index) % 6),
    -18 - ((3.1 * index) % 5),
  ],
  scale: 0.04 + 0.02 * (index % 3),
}));
