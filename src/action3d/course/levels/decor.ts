import { chances } from '../../../gamekit/seeded-random.ts';
import { HERO_PALETTE } from '../../../models3d/hero/look.ts';
import type { CourseDecorKind, CourseItem } from '../level-record.ts';

/** What stands around a course. None of it is solid. */

const { mint, grape, bubble, sun, sky, orange } = HERO_PALETTE;
const SIDES = [-1, 1];

type Decor = CourseItem<'deco'>;
type Chance = () => number;

const pick = <T>(list: readonly T[], chance: number): T => list[Math.floor(list.length * chance)]!;

interface Roadside {
  /** Along the road: the distance from place to place, and where the row ends. */
  every: number;
  end: number;
  /** The share of places left free. */
  free: number;
  kinds: readonly CourseDecorKind[];
  aside: readonly [number, number];
  size: readonly [number, number];
  colors: readonly string[];
}

const along = (begin: number, end: number, every: number): number[] =>
  Array.from({ length: Math.ceil((begin - end) / every) }, (_, index) => begin - every * index);

function roadside(chance: Chance, row: Roadside): Decor[] {
  const [near, wide] = row.aside;
  const [small, more] = row.size;
  return along(6, row.end, row.every).flatMap((z) =>
    SIDES.flatMap((side): Decor[] => {
      if (chance() < row.free) return [];
      return [
        {
          t: 'deco',
          kind: pick(row.kinds, chance()),
          x: side * (near + wide * chance()),
          z: z + 3 * chance(),
          y: 0,
          s: small + more * chance(),
          color: pick(row.colors, chance()),
        },
      ];
    }),
  );
}

const hills = (
  chance: Chance,
  count: number,
  [near, wide]: readonly [number, number],
  [small, more]: readonly [number, number],
  colors: readonly string[],
): Decor[] =>
  Array.from({ length: count }, (_, index) =>
    SIDES.map(
      (side): Decor => ({
        t: 'deco',
        kind: 'hill',
        x: side * (near + wide * chance()),
        z: 10 - 15 * index - 8 * chance(),
        y: -2.5,
        s: small + more * chance(),
        color: colors[index % 4]!,
      }),
    ),
  ).flat();

interface Sky {
  count: number;
  width: number;
  every: number;
  start: number;
  depth: number;
  height: readonly [number, number];
  size: readonly [number, number];
}

const clouds = (chance: Chance, { count, width, every, start, depth, height, size }: Sky) =>
  Array.from(
    { length: count },
    (_, index): Decor => ({
      t: 'deco',
      kind: 'cloud',
      x: width * (chance() - 0.5),
      z: start - every * index - depth * chance(),
      y: height[0] + height[1] * chance(),
      s: size[0] + size[1] * chance(),
      color: '#ffffff',
    }),
  );

export function tutorialDecor(): Decor[] {
  const chance = chances(7);
  return [
    ...roadside(chance, {
      every: 5.5,
      end: -200,
      free: 0.25,
      kinds: ['tree', 'bush', 'rock', 'tree', 'lamp', 'bush', 'balloon', 'tree', 'rock'],
      aside: [5.6, 2.4],
      size: [0.8, 0.7],
      colors: [mint, grape, bubble, sun, sky, orange],
    }),
    ...hills(chance, 14, [18, 14], [0.8, 1.2], ['#5fae62', '#4f9e5b', '#7cbf6b', '#8fc96b']),
    ...clouds(chance, {
      count: 16,
      width: 28,
      every: 13,
      start: 10,
      depth: 6,
      height: [7, 5],
      size: [1, 1.4],
    }),
  ];
}

export function barrelValleyDecor(): Decor[] {
  const chance = chances(21);
  return [
    ...roadside(chance, {
      every: 5,
      end: -230,
      free: 0.3,
      kinds: ['rock', 'bush', 'tree', 'rock', 'lamp', 'bush', 'tree', 'balloon'],
      aside: [5.8, 2.6],
      size: [0.8, 0.8],
      colors: [orange, bubble, sun, mint, grape],
    }),
    ...hills(chance, 16, [17, 12], [1, 1.4], ['#c98b5a', '#b9764a', '#d9a06a', '#a86a42']),
    ...clouds(chance, {
      count: 14,
      width: 28,
      every: 16,
      start: 10,
      depth: 6,
      height: [7, 5],
      size: [1, 1.2],
    }),
  ];
}

/** Where the cloud peak's road is as low as the clouds: from and to, along z. */
const LOW_ROADS = [
  [14, -22],
  [-174, -206],
] as const;
/** Half the road's width, plus how far a cloud drifts. */
const ROAD_SIDE = 4 + 1.5;
/** Half the width of a cloud of size 1. */
const CLOUD_SIDE = 1.8;

/** A cloud on the road would hide the hero and what is ahead. */
function offTheRoad(cloud: Decor): Decor {
  const { x, z, s = 1 } = cloud;
  if (!LOW_ROADS.some(([from, to]) => z < from && z > to)) return cloud;
  return { ...cloud, x: Math.sign(x) * Math.max(Math.abs(x), ROAD_SIDE + CLOUD_SIDE * s) };
}

export function cloudPeakDecor(): Decor[] {
  const chance = chances(99);
  const floating = along(6, -210, 6).flatMap((z) =>
    SIDES.flatMap((side): Decor[] => {
      if (chance() < 0.35) return [];
      return [
        {
          t: 'deco',
          kind: chance() < 0.5 ? 'balloon' : 'pill',
          x: side * (6 + 3 * chance()),
          z: z + 3 * chance(),
          y: 1 + 4 * chance(),
          s: 0.7 + 0.8 * chance(),
          color: pick([sky, bubble, sun, mint, grape], chance()),
        },
      ];
    }),
  );
  return [
    ...floating,
    ...clouds(chance, {
      count: 40,
      width: 36,
      every: 5.5,
      start: 12,
      depth: 4,
      height: [-1.5, 2],
      size: [1.4, 1.6],
    }).map(offTheRoad),
    ...clouds(chance, {
      count: 18,
      width: 32,
      every: 12,
      start: 10,
      depth: 6,
      height: [9, 6],
      size: [1, 1.4],
    }),
  ];
}
