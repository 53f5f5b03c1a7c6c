import { expect, test } from 'vitest';
import { ALL_LEVELS, CHAPTER_ONE_LEVELS } from '../levels/all-levels.ts';
import { computeLevelStatus } from './open-levels.ts';

const firstChapter = CHAPTER_ONE_LEVELS.map(({ id }) => id);

test.each([
  { done: [], current: ['c1-1'], enterable: ['c1-1'], bridges: 0, next: 'c1-1' },
  // A level out of turn, as an older version may have left it.
  {
    done: ['c1-3'],
    current: ['c1-1', 'c1-4'],
    enterable: ['c1-1', 'c1-3', 'c1-4'],
    bridges: 0,
    next: 'c1-1',
  },
  {
    done: firstChapter,
    current: ['c2-1'],
    enterable: [...firstChapter, 'c2-1'],
    bridges: 1,
    next: 'c2-1',
  },
  // A level done behind a closed bridge shows as done, but can't be reached.
  { done: ['c3-1'], current: ['c1-1'], enterable: ['c1-1'], bridges: 0, next: 'c1-1' },
  {
    done: ALL_LEVELS.map(({ id }) => id),
    current: [],
    enterable: ALL_LEVELS.map(({ id }) => id),
    bridges: 7,
    next: undefined,
  },
])('with $done.length levels done the road goes on at $next', ({ done, ...expected }) => {
  const road = computeLevelStatus(new Set(done));
  const idsOf = (status: string) =>
    [...road.status].filter((entry) => entry[1] === status).map(([id]) => id);
  expect({
    current: idsOf('current'),
    enterable: road.enterable.map(({ id }) => id),
    bridges: road.bridgeOpen.filter(Boolean).length,
    next: road.next?.id,
  }).toEqual(expected);
  expect(idsOf('done').sort()).toEqual([...done].sort());
});
