import { Box3 } from 'three';
import { expect, test } from 'vitest';
import { leavesOf } from '../parts/leaves.ts';
import { binWobble } from './bin-wobble.ts';
import { treePlaces, tuftPlaces } from './meadow.ts';
import { TileProp } from './TileProp.tsx';
import { WALLS } from './walls.ts';

test.each([
  [0, { variant: 0, scale: 1 }],
  [7, { variant: 1, scale: 1.3 }],
  [11, { variant: 2, scale: 1.3 }],
])('the seed %i of a cell decides the look of its tree', (seed, expected) => {
  const tree = TileProp({ kind: 'tree', position: [1, 0, 2], seed });
  expect(tree).toMatchObject({ props: { ...expected, position: [1, 0, 2] } });
});

test.each(['piece', 'target', 'constructor'])('nothing stands on a cell of kind %s', (kind) => {
  expect(TileProp({ kind, position: [0, 0, 0] })).toBeNull();
});

test('a meadow keeps its middle free and its things on the ground', () => {
  expect(tuftPlaces(24, 5.5, 1)[0]!.at![0]).toBeCloseTo(5.5 + 16.5 * Math.SQRT1_2);
  const distances = [...tuftPlaces(24, 5.5, 80), ...treePlaces(24, 7, 14)].map(({ at }) =>
    Math.hypot(at![0], at![2]),
  );
  expect(Math.min(...distances)).toBeGreaterThan(5.5);
  expect(Math.max(...distances)).toBeLessThan(24);
});

test('a filled bin shakes for half a second, then stands as before', () => {
  const early = binWobble(0.05);
  expect(early.scale[1]).toBeGreaterThan(1.1);
  expect(early.tilt).toBeGreaterThan(0.05);
  expect(binWobble(0.5)).toEqual({ scale: [1, 1, 1], tilt: 0 });
});

test.each(Object.entries(WALLS))(
  'the walls of the world %s close their cell and no other',
  (_, walls) => {
    for (const parts of walls) {
      const size = new Box3();
      let corners = 0;
      for (const { geometry } of leavesOf(parts)) {
        geometry.computeBoundingBox();
        size.union(geometry.boundingBox!);
        corners += (geometry.index ?? geometry.getAttribute('position')).count;
      }
      for (const side of [-size.min.x, size.max.x, -size.min.z, size.max.z]) {
        expect(side).toBeGreaterThan(0.43);
        expect(side).toBeLessThan(0.5);
      }
      expect(size.min.y).toBeLessThan(0);
      expect(size.max.y).toBeGreaterThan(0.65);
      // Mazes have forty of them.
      expect(corners / 3).toBeLessThanOrEqual(620);
    }
  },
);
