import { expect, test } from 'vitest';
import { crossedMilestone } from './milestones.ts';

test.each([
  [9, 10, 10],
  [10, 11, undefined],
  [24, 26, 25],
  [25, 26, undefined],
])('from %i to %i pieces, the milestone met is %s', (before, after, pieces) => {
  expect(crossedMilestone(before, after)?.pieces).toBe(pieces);
});
