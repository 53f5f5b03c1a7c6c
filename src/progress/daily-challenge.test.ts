/*
 * Checks that the daily challenge follows the local calendar, counts one win a day and forms
 * streaks. Levels are picked by day number, and wins pass through the fake storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ALL_SPECIAL_LEVELS } from '../content/special/packs.ts';
import { fakeStorage } from '../kit/fake-storage.ts';
import {
  dailyLevel,
  dailyStreak,
  loadDailyWins,
  localDayNumber,
  recordDailyWin,
} from './daily-challenge.ts';

const device = fakeStorage();

beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Tehran'); // Local midnight is 20:30 UTC.
});

/** Noon of a local day. */
const noonOf = (day: number) => new Date(1970, 0, 1 + day, 12).getTime();

// In Tehran, midnight of day 0 is -12,600,000 ms. Adding the offset of 210 minutes gives exactly
// 0, and one millisecond less falls into day -1.
test.each([
  [0, 'sp-01'],
  [1, 'sp-02'],
  [2, 'sp3-01'],
  [20_000, 'sp3-05'],
])('the challenge of day %i is %s, from midnight to midnight', (day, id) => {
  const midnight = new Date(1970, 0, 1 + day).getTime();
  const nextMidnight = new Date(1970, 0, 2 + day).getTime();
  expect(localDayNumber(midnight)).toBe(day);
  expect(localDayNumber(midnight - 1)).toBe(day - 1);
  expect(dailyLevel(midnight).id).toBe(id);
  expect(dailyLevel(nextMidnight - 1).id).toBe(id);
});

test('the challenge is won once a day, by its own level only', () => {
  const time = noonOf(20_000);
  for (const { id } of ALL_SPECIAL_LEVELS) if (id !== 'sp3-05') recordDailyWin(id, time);
  expect(loadDailyWins()).toEqual([]);
  recordDailyWin('sp3-05', time);
  recordDailyWin('sp3-05', time + 3_600_000);
  expect(loadDailyWins()).toEqual([20_000]);
});

// Days 0 to 400 make 401 wins, so the oldest, day 0, is dropped.
test('the last 400 wins are kept', () => {
  for (let day = 0; day <= 400; day++) recordDailyWin(dailyLevel(noonOf(day)).id, noonOf(day));
  expect(loadDailyWins()).toHaveLength(400);
  expect(loadDailyWins()[0]).toBe(1);
});

// On day 103 the streak may still end yesterday; on day 104 the gap at 103 breaks it. The wins are
// unsorted on purpose.
test.each([
  [102, 3],
  [103, 3],
  [104, 0],
  [101, 2],
])('on day %i the streak of days 100 to 102 is %i', (day, streak) => {
  expect(dailyStreak(noonOf(day), [102, 100, 101])).toBe(streak);
});

test('damaged wins are left out, and storage that refuses everything costs only the win', () => {
  device.stored.set('bexi:daily-wins:v1', '[100, "101", null]');
  expect(loadDailyWins()).toEqual([100]);
  vi.stubGlobal('localStorage', undefined);
  recordDailyWin(dailyLevel().id);
  expect(loadDailyWins()).toEqual([]);
});
