import { LEAGUE_IDS, type LeagueId } from '../content/leagues/league-id.ts';
import type { WeekLessons } from '../content/leagues/league-week.ts';
import { WEEK_LESSONS } from '../content/leagues/week-lessons.ts';
import { loadCollected } from './chess-pieces.ts';
import { completedScenes } from './story-progress.ts';
import {
  leagueProgress,
  loadWeeklyProgress,
  type WeeklyProgress,
  type WeekProgress,
} from './weekly-progress.ts';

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

export interface StoryCounts {
  scenesDone: number;
  /** In the 3D adventure. */
  piecesCollected: number;
}

/** Over all story tracks together. */
export const storyCounts = (): StoryCounts => ({
  scenesDone: completedScenes().size,
  piecesCollected: loadCollected().length,
});
