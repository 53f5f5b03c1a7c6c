/**
 * Every lesson that plans and classes name. The texts of the leagues weigh far more than all else, so
 * only the grown-ups' screens load this file.
 */
import type { Lang } from '../kit/text.ts';
import { LEAGUE_LESSONS } from './leagues/programme.ts';
import type { Lesson } from './lesson.ts';
import { LEVEL_LESSONS } from './lessons/level-lessons.ts';

/** By id. */
export const LESSON_INDEX: ReadonlyMap<string, Lesson> = new Map(
  [...LEVEL_LESSONS, ...LEAGUE_LESSONS].map((lesson) => [lesson.id, lesson]),
);

export const findLesson = (id: string): Lesson | undefined => LESSON_INDEX.get(id);

/** The id itself where there is no such lesson. */
export const lessonTitle = (id: string, lang: Lang): string => findLesson(id)?.title[lang] ?? id;
