import { LEAGUE_IDS } from '../content/leagues/league-id.ts';
import { awardBadges } from '../progress/badge-store.ts';
import type { BadgeStats } from '../progress/badges.ts';
import { forestBadgeStats } from '../progress/forest-progress.ts';
import { getLastLesson, loadAttempts } from '../progress/lesson-attempts.ts';
import { recordPlayDay } from '../progress/play-days.ts';
import { loadBestTimes, loadNoHintWins } from '../progress/play-records.ts';
import {
  type LeagueProgress,
  leagueProgressSummary,
  storyCounts,
} from '../progress/progress-summary.ts';
import { loadStars } from '../progress/star-store.ts';
import {
  loadWeeklyProgress,
  markSolvedLessons,
  type WeekProgress,
} from '../progress/weekly-progress.ts';
import { type ProgressSnapshot, progressSnapshot, sendProgress } from './progress-upload.ts';

/** So many failed runs before the success make it a comeback. */
const COMEBACK_FAILS = 5;

/**
 * Follows every win: counts what the child has done, awards and announces new badges, and starts
 * the upload. It doesn't wait for the upload, and never fails.
 */
export function syncProgress(): void {
  try {
    markSolvedLessons();
    const leagues = summarizeLeagues();
    const story = storyCounts();
    const attempts = loadAttempts();
    const speedBests = loadBestTimes();
    const noHintWins = loadNoHintWins();
    const sum = (count: keyof LeagueProgress) =>
      Object.values(leagues).reduce((total, league) => total + league[count], 0);
    const runs = Object.values(attempts);

    const badges = awardBadges({
      lessons: Math.max(sum('lessonsDone'), runs.filter(({ s }) => s > 0).length),
      challenges: sum('challengesDone'),
      quizzes: sum('quizzesDone'),
      weeks: sum('weeksDone'),
      leagueWeeks: Object.fromEntries(
        Object.entries(leagues).map(([league, { weeksDone }]) => [league, weeksDone]),
      ),
      threeStars: [...loadStars().values()].filter((stars) => stars === 3).length,
      comebacks: runs.filter(({ f, s }) => s > 0 && f >= COMEBACK_FAILS).length,
      scenes: story.scenesDone,
      pieces: story.piecesCollected,
      streak: recordPlayDay(),
      noHintWins: noHintWins.length,
      speedRuns: Object.keys(speedBests).length,
      ...forestBadgeStats(),
    } satisfies BadgeStats);

    const snapshot = progressSnapshot({
      leagues,
      story,
      lessonsOpened: sum('lessonsDone') + sum('challengesDone'),
      weekly: startedWeeks(),
      attempts,
      last: getLastLesson(),
      badges,
      speedBests,
      noHintWins,
    });
    if (snapshot) void sendProgress(snapshot);
  } catch (error) {
    console.error('The progress was not synced:', error);
  }
}

const summarizeLeagues = (): Record<string, LeagueProgress> =>
  Object.fromEntries(
    LEAGUE_IDS.flatMap((league) => {
      const summary = leagueProgressSummary(league);
      return summary ? [[league, summary]] : [];
    }),
  );

const hasStarted = (week: WeekProgress): boolean =>
  week.doneExercises.length > 0 || week.challengeDone || week.quizDone;

/** The weeks with something done. */
function startedWeeks(): ProgressSnapshot['weekly'] {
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
