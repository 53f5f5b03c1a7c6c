/*
 * Checks how forest results are stored, repaired and merged, and what they unlock and count for
 * badges. Results go in through `saveForestResult` or as raw text in the fake storage.
 */
import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { spendSkip } from '../kit/skips.ts';
import {
  FOREST_CHAPTER_IDS,
  forestBadgeStats,
  forestChapterStars,
  isForestLevelUnlocked,
  loadForestProgress,
  mergeForestProgress,
  saveForestResult,
} from './forest-progress.ts';

const device = fakeStorage();
const WON = { stars: 3, time: 95, hearts: 2 };

const openLevels = (chapter: number) =>
  Array.from({ length: 10 }, (_, index) => index + 1).filter((level) =>
    isForestLevelUnlocked(loadForestProgress(), chapter, level),
  );

test.each([undefined, 'oops', 'null', '{"levels":7}', '{"levels":{"1-1":null}}'])(
  '%j in storage is no progress',
  (text) => {
    if (text) device.stored.set('bexi:forest:v1', text);
    expect(loadForestProgress()).toEqual({ levels: {} });
    expect(FOREST_CHAPTER_IDS.map(openLevels)).toEqual([[1], [1], [1], [1]]);
    expect(forestBadgeStats()).toEqual({ forestChapters: 0, forestBosses: 0, forestAllStars: 0 });
  },
);

test('each level keeps its best stars, time and hearts', () => {
  saveForestResult(1, 1, { stars: 2, time: 80, hearts: 3 });
  const best = { levels: { '1-1': { stars: 3, time: 80, hearts: 3 } } };
  expect(saveForestResult(1, 1, WON)).toEqual(best);
  expect(loadForestProgress()).toEqual(best);
});

test('a damaged entry still has its stars, and any time beats its own', () => {
  // 40 stars are cut to 3 and missing stars become 1, which makes 4. The `null` time becomes
  // infinite, so 95 wins.
  const levels = { '1-1': { stars: 40, time: null }, '1-2': {} };
  device.stored.set('bexi:forest:v1', JSON.stringify({ levels }));
  expect(forestChapterStars(loadForestProgress(), 1)).toBe(4);
  expect(saveForestResult(1, 1, WON).levels['1-1']).toEqual(WON);
  expect(saveForestResult(1, 3, WON).levels['1-2']!.stars).toBe(1);
});

test('where nothing can be stored, wins add up on the screen', () => {
  // Each save now starts from an empty record, so `next` lacks level 1 until both are merged.
  device.canStore = false;
  const shown = saveForestResult(1, 1, WON);
  const next = saveForestResult(1, 2, WON);
  expect(mergeForestProgress(shown, next).levels).toEqual({ '1-1': WON, '1-2': WON });
});

// Winning level 4 opens 5, and skipping 6 opens 7. Level 6 itself stays shut, because 5 is neither
// won nor skipped.
test('a level opens once the one before is won or skipped', () => {
  saveForestResult(2, 4, WON);
  spendSkip('forest:2:6');
  expect(openLevels(2)).toEqual([1, 5, 7]);
  expect(openLevels(3)).toEqual([1]);
});

// Chapter 2 is complete with 9 × 3 + 2 = 29 stars, one short of full. Chapter 3 has only its boss,
// so bosses reach 3 and chapters 2.
test('badges count chapters, bosses and full stars', () => {
  saveForestResult(3, 10, WON);
  expect(forestBadgeStats()).toEqual({ forestChapters: 0, forestBosses: 1, forestAllStars: 0 });
  for (let level = 1; level <= 10; level++) {
    saveForestResult(1, level, WON);
    saveForestResult(2, level, { ...WON, stars: level === 5 ? 2 : 3 });
  }
  expect(forestBadgeStats()).toEqual({ forestChapters: 2, forestBosses: 3, forestAllStars: 1 });
});
