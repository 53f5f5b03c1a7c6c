import { HERO_PALETTE } from '../../../models3d/hero/look.ts';
import type { Part } from '../../../models3d/parts/part.ts';
import type { CourseDef, CourseItem } from '../level-record.ts';
import { PLATFORM, VERGE } from '../rules/track.ts';
import { standingDecor } from './decor.ts';

/** What a level is built of, apart from the surfaces that are walked on. */

const { bubble, sky, sun, mint, grape, orange, white, ink } = HERO_PALETTE;
const SIDEWAYS = Math.PI / 2;
const METAL = '#8d95b3';

/** What carries the tiles of a platform; the origin is the middle of its top. */
export const slab = (w: number, l: number): Part[] => [
  { box: [w, 0.34, l], corner: 0.08, at: [0, -0.19, 0], color: '#cfc5b2', rough: 0.8 },
  { box: [0.8 * w, 0.2, 0.8 * l], at: [0, -0.42, 0], color: '#8a6a4b', rough: 0.9 },
];

/** What hangs under a platform that moves. */
export const ENGINE: readonly Part[] = [
  {
    tube: [0.14, 0.14, 0.9],
    sides: 10,
    at: [0.5, -0.6, 0],
    turn: [SIDEWAYS, 0, 0],
    paired: true,
    color: METAL,
  },
  { ball: 0.22, sides: 12, at: [0, -0.6, 0], color: sky, glow: 1.2 },
];

/** The colours of the land's layers, from the top down. */
const EARTH = ['#a37a54', '#8a6a4b', '#6e6480'] as const;
const EARTHS: Readonly<Record<string, typeof EARTH | readonly [string, string, string]>> = {
  'barrel-valley': ['#c98b5a', '#a86a42', '#8a5540'],
  'cloud-peak': ['#c3d2f2', '#a9b8e6', '#8f97d0'],
};

/** Earth and rock, narrower the deeper they are, as under an island in the air. */
function ground({ z, l, w = 8, y = 0 }: CourseItem<'ground'>, level: string): Part[] {
  const [earth, clay, rock] = EARTHS[level] ?? EARTH;
  const all = w + 2 * VERGE;
  return [
    { box: [all - 0.3, 1.1, l - 0.3], corner: 0.2, at: [0, y - 0.66, z], color: earth },
    { box: [all - 1.6, 1, l - 1.4], corner: 0.3, at: [0, y - 1.5, z], color: clay },
    { box: [all - 4, 1.4, l - 4], corner: 0.4, at: [0, y - 2.3, z], color: rock },
    {
      box: [0.24, 0.2, l],
      at: [w / 2 + 0.12, y - 0.02, z],
      paired: true,
      color: '#e6dfd0',
      rough: 0.8,
    },
  ];
}

const STRIPES = 8;
const STRIPE = 7.2 / STRIPES;

/** The bar to slide under; the origin is its middle. */
export const BAR: readonly Part[] = [
  ...Array.from(
    { length: STRIPES },
    (_, index): Part => ({
      tube: [0.14, 0.14, STRIPE],
      sides: 12,
      at: [STRIPE * (index - STRIPES / 2 + 0.5), 0, 0],
      turn: [0, 0, SIDEWAYS],
      color: index % 2 ? '#ff4d7d' : white,
      rough: 0.4,
    }),
  ),
  { ball: 0.2, sides: 12, at: [3.62, 0, 0], paired: true, color: sun, glow: 0.8 },
];

function barPosts({ z, y = 1.25 }: CourseItem<'bar'>, floor: number): Part {
  const height = y + 0.3 - floor;
  return {
    tube: [0.1, 0.14, height],
    at: [3.5, floor + height / 2, z],
    paired: true,
    color: METAL,
  };
}

