import { LEAGUE_IDS, type LeagueId } from '../content/leagues/league-id.ts';
import type { WeekLessons } from '../content/leagues/league-week.ts';
import { WEEK_LESSONS } from '../content/leagues/week-lessons.ts';
import { asTextList, readJson, recordsOf, writeJson } from '../kit/storage.ts';
import { loadStars } from './star-store.ts';

export const WEEKLY_PROGRESS_KEY = 'bitvale:weekly:v1';

/** What the child has done in one week of a league. */
interface WeekProgress {
  /** The ids of the exercises solved. */
  doneExercises: string[];
  challengeDone: boolean;
  quizDone: boolean;
}

/** By league id, then by week number. A week without an entry has not begun. */
type WeeklyProgress = Record<string, Record<string, WeekProgress>>;

const parseWeek = (stored: Record<string, unknown>): WeekProgress => ({
  doneExercises: asTextList(stored.doneExercises),
  challengeDone: stored.challengeDone === true,
  quizDone: stored.quizDone === true,
});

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

/** How a child gets on in one league. */
export interface LeagueProgress {
  weeksDone: number;
  /** The first week that is not complete, or the last one if all are. */
  currentWeek: number;
  lessonsDone: number;
  challengesDone: number;
  quizzesDone: number;
}

/** Null while nothing is done. */
export function summarizeWeeks(
  weeks: readonly WeekLessons[],
  progress: WeeklyProgress[string],
): LeagueProgress | null {
  const summary = {
    weeksDone: 0,
    currentWeek: 0,
    lessonsDone: 0,
    challengesDone: 0,
    quizzesDone: 0,
  };
  for (const { week, exerciseIds } of weeks) {
    const { doneExercises = [], challengeDone = false, quizDone = false } = progress[week] ?? {};
    const lessonsDone = exerciseIds.filter((id) => doneExercises.includes(id)).length;
    summary.lessonsDone += lessonsDone;
    if (challengeDone) summary.challengesDone += 1;
    if (quizDone) summary.quizzesDone += 1;
    if (lessonsDone === exerciseIds.length && challengeDone && quizDone) summary.weeksDone += 1;
    else summary.currentWeek ||= week;
  }
  const { lessonsDone, challengesDone, quizzesDone, weeksDone } = summary;
  if (lessonsDone + challengesDone + quizzesDone + weeksDone === 0) return null;
  return { ...summary, currentWeek: summary.currentWeek || weeks.at(-1)!.week };
}

export const leagueProgressSummary = (league: LeagueId): LeagueProgress | null =>
  summarizeWeeks(WEEK_LESSONS[league], leagueProgress(league));

/** By league id; only leagues with something done. */
export const summarizeLeagues = (): Record<string, LeagueProgress> =>
  Object.fromEntries(
    LEAGUE_IDS.flatMap((league) => {
      const summary = leagueProgressSummary(league);
      return summary ? [[league, summary]] : [];
    }),
  );

/** One count over all leagues. */
export const totalOf = (
  leagues: Record<string, LeagueProgress>,
  count: keyof LeagueProgress,
): number => Object.values(leagues).reduce((total, league) => total + league[count], 0);

/** A week of a league as it is uploaded: exercises done, challenge done, quiz done. */
export interface StudentWeek {
  e: string[];
  c: boolean;
  q: boolean;
}

const hasStarted = (week: WeekProgress): boolean =>
  week.doneExercises.length > 0 || week.challengeDone || week.quizDone;

/** The weeks with something done; by league id, then by number. */
export function startedWeeks(): Record<string, Record<string, StudentWeek>> {
  const progress = loadWeeklyProgress();
  return Object.fromEntries(
    LEAGUE_IDS.flatMap((league) => {
      const weeks = Object.entries(progress[league] ?? {})
        .filter(([, week]) => hasStarted(week))
        .map(([number, { doneExercises: e, challengeDone: c, quizDone: q }]) => [
          number,
          { e, c, q },
        ]);
      return weeks.length > 0 ? [[league, Object.fromEntries(weeks)]] : [];
    }),
  );
}
