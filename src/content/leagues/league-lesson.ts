import type { Lesson, LessonMode } from '../lesson.ts';

/** A lesson as its chapter writes it; the league adds the rest. */
export interface LeagueLesson extends Omit<Lesson, 'order' | 'chapter' | 'mode'> {
  readonly concept: NonNullable<Lesson['concept']>;
  readonly hint: NonNullable<Lesson['hint']>;
}

/** All lessons of a league, numbered consecutively; each chapter covers six weeks. */
export const joinChapters = (
  mode: LessonMode,
  firstOrder: number,
  chapters: readonly (readonly LeagueLesson[])[],
): readonly Lesson[] =>
  chapters
    .flatMap((lessons, index) => lessons.map((lesson) => ({ ...lesson, chapter: index + 1, mode })))
    .map((lesson, index) => ({ ...lesson, order: firstOrder + index }));
