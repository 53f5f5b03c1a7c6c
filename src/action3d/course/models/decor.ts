import type { Part } from '../../../models3d/parts/part.ts';
import { TREES } from '../../../models3d/props/trees.ts';
import type { CourseItem } from '../level-record.ts';

/** The scenery beside the course. */

const BERRIES = ['#ff5c8a', '#ffd23f', '#9b7bff'];
const LEAVES = ['#4f9e5b', '#5fae62', '#6fbd6a', '#8fc96b', '#3f8f6a'];

const bush = (color: string): Part => ({
  parts: [
    { lump: 0.55, at: [0, 0.35, 0] },
    { lump: 0.42, at: [0.5, 0.26, 0.1] },
    { lump: 0.38, at: [-0.48, 0.24, -0.05] },
    {
      parts: BERRIES.map((berry, index) => ({
        ball: 0.07,
        sides: 6,
        at: [0.36 * (index - 1), 0.5 - 0.1 * Math.abs(index - 1), 0.42],
        color: berry,
      })),
    },
  ],
  color,
  flat: true,
  airy: true,
});

const ROCK: Part = {
  parts: [
    { stone: 0.55, at: [0, 0.3, 0], scale: [1, 0.8, 1], color: '#a9a7ba' },
    { stone: 0.32, at: [0.55, 0.18, 0.2], turn: [0.4, 0.8, 0], color: '#bfbdcd' },
  ],
  flat: true,
};

const LAMP: Part = {
  parts: [
    { tube: [0.06, 0.09, 2.8], sides: 8, at: [0, 1.4, 0], color: '#3a3560' },
    { ball: 0.24, sides: 12, at: [0, 2.9, 0], color: '#ffe9a8', glow: 1.6, glowColor: '#ffd98a' },
    { cone: [0.34, 0.2], sides: 10, at: [0, 3.14, 0], color: '#3a3560' },
  ],
};

/** The parts that stay in place. Balloons and clouds move, so they are drawn separately. */
export function standingDecor(item: CourseItem<'deco'>, index: number): Part[] {
  const { kind, x, y, z, s, color } = item;
  const place = { at: [x, y, z], turn: [0, 1.7 * index, 0], scale: s } as const;
  switch (kind) {
    case 'tree':
      return [{ parts: TREES[index % TREES.length]!, ...place, scale: 1.5 * s }];
    case 'bush':
      return [{ parts: [bush(LEAVES[index % LEAVES.length]!)], ...place }];
    case 'rock':
      return [{ parts: [ROCK], ...place }];
    case 'lamp':
      return [{ parts: [LAMP], ...place }];
    case 'hill':
      return [
        {
          dome: 1,
          sides: 14,
          open: true,
          at: [x, y, z],
          scale: [6 * s, 2.5 * s, 6 * s],
          color,
          airy: true,
        },
      ];
    case 'pill':
      return [
        {
          capsule: [0.35, 0.9],
          sides: 12,
          ...place,
          turn: [0, 1.7 * index, Math.PI / 2],
          color,
          rough: 0.2,
        },
      ];
    default:
      return [];
  }
}

export const BALLOON: readonly Part[] = [
  { ball: 0.5, sides: 16, scale: [1, 1.15, 1], color: '#ffffff', rough: 0.2 },
  { cone: [0.09, 0.12], sides: 8, at: [0, -0.61, 0], color: '#ffffff' },
  { tube: [0.012, 0.012, 1.8], sides: 4, at: [0, -1.5, 0], color: '#ffffff' },
];

export const CLOUD: readonly Part[] = [
  {
    parts: [
      { ball: 1, sides: 10, scale: [1, 0.7, 0.8] },
      { ball: 0.75, sides: 10, at: [1.05, -0.15, 0], scale: [1, 0.7, 0.8] },
      { ball: 0.7, sides: 10, at: [-1, -0.18, 0.1], scale: [1, 0.7, 0.8] },
      { ball: 0.6, sides: 8, at: [0.4, 0.42, -0.1], scale: [1, 0.8, 0.8] },
    ],
    color: '#ffffff',
    glow: 0.25,
    airy: true,
  },
];
