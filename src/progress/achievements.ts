/**
 * Everything a child can achieve, one entry each. The badges and the uploads both walk this list.
 * What neither of them needs (the star wallet, the play time, the daily wins) has no entry.
 */
import { loadBadgeIds } from './badge-store.ts';
import { type BadgeStats, COMEBACK_FAILS } from './badges.ts';
import { forestBadgeStats } from './forest-progress.ts';
import {
  getLastLesson,
  type LastLesson,
  type LessonAttempts,
  loadAttempts,
} from './lesson-attempts.ts';
import { loadPlayStreak } from './play-day-store.ts';
import { loadBestTimes, loadNoHintWins } from './play-records.ts';
import { loadStars } from './star-store.ts';
import { completedScenes } from './story-progress.ts';
import {
  type LeagueProgress,
  type StudentWeek,
  startedWeeks,
  summarizeLeagues,
  totalOf,
} from './weekly-progress.ts';
import { loadCollected } from './won-chess-pieces.ts';

interface StoryCounts {
  /** Over all stories together. */
  scenesDone: number;
  /** In the 3D adventure. */
  piecesCollected: number;
}

/** What an upload says about the child: everything, every time. */
export interface ProgressParts {
  leagues: Record<string, LeagueProgress>;
  story: StoryCounts;
  lessonsOpened: number;
  /** By league id, then by week number; only weeks with something done. */
  weekly: Record<string, Record<string, StudentWeek>>;
  attempts: LessonAttempts;
  last: LastLesson | null;
  badges: string[];
  /** By level id, in milliseconds. */
  speedBests: Record<string, number>;
  noHintWins: string[];
}

/** Each entry has both fields, even if one is just `{}`, so that neither can be forgotten. */
interface Achievement {
  /** What it counts for the badges. */
  stats: Partial<BadgeStats>;
  /** What it adds to an upload. */
  parts: Partial<ProgressParts>;
}

const ACHIEVEMENTS = {
  leagues: () => {
    const leagues = summarizeLeagues();
    return {
      stats: {
        challenges: totalOf(leagues, 'challengesDone'),
        quizzes: totalOf(leagues, 'quizzesDone'),
        weeks: totalOf(leagues, 'weeksDone'),
        leagueWeeks: Object.fromEntries(
          Object.entries(leagues).map(([league, { weeksDone }]) => [league, weeksDone]),
        ),
      },
      parts: { leagues },
    };
  },

  stories: () => {
    const story: StoryCounts = {
      scenesDone: completedScenes().size,
      piecesCollected: loadCollected().length,
    };
    return { stats: { scenes: story.scenesDone, pieces: story.piecesCollected }, parts: { story } };
  },

  lessons: () => {
    const leagues = summarizeLeagues();
    const inLeagues = totalOf(leagues, 'lessonsDone');
    const attempts = loadAttempts();
    const solved = Object.values(attempts).filter(({ s }) => s > 0);
    return {
      stats: {
        lessons: Math.max(inLeagues, solved.length),
        comebacks: solved.filter(({ f }) => f >= COMEBACK_FAILS).length,
      },
      parts: {
        lessonsOpened: inLeagues + totalOf(leagues, 'challengesDone'),
        weekly: startedWeeks(),
        attempts,
        last: getLastLesson(),
      },
    };
  },

  badges: () => ({ stats: {}, parts: { badges: loadBadgeIds() } }),

  stars: () => ({
    stats: { threeStars: [...loadStars().values()].filter((stars) => stars === 3).length },
    parts: {},
  }),

  playDays: () => ({ stats: { streak: loadPlayStreak() }, parts: {} }),

  speedRuns: () => {
    const speedBests = loadBestTimes();
    return { stats: { speedRuns: Object.keys(speedBests).length }, parts: { speedBests } };
  },

  noHintWins: () => {
    const noHintWins = loadNoHintWins();
    return { stats: { noHintWins: noHintWins.length }, parts: { noHintWins } };
  },

  forest: () => ({ stats: forestBadgeStats(), parts: {} }),
} satisfies Record<string, () => Achievement>;

/** Everything that the child has achieved on this device. */
export function readAchievements(): { stats: BadgeStats; parts: ProgressParts } {
  const all = Object.values(ACHIEVEMENTS).map((read) => read());
  return {
    stats: together(all.map(({ stats }) => stats)),
    parts: together(all.map(({ parts }) => parts)),
  };
}

/** A record with the fields of every record in a union. */
type Together<Union> = (Union extends unknown ? (record: Union) => void : never) extends (
  record: infer All,
) => void
  ? All
  : never;

/** Merges records. The result's type is exact: a counter without an entry above doesn't compile. */
const together = <Part extends object>(parts: Part[]) =>
  Object.assign({}, ...parts) as Together<Part>;
