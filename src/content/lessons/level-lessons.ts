import type { Lesson } from '../lesson.ts';
import { LESSON_CHAPTERS, type LessonChapter } from './chapters.ts';
import { FIRST_STEPS_LESSONS } from './first-steps.ts';
import { withMargin } from './map-margin.ts';
import { PRIMARY_LESSONS } from './primary.ts';
import { SECONDARY_LESSONS } from './secondary.ts';

/** The lessons of the three levels, on the worlds they are played on. */
export const LEVEL_LESSONS: readonly Lesson[] = [
  ...FIRST_STEPS_LESSONS,
  ...PRIMARY_LESSONS,
  ...SECONDARY_LESSONS,
].map(withMargin);

/** In the order of play; none for an unknown mode. */
export const lessonsForMode = (mode: string): Lesson[] =>
  LEVEL_LESSONS.filter((lesson) => lesson.mode === mode).sort((a, b) => a.order - b.order);

/** The same four for each level. */
export const chaptersForMode = (mode: string): readonly LessonChapter[] =>
  LEVEL_LESSONS.some((lesson) => lesson.mode === mode) ? LESSON_CHAPTERS : [];