const sign = ({ x, y = 0, z }: CourseItem<'sign'>): Part => ({
  parts: [
    { tube: [0.07, 0.09, 1.5], sides: 8, at: [0, 0.75, 0], color: '#9a6238' },
    { box: [1.1, 0.7, 0.1], corner: 0.05, at: [0, 1.6, 0], color: '#ffe9a8', rough: 0.7 },
    ...[1.72, 1.5].map(
      (height): Part => ({
        box: [0.7, 0.07, 0.02],
        at: [0, height, 0.055],
        color: ink,
      }),
    ),
  ],
  at: [x, y, z],
  turn: [0, x < 0 ? 0.5 : -0.5, 0],
});

const CHECKS = 8;

const finish = ({ z }: CourseItem<'finish'>): Part => ({
  parts: [
    { tube: [0.3, 0.36, 5], at: [-3.6, 2.5, 0], color: bubble, rough: 0.3 },
    { tube: [0.3, 0.36, 5], at: [3.6, 2.5, 0], color: sky, rough: 0.3 },
    { ring: [3.6, 0.26], arc: Math.PI, at: [0, 5, 0], color: sun, rough: 0.3 },
    ...[bubble, mint, grape, sky, orange].map((color, index): Part => {
      const angle = (Math.PI * (5 - index)) / 6;
      const at = [3.6 * Math.cos(angle), 5 + 3.6 * Math.sin(angle), 0.2] as const;
      return { ball: 0.42, at, color, rough: 0.2 };
    }),
    ...Array.from({ length: 2 * CHECKS }, (_, index): Part => {
      const [column, row] = [index % CHECKS, Math.floor(index / CHECKS)];
      return {
        box: [7 / CHECKS, 0.04, 0.7],
        at: [(7 / CHECKS) * (column - CHECKS / 2 + 0.5), 0.02, 0.7 * (row - 0.5)],
        color: (column + row) % 2 ? ink : white,
      };
    }),
  ],
  at: [0, 0, z],
});

function partsOf(item: CourseItem, index: number, level: CourseDef): Part[] {
  switch (item.t) {
    case 'ground':
      return ground(item, level.id);
    case 'platform': {
      const { x, y, z, w = PLATFORM.side, l = PLATFORM.side, move } = item;
      return move ? [] : [{ parts: slab(w, l), at: [x, y, z] }];
    }
    case 'wall': {
      const { x, z, w, h, l, y = 0 } = item;
      return [{ box: [w, h, l], corner: 0.1, at: [x, y + h / 2, z], color: '#cfd6e6', rough: 0.7 }];
    }
    case 'bar':
      return [barPosts(item, floorAt(level, item.z))];
    case 'sign':
      return [sign(item)];
    case 'spring': {
      const { x, y = 0, z } = item;
      return [{ tube: [0.65, 0.72, 0.12], sides: 22, at: [x, y + 0.06, z], color: '#3a3560' }];
    }
    case 'checkpoint': {
      const { x = 0, y = 0, z } = item;
      return [{ box: [2.3, 0.1, 2.3], corner: 0.04, at: [x, y + 0.05, z], color: '#3a3560' }];
    }
    case 'finish':
      return [finish(item)];
    case 'deco':
      return standingDecor(item, index);
    default:
      return [];
  }
}

/** The height of the road at a place along the course. */
const floorAt = ({ items }: CourseDef, z: number): number => {
  const road = items.find((item) => item.t === 'ground' && Math.abs(item.z - z) <= item.l / 2);
  return (road?.t === 'ground' && road.y) || 0;
};

/** A level is drawn in stretches of this length: those out of sight cost nothing. */
const STRETCH = 32;

export function stretchesOf(level: CourseDef): readonly (readonly Part[])[] {
  const stretches = new Map<number, Part[]>();
  level.items.forEach((item, index) => {
    const parts = partsOf(item, index, level);
    if (parts.length === 0) return;
    const place = Math.floor(item.z / STRETCH);
    stretches.set(place, [...(stretches.get(place) ?? []), ...parts]);
  });
  return [...stretches.values()];
}
