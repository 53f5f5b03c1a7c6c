/*
 * Checks the small stores around playing: best times, wins without hints, play time, the star
 * wallet and the play mode. The tests cover the values returned at once as well as those read
 * back, then damaged and refused storage.
 */
import { describe, expect, test, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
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

test('only a shorter time is a record', () => {
  expect(recordTime('sp-01', 5000)).toEqual({ best: 5000, isRecord: true });
  expect(recordTime('sp-01', 5000)).toEqual({ best: 5000, isRecord: false });
  expect(recordTime('sp-02', 9000)).toEqual({ best: 9000, isRecord: true });
  expect(recordTime('sp-01', 4000)).toEqual({ best: 4000, isRecord: true });
  // A time of 0 is no valid run; otherwise it would be a record that nothing could beat.
  expect(recordTime('sp-01', 0)).toEqual({ best: 4000, isRecord: false });
  expect(loadBestTimes()).toEqual({ 'sp-01': 4000, 'sp-02': 9000 });
});

test('a level’s first win without hints counts only once', () => {
  expect([addNoHintWin('a'), addNoHintWin('b'), addNoHintWin('a')]).toEqual([true, true, false]);
  expect(loadNoHintWins()).toEqual(['a', 'b']);
});

// 59,960 ms has to be rounded to tenths before it is split into minutes and seconds, or it would
// read 0:60.0. Negative times read as zero.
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
  // The negative time before this adds nothing, so the sum is 59,999 + 3,665,001 = 3,725,000 ms,
  // or 1 h 2 min 5 s. The part of a minute that was shown as `0m` is not lost.
  addPlayTime(3_665_001);
  expect(loadPlayTime()).toBe(3_725_000);
  expect(formatPlayTime(loadPlayTime(), false)).toBe('1h 2m');
  expect(formatPlayTime(loadPlayTime(), true)).toBe('۱ ساعت و ۲ دقیقه');
});

// Friday is weekend in Persian only, and Sunday in English only.
test('stars count double at the weekend of the language', () => {
  const [wednesday, friday, sunday] = [1, 3, 5].map((day) => new Date(2025, 0, day, 12));
  expect(addStars(3, wednesday, 'fa')).toEqual({ added: 3, multiplier: 1, total: 3 });
  expect(addStars(3, friday, 'fa')).toEqual({ added: 6, multiplier: 2, total: 9 });
  expect(addStars(3, friday, 'en').added).toBe(3);
  // The fraction is dropped before doubling: 2.9 becomes 2, then 4. Doubling first would give 5.
  expect(addStars(2.9, sunday, 'en').added).toBe(4);
  expect(addStars(2, sunday, 'fa').added).toBe(2);
  expect(addStars(-1, sunday, 'fa')).toEqual({ added: 0, multiplier: 1, total: 18 });
  expect(loadStarWallet()).toBe(18);
});

describe('storage', () => {
  test('that is damaged gives defaults and sound entries', () => {
    for (const [key, text] of Object.entries({
      'bexi:play-mode:v1': 'fast',
      'bexi:speed-best:v1': '{"sp-01": 0, "sp-02": "9", "sp-03": 7}',
      'bexi:nohint-wins:v1': '{"sp-01": true}',
      'bexi:play-time:v1': 'Infinity',
      'bitvale:starWallet:v1': '-4',
    })) {
      stored.set(key, text);
    }
    expect(loadPlayMode()).toBe('normal');
    expect(loadBestTimes()).toEqual({ 'sp-03': 7 });
    expect(loadNoHintWins()).toEqual([]);
    expect([loadPlayTime(), loadStarWallet()]).toEqual([0, 0]);
  });

  // Each call still answers from its own input, but nothing is there to read afterwards.
  test('that refuses everything costs only the record', () => {
    vi.stubGlobal('localStorage', undefined);
    savePlayMode('speed');
    expect(loadPlayMode()).toBe('normal');
    expect(recordTime('sp-01', 5000)).toEqual({ best: 5000, isRecord: true });
    expect(addNoHintWin('sp-01')).toBe(true);
    expect([bestTime('sp-01'), hasNoHintWin('sp-01')]).toEqual([undefined, false]);
    expect(addStars(3, new Date(2025, 0, 1)).total).toBe(3);
  });
});
