import { LEAGUE_IDS } from '../content/leagues/league-id.ts';
import { rewardKey, WEEKLY_REWARDS } from '../content/leagues/rewards.ts';
import { WEEK_LESSONS } from '../content/leagues/week-lessons.ts';
import type { Lesson } from '../content/lesson.ts';
import { LEVEL_LESSONS } from '../content/lessons/level-lessons.ts';
import { loadWeeklyProgress, markSolvedLessons } from './weekly-progress.ts';

/** What opens a look. */
export interface RewardLock {
  readonly lesson: Lesson;
  /** The week whose challenge the lesson is. */
  readonly week: number;
}

/**
 * By reward key, the looks that a child can earn: those whose challenge is a lesson of the levels.
 * The first such lesson counts, in the order of the leagues.
 */
const REWARD_LOCKS = new Map<string, RewardLock>();
for (const league of LEAGUE_IDS) {
  for (const { week, challengeId } of WEEK_LESSONS[league]) {
    const lesson = LEVEL_LESSONS.find(({ id }) => id === challengeId);
    const key = rewardKey(WEEKLY_REWARDS[league][week - 1]);
    if (lesson && !REWARD_LOCKS.has(key)) REWARD_LOCKS.set(key, { lesson, week });
  }
}

/** The reward keys of the looks whose challenge is done, in whichever league. */
export function earnedWeeklyRewards(): Set<string> {
  const progress = loadWeeklyProgress();
  return new Set(
    LEAGUE_IDS.flatMap((league) =>
      Object.entries(progress[league] ?? {})
        .filter(([, { challengeDone }]) => challengeDone)
        .flatMap(([week]) =>
          WEEKLY_REWARDS[league].filter((reward) => reward.week === Number(week)),
        )
        .map(rewardKey),
    ),
  );
}

/** By reward key, the looks that are still to be earned; every other look is free. */
export function lockedRewards(): Map<string, RewardLock> {
  markSolvedLessons();
  const earned = earnedWeeklyRewards();
  return new Map([...REWARD_LOCKS].filter(([key]) => !earned.has(key)));
}
