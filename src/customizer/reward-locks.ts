import { rewardKey, type WeeklyReward } from '../content/leagues/rewards.ts';
import { LEVEL_NAMES } from '../content/lesson.ts';
import type { Lang } from '../kit/text.ts';
import { lockedRewards, type RewardLock } from '../progress/locked-looks.ts';

/** What keeps a look locked; nothing when it is free to use. */
export type RewardLocks = (kind: WeeklyReward['kind'], id: string) => RewardLock | undefined;

/** The locks as of now: a challenge solved later unlocks its look at the next call. */
export function readRewardLocks(): RewardLocks {
  const locks = lockedRewards();
  return (kind, id) => locks.get(rewardKey({ kind, id }));
}

/** How a locked look is opened. */
export function rewardLockMessage({ week, lesson }: RewardLock, lang: Lang): string {
  const { title, order, mode } = lesson;
  const level = LEVEL_NAMES[mode];
  return {
    fa: `🔒 جایزه‌ی چالش هفته‌ی ${week} — با حل درس «${title.fa}» (${level.fa}، درس ${order}) باز می‌شه`,
    en: `🔒 Week ${week} challenge reward — solve “${title.en}” (${level.en}, lesson ${order}) to unlock`,
  }[lang];
}
