import { useEffect, useEffectEvent, useState } from 'react';
import {
  fetchLeaderboard,
  type LeaderboardOptions,
  type LeaderboardResult,
} from '../../account/leaderboard-calls.ts';

export type Board = 'loading' | 'error' | LeaderboardResult;

/**
 * The board of some league or class. Another choice shows "loading" until its answer is there; a
 * board that is only read again stays in sight meanwhile, as when the network is back. `version`
 * changes when it should be read again.
 */
export function useBoard({ league, classId }: LeaderboardOptions, version?: unknown): Board {
  const choice = `${league} ${classId}`;
  const [shown, show] = useState<{ choice: string; board: Board }>({ choice, board: 'loading' });

  const take = useEffectEvent((result: LeaderboardResult | null) => {
    const isThere = shown.choice === choice && typeof shown.board === 'object';
    if (result) show({ choice, board: result });
    else if (!isThere) show({ choice, board: 'error' });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new version reads the board again
  useEffect(() => {
    let isCurrent = true;
    const read = async () => {
      const result = await fetchLeaderboard({ league, classId });
      if (isCurrent) take(result);
    };
    void read();
    window.addEventListener('online', read);
    return () => {
      isCurrent = false;
      window.removeEventListener('online', read);
    };
  }, [league, classId, version]);

  return shown.choice === choice ? shown.board : 'loading';
}
