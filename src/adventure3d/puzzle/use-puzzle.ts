import { useSyncExternalStore } from 'react';
import type { PuzzleGame, PuzzleState } from './puzzle-game.ts';

/** One value of a puzzle's state, kept live; only its changes draw the calling component again. */
export function usePuzzle<Value>(game: PuzzleGame, read: (state: PuzzleState) => Value): Value {
  return useSyncExternalStore(game.subscribe, () => read(game.state));
}
