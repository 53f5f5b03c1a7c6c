/** How often each lesson was tried on this device, and which was open last. */
import { isRecord, readJson, writeJson } from '../kit/storage.ts';

const ATTEMPTS_KEY = 'bitvale:attempts:v1';
const LAST_LESSON_KEY = 'bitvale:last-lesson:v1';

const MOST_LESSONS = 400;
const MOST_RUNS = 999;
const MOST_STARS = 3;

/** The runs of one lesson, under the short names in which they are uploaded. */
export interface LessonRuns {
  /** Failed runs. */
  f: number;
  /** Successful runs. */
  s: number;
  /** The best stars, once there was a success with stars. */
  st?: number;
}

/** By lesson id, in the order of the first runs. */
export type LessonAttempts = Record<string, LessonRuns>;

const countOf = (value: unknown): number => Number(value) || 0;

function parseAttempts(stored: unknown): LessonAttempts {
  if (!isRecord(stored)) return {};
  const lessons = Object.entries(stored).flatMap(([id, runs]): [string, LessonRuns][] => {
    if (!isRecord(runs)) return [];
    const { f, s, st } = runs;
    return [[id, { f: countOf(f), s: countOf(s), ...(typeof st === 'number' && { st }) }]];
  });
  return Object.fromEntries(lessons);
}

export const loadAttempts = (): LessonAttempts => readJson(ATTEMPTS_KEY, parseAttempts);

/** Keeps the newest lessons, by their first run. */
export const saveAttempts = (attempts: LessonAttempts): boolean =>
  writeJson(ATTEMPTS_KEY, Object.fromEntries(Object.entries(attempts).slice(-MOST_LESSONS)));

/** Counts one run of a lesson. */
export function recordAttempt(lessonId: string, isSuccess: boolean, stars?: number): void {
  const attempts = loadAttempts();
  const runs = attempts[lessonId] ?? { f: 0, s: 0 };
  const counted = isSuccess ? 's' : 'f';
  runs[counted] = Math.min(MOST_RUNS, runs[counted] + 1);
  if (stars !== undefined) runs.st = Math.max(runs.st ?? 0, Math.min(MOST_STARS, stars));
  saveAttempts({ ...attempts, [lessonId]: runs });
}

export interface LastLesson {
  id: string;
  /** When it was opened, in milliseconds. */
  at: number;
}

export const setLastLesson = (id: string): boolean =>
  writeJson(LAST_LESSON_KEY, { id, at: Date.now() });

export const getLastLesson = (): LastLesson | null =>
  readJson(LAST_LESSON_KEY, (stored) =>
    isRecord(stored) && typeof stored.id === 'string'
      ? { id: stored.id, at: countOf(stored.at) }
      : null,
  );
