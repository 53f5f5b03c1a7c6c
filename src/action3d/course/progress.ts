import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import { COURSE_LEVELS } from './levels/levels.ts';
import { courseStarsForCoins } from './rules/stars.ts';

/** The best run of a level. */
export interface CourseResult {
  readonly stars: number;
  readonly coins: number;
  /** In whole seconds. */
  readonly time: number;
}

/** By the id of the level; one that was never finished has no entry. */
export type CourseProgress = Readonly<Partial<Record<string, CourseResult>>>;

const COURSE_PROGRESS_KEY = 'vimby3d:progress';

const isCount = (value: unknown): value is number =>
  typeof value === 'number' && Number.isSafeInteger(value) && value >= 0;

function soundResult(stored: unknown): CourseResult | undefined {
  if (!isRecord(stored) || !isCount(stored.coins) || !isCount(stored.time)) return;
  const { coins, time } = stored;
  return { stars: courseStarsForCoins(coins), coins, time };
}

export const loadCourseProgress = (): CourseProgress =>
  readJson(COURSE_PROGRESS_KEY, (stored) =>
    Object.fromEntries(
      COURSE_LEVELS.flatMap(({ id }) => {
        const result = isRecord(stored) && Object.hasOwn(stored, id) && soundResult(stored[id]);
        return result ? [[id, result]] : [];
      }),
    ),
  );

/** The better of two runs is the one with more coins; a faster one alone is no better. */
const best = (old: CourseResult | undefined, next: CourseResult): CourseResult =>
  old && old.coins >= next.coins ? old : next;

/**
 * Adds a run to what the screen knows and to what is stored, which another window may have changed.
 * What can't be stored still counts until the page is left.
 */
export function saveCourseResult(
  known: CourseProgress,
  level: string,
  run: { coins: number; time: number },
): CourseProgress {
  const { coins } = run;
  const result = { stars: courseStarsForCoins(coins), coins, time: Math.round(run.time) };
  const progress = { ...known };
  for (const [id, stored] of Object.entries(loadCourseProgress())) {
    progress[id] = best(progress[id], stored!);
  }
  progress[level] = best(progress[level], result);
  writeJson(COURSE_PROGRESS_KEY, progress);
  return progress;
}

/** Finishing a level once opens the next. */
export const isCourseLevelOpen = (index: number, progress: CourseProgress): boolean =>
  index === 0 || progress[COURSE_LEVELS[index - 1]!.id] !== undefined;
