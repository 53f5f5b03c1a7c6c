import { useEffect, useState } from 'react';
import type { PuzzleGame } from './puzzle-flow.ts';
import { usePuzzle } from './use-puzzle.ts';

/** How long a new level shows its goal, and arrows over what to take and where to bring it. */
const GOAL_MS = 10_000;
const ARROWS_MS = 6000;
/** After this long the help button calls a child who hasn't found it yet. */
const IDLE_HELP_MS = 120_000;
/** The failed runs after which the help opens by itself, and later the demo is offered. */
const FAILED_FOR_HELP = 2;
const FAILED_FOR_DEMO = 3;

/** Whether a screen is still younger than this. */
function useIsYoung(ms: number): boolean {
  const [isYoung, setYoung] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setYoung(false), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isYoung;
}

export type PuzzleHelp = ReturnType<typeof usePuzzleHelp>;

/** How much help shows: the more trouble the child has, the more it calls. */
export function usePuzzleHelp(game: PuzzleGame) {
  const failedRuns = usePuzzle(game, (state) => state.failedRuns);
  const isRunning = usePuzzle(game, (state) => state.isRunning);
  const isWon = usePuzzle(game, (state) => state.isWon);
  const [isOpen, setOpen] = useState(false);
  const [hasRun, setHasRun] = useState(false);
  if (isRunning && !hasRun) setHasRun(true);
  const isNew = useIsYoung(ARROWS_MS) && !hasRun;
  const showsGoal = useIsYoung(GOAL_MS) && !isWon;

  useEffect(() => {
    if (failedRuns === FAILED_FOR_HELP) setOpen(true);
  }, [failedRuns]);

  /** How often the child has started over; undefined once it has found the help. */
  const [start, setStart] = useState<number | undefined>(0);
  const [isCalling, setCalling] = useState(false);
  useEffect(() => {
    if (start === undefined) return;
    const timer = setTimeout(() => setCalling(true), IDLE_HELP_MS);
    return () => clearTimeout(timer);
  }, [start]);

  return {
    isOpen: isOpen && !isWon,
    showsGoal,
    isCalling,
    /** Arrows stand over what to take and where to bring it. */
    showsWay: !isRunning && !isWon && (isNew || isOpen),
    needsDemo: failedRuns >= FAILED_FOR_DEMO,
    toggle: () => {
      setOpen(!isOpen);
      setCalling(false);
      setStart(undefined);
    },
    /** Closes the help when the demo takes over. */
    leave: () => {
      setOpen(false);
      setCalling(false);
    },
    restart: () => {
      setCalling(false);
      setStart((start ?? 0) + 1);
    },
  };
}
