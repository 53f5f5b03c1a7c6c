import { useSyncExternalStore } from 'react';
import type { PuzzleGame, PuzzleState } from './puzzle-flow.ts';
import { nextTutorialStep, type TutorialStep } from './tutorial.ts';

/** One value of a puzzle's state, kept live; the component only renders again when it changes. */
export function usePuzzle<Value>(game: PuzzleGame, read: (state: PuzzleState) => Value): Value {
  return useSyncExternalStore(game.watch, () => read(game.state));
}

/** What the child is told to press next; undefined when there is nothing to tell. */
export function useTutorialStep(game: PuzzleGame): TutorialStep | undefined {
  const state = usePuzzle(game, (now) => now);
  // While a program runs, no press does anything.
  const isLed = game.setup.isTutorial && !state.isWon && !state.isRunning;
  return isLed ? nextTutorialStep(game.slots, state) : undefined;
}
