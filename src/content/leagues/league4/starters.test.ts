/*
 * Runs each league 4 starter program in Persian and in English through `attempt`, the way a
 * learner would meet it. Both versions must end alike, and the program must still leave work to
 * do: it either runs into trouble or solves the lesson at such length that it earns a single star.
 */
import { expect, test } from 'vitest';
import { referenceProgramSize, starRating } from '../../../engine/stars.ts';
import { attempt } from '../../trial-run.ts';
import { LEAGUE4_LESSONS } from './lessons.ts';

/**
 * Lessons without starter code drop out here, which is what makes the `!` on `starterCode` sound
 * below.
 */
const STARTED = LEAGUE4_LESSONS.filter(({ starterCode }) => starterCode);

test.each(STARTED)('$id opens with a program that has something to mend', async (lesson) => {
  const { fa, en } = lesson.starterCode!;
  const [persian, english] = [await attempt(lesson, fa), await attempt(lesson, en)];
  expect(persian.troubles).toEqual(english.troubles);
  expect(persian.world.snapshot()).toEqual(english.world.snapshot());
  expect(fa.split('\n')).toHaveLength(en.split('\n').length);
  // One that already solves its lesson is far too long.
  const stars = starRating(english.size, referenceProgramSize(lesson.hint));
  // One star is accepted only as the alternative to trouble: a starter that runs cleanly and rates
  // two stars would leave nothing to mend, and fails.
  expect(english.troubles.length > 0 || stars === 1).toBe(true);
});
