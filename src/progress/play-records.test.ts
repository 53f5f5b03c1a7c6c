import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ALL_SPECIAL_LEVELS } from '../content/special/packs.ts';
import { fakeStorage } from '../kit/fake-storage.ts';
import {
  dailyLevel,
  dailyStreak,
  loadDailyWins,
  localDayNumber,
  recordDailyWin,
} from './daily-challenge.ts';
import { loadPlayMode, savePlayMode } from './play-modes.ts';
import {
  addNoHintWin,
  bestTime,
  formatRunTime,
  hasNoHintWin,
  loadBestTimes,
  loadNoHintWins,
  recordTime,
} from './play-records.ts';
import { addPlayTime, formatPlayTime, loadPlayTime } from './play-time.ts';
import { addStars, loadStarWallet } from './star-wallet.ts';

const { stored } = fakeStorage();

beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Tehran'); // Local midnight is 20:30 UTC.
});

/** Noon of a local day. */
const noonOf = (day: number) => new Date(1970, 0, 1 + day, 12).getTime();

describe('the daily challenge', () => {
  test.each([
    [0, 'sp-01'],
    [1, 'sp-02'],
    [2, 'sp3-01'],
    [20_000, 'sp3-05'],
  ])('of day %i is %s, from midnight to midnight', (day, id) => {
    const midnight = new Date(1970, 0, 1 + day).getTime();
    const nextMidnight = new Date(1970, 0, 2 + day).getTime();
    expect(localDayNumber(midnight)).toBe(day);
    expect(localDayNumber(midnight - 1)).toBe(day - 1);
    expect(dailyLevel(midnight).id).toBe(id);
    expect(dailyLevel(nextMidnight - 1).id).toBe(id);
  });

  test('is won once a day, by its own level only', () => {
    const time = noonOf(20_000);
    for (const { id } of ALL_SPECIAL_LEVELS) if (id !== 'sp3-05') recordDailyWin(id, time);
    expect(loadDailyWins()).toEqual([]);
    recordDailyWin('sp3-05', time);
    recordDailyWin('sp3-05', time + 3_600_000);
    expect(loadDailyWins()).toEqual([20_000]);
  });

  test('keeps the last 400 wins', () => {
    for (let day = 0; day <= 400; day++) recordDailyWin(dailyLevel(noonOf(day)).id, noonOf(day));
    expect(loadDailyWins()).toHaveLength(400);
    expect(loadDailyWins()[0]).toBe(1);
  });

  test.each([
    [102, 3],
    [103, 3],
    [104, 0],
    [101, 2],
  ])('on day %i the streak of days 100 to 102 is %i', (day, streak) => {
    expect(dailyStreak(noonOf(day), [102, 100, 101])).toBe(streak);
  });
});

test('only a shorter time is a record', () => {
  expect(recordTime('sp-01', 5000)).toEqual({ best: 5000, isRecord: true });
  expect(recordTime('sp-01', 5000)).toEqual({ best: 5000, isRecord: false });
  expect(recordTime('sp-02', 9000)).toEqual({ best: 9000, isRecord: true });
  expect(recordTime('sp-01', 4000)).toEqual({ best: 4000, isRecord: true });
  expect(recordTime('sp-01', 0)).toEqual({ best: 4000, isRecord: false });
  expect(loadBestTimes()).toEqual({ 'sp-01': 4000, 'sp-02': 9000 });
});

test('a level’s first win without hints counts only once', () => {
  expect([addNoHintWin('a'), addNoHintWin('b'), addNoHintWin('a')]).toEqual([true, true, false]);
  expect(loadNoHintWins()).toEqual(['a', 'b']);
});

test.each([
  [65_432, '1:05.4', '۱:۰۵٫۴'],
  [59_960, '1:00.0', '۱:۰۰٫۰'],
  [600_000, '10:00.0', '۱۰:۰۰٫۰'],
  [-5, '0:00.0', '۰:۰۰٫۰'],
])('a run of %i ms reads %s', (ms, en, fa) => {
  expect(formatRunTime(ms, 'en')).toBe(en);
  expect(formatRunTime(ms, 'fa')).toBe(fa);
});

test('play time adds up', () => {
  addPlayTime(59_999);
  expect(formatPlayTime(loadPlayTime(), false)).toBe('0m');
  addPlayTime(-10);
  addPlayTime(3_665_001);
  expect(loadPlayTime()).toBe(3_725_000);
  expect(formatPlayTime(loadPlayTime(), false)).toBe('1h 2m');
  expect(formatPlayTime(loadPlayTime(), true)).toBe('۱ ساعت و ۲ دقیقه');
});

test('stars count double at the weekend of the language', () => {
  const [wednesday, friday, sunday] = [1, 3, 5].map((day) => new Date(2025, 0, day, 12));
  expect(addStars(3, wednesday, 'fa')).toEqual({ added: 3, multiplier: 1, total: 3 });
  expect(addStars(3, friday, 'fa')).toEqual({ added: 6, multiplier: 2, total: 9 });
  expect(addStars(3, friday, 'en').added).toBe(3);
  expect(addStars(2.9, sunday, 'en').added).toBe(4);
  expect(addStars(2, sunday, 'fa').added).toBe(2);
  expect(addStars(-1, sunday, 'fa')).toEqual({ added: 0, multiplier: 1, total: 18 });
  expect(loadStarWallet()).toBe(18);
});

describe('storage', () => {
  test('that is damaged gives defaults and sound entries', () => {
    for (const [key, text] of Object.entries({
      'bexi:daily-wins:v1': '[100, "101", null]',
      'bexi:play-mode:v1': 'fast',
      'bexi:speed-best:v1': '{"sp-01": 0, "sp-02": "9", "sp-03": 7}',
      'bexi:nohint-wins:v1': '{"sp-01": true}',
      'bexi:play-time:v1': 'Infinity',
      'bitvale:starWallet:v1': '-4',
    })) {
      stored.set(key, text);
    }
    expect(loadDailyWins()).toEqual([100]);
    expect(loadPlayMode()).toBe('normal');
    expect(loadBestTimes()).toEqual({ 'sp-03': 7 });
    expect(loadNoHintWins()).toEqual([]);
    expect([loadPlayTime(), loadStarWallet()]).toEqual([0, 0]);
  });

  test('that refuses everything costs only the record', () => {
    vi.stubGlobal('localStorage', undefined);
    savePlayMode('speed');
    recordDailyWin(dailyLevel().id);
    expect(loadPlayMode()).toBe('normal');
    expect(recordTime('sp-01', 5000)).toEqual({ best: 5000, isRecord: true });
    expect(addNoHintWin('sp-01')).toBe(true);
    expect([bestTime('sp-01'), hasNoHintWin('sp-01')]).toEqual([undefined, false]);
    expect(addStars(3, new Date(2025, 0, 1)).total).toBe(3);
  });
});
