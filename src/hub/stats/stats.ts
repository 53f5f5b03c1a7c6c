import type { LessonMode } from '../../content/lesson.ts';
import { lessonsForMode } from '../../content/lessons/level-lessons.ts';
import { ALL_SPECIAL_LEVELS } from '../../content/special/packs.ts';
import type { BilingualText } from '../../kit/text.ts';
import { loadStars } from '../../progress/star-store.ts';

/** What a finished level is called on its certificate. */
export const LEAGUE_CERTIFICATE_NAMES = {
  firstStep: { fa: 'لیگ تازه‌وارد', en: 'Newcomer league' },
  primary: { fa: 'لیگ دبستان', en: 'Primary league' },
  secondary: { fa: 'لیگ پیشرفته', en: 'Advanced league' },
} as const satisfies Record<LessonMode, BilingualText>;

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

export const isFinished = ({ done, all }: Share): boolean => all > 0 && done >= all;

const MOST_TIMES = 5;

/** The fastest speed runs, the best first. */
export const fastestRuns = (times: Readonly<Record<string, number>>): [id: string, ms: number][] =>
  Object.entries(times)
    .sort(([, a], [, b]) => a - b)
    .slice(0, MOST_TIMES);
