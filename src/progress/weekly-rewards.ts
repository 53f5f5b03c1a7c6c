import { LEAGUE_IDS } from '../content/leagues/league-id.ts';
import { rewardKey, WEEKLY_REWARDS } from '../content/leagues/rewards.ts';
import { loadWeeklyProgress } from './weekly-progress.ts';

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
