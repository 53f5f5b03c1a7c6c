/*
 * Checks how weekly progress is read from damaged data and merged with the stars of solved
 * lessons. Both tests write to one fake storage, which also receives the stars from saveBestStars.
 */
import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { saveBestStars } from './star-store.ts';
import {
  leagueProgress,
  loadWeeklyProgress,
  markSolvedLessons,
  WEEKLY_PROGRESS_KEY,
} from './weekly-progress.ts';

const device = fakeStorage();
const store = (progress: unknown) =>
  device.stored.set(WEEKLY_PROGRESS_KEY, JSON.stringify(progress));

test('a damaged store is read as far as it is sound', () => {
  for (const damaged of [null, 7, [{}], 'x']) {
    store(damaged);
    expect(loadWeeklyProgress()).toEqual({});
  }
  // Week 1 is an empty record and gets its defaults, while the null week is dropped.
  store({ constructor: { 1: { challengeDone: true } }, league1: { 1: {}, 2: null }, league2: 3 });
  expect(leagueProgress('league1')).toEqual({
    1: { doneExercises: [], challengeDone: false, quizDone: false },
  });
  // With nothing stored, this name would still reach an inherited property without the own-key
  // check.
  store({});
  expect(leagueProgress('constructor')).toEqual({});
});

test('lessons with stars are marked in their week, and nothing already done is lost', () => {
  // This exercise and quiz have no stars behind them, so they survive only if marking merges with
  // the stored week.
  store({ league1: { 5: { doneExercises: ['w1-05a'], quizDone: true } } });
  for (const id of ['fs-10', 'fs-03', 'pr-m1', 'pr-m2', 'sp-01']) saveBestStars(id, 1);
  markSolvedLessons();
  // The second run must not list a lesson twice.
  markSolvedLessons();
  expect(loadWeeklyProgress()).toEqual({
    league1: {
      3: { doneExercises: ['fs-03'], challengeDone: false, quizDone: false },
      5: { doneExercises: ['w1-05a'], challengeDone: true, quizDone: true },
    },
    league2: { 1: { doneExercises: ['pr-m1', 'pr-m2'], challengeDone: false, quizDone: false } },
  });
});
