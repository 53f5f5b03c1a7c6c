/*
 * Checks which looks are earned by weekly challenges and which are still locked. Progress is
 * either written straight into the fake storage or arises from solved lessons, which
 * `lockedRewards` first marks in the weekly progress.
 */
import { expect, test } from 'vitest';
import { rewardUnlockWeeks, WEEKLY_REWARDS } from '../content/leagues/rewards.ts';
import { WEEK_LESSONS } from '../content/leagues/week-lessons.ts';
import { LEVEL_LESSONS } from '../content/lessons/level-lessons.ts';
import { fakeStorage } from '../kit/fake-storage.ts';
import { earnedWeeklyRewards, lockedRewards } from './locked-looks.ts';
import { saveBestStars } from './star-store.ts';
import { WEEKLY_PROGRESS_KEY } from './weekly-progress.ts';

const device = fakeStorage();
const store = (progress: unknown) =>
  device.stored.set(WEEKLY_PROGRESS_KEY, JSON.stringify(progress));

test('a damaged store has earned no look', () => {
  // `constructor` is no league, so its finished week is not looked up, though every plain object
  // has a property of that name.
  store({ constructor: { 1: { challengeDone: true } }, league1: { 1: {}, 2: null }, league2: 3 });
  expect(earnedWeeklyRewards()).toEqual(new Set());
});

// A finished quiz doesn't earn the look. Week `'01'` is read as the number 1 and counts, while
// week 40 has no reward to match.
test('a look is earned by the challenge of its week, in any league', () => {
  store({
    league1: { 1: { doneExercises: ['fs-01', 'w1-01a'], quizDone: true } },
    league2: { '01': { challengeDone: true }, 40: { challengeDone: true } },
  });
  expect([...earnedWeeklyRewards()]).toEqual(['bodyTint:#0ea5e9']);
  for (const [league, rewards] of Object.entries(WEEKLY_REWARDS)) {
    store({ [league]: { 36: { challengeDone: true } } });
    expect([...earnedWeeklyRewards()], league).toEqual(['accessory:crown']);
    expect(new Set(rewards.map(({ id }) => id)).size, league).toBe(36);
  }
});

// This differs from the week of a lock: the paper palette is first awarded in week 11, but its
// lock below names week 23, because locks consider only challenges that are lessons of the levels.
test('each look unlocks in the first week that awards it', () => {
  const weeks = rewardUnlockWeeks();
  expect(weeks.size).toBe(48);
  const some = ['accessory:cap', 'accessory:crown', 'bodyShape:hex', 'mapPalette:paper'];
  expect(some.map((key) => weeks.get(key))).toEqual([1, 36, 3, 11]);
});

/** The lesson that opens each look which a child can earn, and its week. */
const LOCKS = {
  'fs-10': ['accessory:scarf', 5],
  'fs-12': ['accessory:sunglasses', 8],
  'fs-13': ['bodyTint:#166534', 15],
  'fs-18': ['mapPalette:sand', 17],
  'fs-16': ['accessory:halo', 20],
  'fs-14': ['accessory:ninja', 22],
  'fs-19': ['mapPalette:paper', 23],
  'fs-20': ['bodyShape:dome', 24],
  'fs-15': ['accessory:viking', 26],
  'fs-17': ['bodyShape:capsule', 28],
  'pr-m5': ['bodyTint:#4ade80', 4],
  'pr-03': ['bodyTint:#f97316', 7],
  'pr-color': ['mapPalette:twilight', 15],
  'pr-30': ['bodyShape:shield', 34],
  'pr-09': ['accessory:crown', 36],
  'sc-02': ['accessory:party', 26],
  'sc-05': ['bodyShape:round', 30],
  'sc-10': ['bodyShape:gem', 35],
  'sc-16': ['bodyShape:hex', 3],
};

test('the lessons of the levels open the looks that they award, one by one', () => {
  const challenges = Object.values(WEEK_LESSONS)
    .flat()
    .map(({ challengeId }) => challengeId)
    .filter((id) => LEVEL_LESSONS.some((lesson) => lesson.id === id));
  // 19 of these 27 open a look. The other 8 must open nothing.
  expect(challenges).toHaveLength(27);

  const locks = [...lockedRewards()].map(([key, { lesson, week }]) => [lesson.id, [key, week]]);
  expect(Object.fromEntries(locks)).toEqual(LOCKS);

  for (const id of challenges) {
    const before = new Set(lockedRewards().keys());
    saveBestStars(id, 1);
    // Comparing the keys before and after each solved lesson shows that it opens its own look and
    // no other.
    const opened = [...before].filter((key) => !lockedRewards().has(key));
    expect(opened, id).toEqual(id in LOCKS ? [LOCKS[id as keyof typeof LOCKS][0]] : []);
  }
  expect(lockedRewards().size).toBe(0);
});
