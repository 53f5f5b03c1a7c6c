import type { ForestResult } from '../../progress/forest-progress.ts';
import type { ForestState } from '../state.ts';

/** What has to be left after a boss; other levels give this star for all their gems. */
const HEARTS_FOR_STAR = 2;

/** What a won attempt is worth. One star is for the flag, one for making no wrong answer. */
export function resultOf({ level, player, gems, wrong, time }: ForestState): ForestResult {
  const isRich = level.boss ? player.hearts >= HEARTS_FOR_STAR : gems >= level.gems;
  return {
    stars: 1 + Number(isRich) + Number(wrong === 0),
    time: Math.round(time),
    hearts: player.hearts,
  };
}
