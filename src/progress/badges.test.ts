/*
 * Checks the badge rules through `earnedBadgeIds`: partial counters go in, and the ids must come
 * out in catalogue order, with absent counters taken as 0.
 */
import { expect, test } from 'vitest';
import { type BadgeStats, earnedBadgeIds } from './badges.ts';

test.each<[Partial<BadgeStats>, string[]]>([
  [{}, []],
  [{ scenes: 1 }, ['first-win']],
  [
    { lessons: 10, threeStars: 1, streak: 1, leagueWeeks: {} },
    ['first-win', 'lessons-10', 'stars-1'],
  ],
  [{ lessons: 9, streak: 7 }, ['first-win', 'streak-3', 'streak-7']],
  [{ weeks: 1, leagueWeeks: { league3: 1 } }, ['week-1', 'league3-start']],
])('%j earns %j', (stats, badges) => {
  expect(earnedBadgeIds(stats)).toEqual(badges);
});
