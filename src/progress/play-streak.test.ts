/*
 * Checks the streak arithmetic by feeding addPlayDay into playStreak, so one expected number
 * covers sorting, a repeated day and gaps together.
 */
import { expect, test } from 'vitest';
import { addPlayDay, dayNumber, playStreak } from './play-streak.ts';

test.each([
  [[], 103, 1],
  [[100, 101, 102], 103, 4],
  [[100, 101, 102], 102, 3],
  [[100, 101, 102], 105, 1],
  [[100, 102], 101, 3], // A day that was sent late closes the gap.
])('days %j and then %i make a streak of %i', (days, day, streak) => {
  expect(playStreak(addPlayDay(days, day))).toBe(streak);
});

test('no days make no streak, and only the latest 60 are kept', () => {
  expect(playStreak([])).toBe(0);
  // Days 0 to 60 are 61 entries, one more than KEPT_DAYS, so exactly day 0 must drop out.
  const days = Array.from({ length: 61 }, (_, day) => day);
  expect(days.reduce(addPlayDay, [] as number[])).toEqual(days.slice(1));
});

test('days change at midnight UTC', () => {
  const midnight = Date.UTC(2026, 2, 1);
  expect(dayNumber(midnight) - dayNumber(midnight - 1)).toBe(1);
});
