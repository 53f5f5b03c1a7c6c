import { expect, test } from 'vitest';
import { xpLevel } from './xp-levels.ts';

test.each([
  [0, 1, 0, 100],
  [99, 1, 99, 100],
  [100, 2, 0, 125],
  [1000, 6, 180, 305],
  [2577, 10, 0, 744],
  [5000, 12, 749, 1163],
])('%i XP make level %i, at %i of %i', (total, level, into, need) => {
  expect(xpLevel(total)).toEqual({ level, into, need });
});
