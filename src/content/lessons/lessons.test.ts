import { expect, test } from 'vitest';
import { isGoalMet } from '../../engine/judge.ts';
import { referenceProgramSize } from '../../engine/stars.ts';
import { GridWorld } from '../../engine/world.ts';
import { lessonSkin } from '../../lesson/lesson-skin.ts';
import type { SkinId } from '../../lesson/world/skins.ts';
import { attempt } from '../attempt.ts';
import type { LessonMode } from '../lesson.ts';
import { findLesson, lessonsForMode } from './catalogue.ts';

/** The lessons in the order of play, with the size of the sample solution and the world shown. */
const LESSONS: Record<LessonMode, readonly [id: string, size: number, skin: SkinId][]> = {
  firstStep: [['fs-01', 3, 'city']],
  primary: [],
  secondary: [],
};

test.each(Object.entries(LESSONS))('%s: the lessons, their pars and their worlds', (mode, rows) => {
  const lessons = lessonsForMode(mode);
  expect(lessons.map(({ order }) => order)).toEqual(rows.map((_, index) => index + 1));
  expect(
    lessons.map((lesson) => [lesson.id, referenceProgramSize(lesson), lessonSkin(lesson)]),
  ).toEqual(rows);
});

test.each(Object.keys(LESSONS))(
  '%s: both sample solutions solve, doing nothing does not',
  async (mode) => {
    for (const lesson of lessonsForMode(mode)) {
      const { id, hint, world, goal } = lesson;
      const [fa, en] = [await attempt(lesson, hint!.fa), await attempt(lesson, hint!.en)];
      expect([fa.troubles, en.troubles], id).toEqual([[], []]);
      expect(fa.size, id).toBe(en.size);
      expect(isGoalMet(new GridWorld(world), goal), id).toBe(false);
    }
  },
);

test('a solution that misses the point of its lesson does not pass', async () => {
  const cases: [id: string, program: string, trouble: string][] = [
    ['fs-01', 'forward(2)', 'goal missed'],
  ];
  for (const [id, program, trouble] of cases) {
    const { troubles } = await attempt(findLesson(id)!, program);
    expect(troubles, id).toEqual([expect.stringContaining(trouble)]);
  }
});
