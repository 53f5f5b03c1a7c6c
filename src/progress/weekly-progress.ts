import { asTextList, isRecord, readJson } from '../kit/storage.ts';

const WEEKLY_PROGRESS_KEY = 'bitvale:weekly:v1';

/** What is done of one week of a league. */
export interface WeekProgress {
  /** The ids of the exercises solved. */
  doneExercises: string[];
  challengeDone: boolean;
  quizDone: boolean;
}

/** By league id, then by week number. A week without an entry has not begun. */
export type WeeklyProgress = Record<string, Record<string, WeekProgress>>;

const parseWeek = (stored: Record<string, unknown>): WeekProgress => ({
  doneExercises: asTextList(stored.doneExercises),
  challengeDone: stored.challengeDone === true,
  quizDone: stored.quizDone === true,
});

const recordsOf = (value: unknown): [string, Record<string, unknown>][] =>
  Object.entries(isRecord(value) ? value : {}).filter(
    (entry): entry is [string, Record<string, unknown>] => isRecord(entry[1]),
  );

export const loadWeeklyProgress = (): WeeklyProgress =>
  readJson(WEEKLY_PROGRESS_KEY, (stored) =>
    Object.fromEntries(
      recordsOf(stored).map(([league, weeks]) => [
        league,
        Object.fromEntries(recordsOf(weeks).map(([week, done]) => [week, parseWeek(done)])),
      ]),
    ),
  );

export const leagueProgress = (league: string): WeeklyProgress[string] =>
  loadWeeklyProgress()[league] ?? {};
