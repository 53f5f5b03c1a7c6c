import { Vector3 } from 'three';
import { expect, test } from 'vitest';
import { ACCESSORIES, BODY_SHAPES, EXPRESSIONS } from '../../looks/robot-choices.ts';
import { DEFAULT_ROBOT_CUSTOMIZATION } from '../../looks/robot-customization.ts';
import { heroParts } from '../hero/hero-parts.ts';
import { DEFAULT_HERO_LOOK, HERO_HATS } from '../hero/look.ts';
import { robotParts } from '../robot/robot-parts.ts';
import { type Leaf, leavesOf } from './leaves.ts';
import type { Part, ShapeName, SinglePart } from './part.ts';
import { SHAPES } from './shapes.ts';

/** Finds every table of parts that the folders here and the games' `models` folders export. */
const modules = import.meta.glob<object>(
  ['../*/**/*.ts', '../../*3d/**/models/*.ts', '!../**/*.test.ts'],
  { eager: true },
);

const isPart = (value: unknown): value is Part =>
  typeof value === 'object' &&
  value !== null &&
  ['parts', ...Object.keys(SHAPES)].some((name) => name in value);

function tablesIn(name: string, value: unknown, depth = 0): [string, readonly Part[]][] {
  if (Array.isArray(value) && value.length > 0 && value.every(isPart)) return [[name, value]];
  if (typeof value !== 'object' || value === null || depth > 3) return [];
  return Object.entries(value).flatMap(([key, entry]) =>
    tablesIn(`${name} ${key}`, entry, depth + 1),
  );
}

/** Tables that are built from a look are tested with each of its choices. */
const dressed = Object.entries({
  bodyShape: BODY_SHAPES,
  expression: EXPRESSIONS,
  accessory: ACCESSORIES,
}).flatMap(([field, choices]) =>
  choices.map(({ id }): [string, readonly Part[]] => [
    `robot ${field} ${id}`,
    robotParts({ ...DEFAULT_ROBOT_CUSTOMIZATION, [field]: id }, false),
  ]),
);

const heroes = HERO_HATS.flatMap(({ id }) =>
  tablesIn(`hero ${id}`, heroParts({ ...DEFAULT_HERO_LOOK, hat: id })),
);

const TABLES = [...tablesIn('', modules), ...dressed, ...heroes];

/** A point this near to a surface can't be told from it. */
const SKIN = 0.003;

type Within = (point: Vector3, size: never, part: SinglePart) => boolean;

/** Whether a point lies within a shape, in the shape's own coordinates. */
const WITHIN: Readonly<Record<ShapeName, Within>> = {
  ball: (point, radius: number) => point.length() < radius + SKIN,
  dome: (point, radius: number) => point.y > 0 && point.length() < radius + SKIN,
  box: ({ x, y, z }, [width, height, depth]: number[]) =>
    2 * Math.abs(x) < width! + SKIN &&
    2 * Math.abs(y) < height! + SKIN &&
    2 * Math.abs(z) < depth! + SKIN,
  tube: ({ x, y, z }, [above, below, height]: number[], { open, arc }) =>
    !open &&
    !arc &&
    2 * Math.abs(y) < height! + SKIN &&
    Math.hypot(x, z) < below! + (above! - below!) * (y / height! + 0.5) + SKIN,
  cone: ({ x, y, z }, [radius, height]: number[]) =>
    2 * Math.abs(y) < height! + SKIN && Math.hypot(x, z) < radius! * (0.5 - y / height!) + SKIN,
  capsule: ({ x, y, z }, [radius, straight]: number[]) =>
    Math.hypot(x, Math.max(0, Math.abs(y) - straight! / 2), z) < radius! + SKIN,
  ring: ({ x, y, z }, [radius, tube]: number[], { arc }) =>
    !arc && Math.hypot(Math.hypot(x, y) - radius!, z) < tube! + SKIN,
  disc: () => false,
  heart: () => false,
  // Their sides lie this much nearer than their corners.
  lump: (point, radius: number) => point.length() < 0.8 * radius,
  stone: (point, radius: number) => point.length() < 0.8 * radius,
  gem: ({ x, y, z }, radius: number) => Math.abs(x) + Math.abs(y) + Math.abs(z) < radius + SKIN,
};

/** The corners of a leaf's triangles and their middles. */
function* surfaceOf({ geometry }: Leaf): Generator<Vector3> {
  const flat = geometry.index ? geometry.toNonIndexed() : geometry;
  const position = flat.getAttribute('position');
  for (let first = 0; first < position.count; first += 3) {
    const corners = [0, 1, 2].map((next) =>
      new Vector3().fromBufferAttribute(position, first + next),
    );
    yield* corners;
    yield corners.reduce((sum, corner) => sum.add(corner), new Vector3()).divideScalar(3);
  }
}

function hides({ matrix, shape, part, surface }: Leaf, points: readonly Vector3[]): boolean {
  const toOwn = matrix.clone().invert();
  return (
    (surface.opacity ?? 1) === 1 &&
    points.every((point) =>
      WITHIN[shape](point.clone().applyMatrix4(toOwn), part[shape] as never, part),
    )
  );
}

test('there are tables to look through', () => {
  expect(TABLES.length).toBeGreaterThan(dressed.length + heroes.length);
});

test.each(TABLES)('no part lies buried in an opaque one: %s', (_, parts) => {
  const leaves = leavesOf(parts);
  const buried = leaves.filter((leaf) => {
    const points = [...surfaceOf(leaf)];
    return leaves.some((other) => other !== leaf && hides(other, points));
  });
  expect(buried.map(({ part }) => part)).toEqual([]);
});
