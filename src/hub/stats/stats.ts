import type { LessonMode } from '../../content/lesson.ts';
import { lessonsForMode } from '../../content/lessons/level-lessons.ts';
import { ALL_SPECIAL_LEVELS } from '../../content/special/packs.ts';
import { loadStars } from '../../progress/star-store.ts';

export interface Share {
  readonly done: number;
  readonly all: number;
}

const solvedOf = (ids: readonly string[]): Share => {
  const stars = loadStars();
  return { done: ids.filter((id) => stars.has(id)).length, all: ids.length };
};

/** How many lessons of a level the child has solved. */
export const levelShare = (mode: LessonMode): Share =>
  solvedOf(lessonsForMode(mode).map(({ id }) => id));

export const specialShare = (): Share => solvedOf(ALL_SPECIAL_LEVELS.map(({ id }) => id));

const MOST_TIMES = 5;

/** The fastest speed runs, the best first. */
export const fastestRuns = (times: Readonly<Record<string, number>>): [id: string, ms: number][] =>
  Object.entries(times)
    .sort(([, a], [, b]) => a - b)
    .slice(0, MOST_TIMES);
