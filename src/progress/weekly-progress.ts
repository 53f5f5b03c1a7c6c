import { LEAGUE_IDS } from '../content/leagues/league-id.ts';
import { WEEK_LESSONS } from '../content/leagues/week-lessons.ts';
import { asTextList, isRecord, readJson, writeJson } from '../kit/storage.ts';
import { loadStars } from './star-store.ts';

export const WEEKLY_PROGRESS_KEY = 'bitvale:weekly:v1';

/** What the child has done in one week of a league. */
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

/** Empty for a league without an entry, whatever its name. */
export function leagueProgress(league: string): WeeklyProgress[string] {
  const progress = loadWeeklyProgress();
  return Object.hasOwn(progress, league) ? progress[league] : {};
}

const NOT_BEGUN: Readonly<WeekProgress> = {
  doneExercises: [],
  challengeDone: false,
  quizDone: false,
};

/**
 * Marks every lesson with stars as done in the week that lists it. No screen plays the weeks
 * themselves: children solve the lessons of the levels, and the leagues count the shared ones.
 */
export function markSolvedLessons(): void {
  const stars = loadStars();
  const progress = loadWeeklyProgress();
  for (const league of LEAGUE_IDS) {
    for (const { week, exerciseIds, challengeId } of WEEK_LESSONS[league]) {
      const solved = exerciseIds.filter((id) => stars.has(id));
      const isWon = stars.has(challengeId);
      if (solved.length === 0 && !isWon) continue;
      const { doneExercises, challengeDone, quizDone } = progress[league]?.[week] ?? NOT_BEGUN;
      progress[league] = {
        ...progress[league],
        [week]: {
          doneExercises: [...new Set([...doneExercises, ...solved])],
          challengeDone: challengeDone || isWon,
          quizDone,
        },
      };
    }
  }
  writeJson(WEEKLY_PROGRESS_KEY, progress);
}
