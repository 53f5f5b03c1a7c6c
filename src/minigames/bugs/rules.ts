/** The course of a bug hunt: watch, find the wrong line, mend it, see whether it works. */
import type { Stars } from '../../engine/stars.ts';

export type BugPhase =
  | { readonly kind: 'watch' | 'hunt' | 'fix' | 'verify' }
  | { readonly kind: 'wrongFix'; readonly choice: number }
  | { readonly kind: 'won'; readonly stars: Stars };

export interface BugHunt {
  readonly phase: BugPhase;
  /** Lines that were tapped in vain, each once. */
  readonly crossedLines: readonly number[];
  /** The choice picked last. */
  readonly chosenFix?: number;
  /** Wrong taps and wrong choices. */
  readonly wrongGuesses: number;
}

export const NEW_HUNT: BugHunt = { phase: { kind: 'watch' }, crossedLines: [], wrongGuesses: 0 };

export const starsAtStake = ({ wrongGuesses }: BugHunt): Stars =>
  Math.max(1, 3 - wrongGuesses) as Stars;

export const watchAgain = (hunt: BugHunt): BugHunt => ({ ...hunt, phase: { kind: 'watch' } });

/** Tapping a crossed-out line again counts as another wrong guess. */
export function tapLine(hunt: BugHunt, line: number, bugLine: number): BugHunt {
  if (hunt.phase.kind !== 'hunt') return hunt;
  if (line === bugLine) return { ...hunt, phase: { kind: 'fix' } };
  const { crossedLines, wrongGuesses } = hunt;
  return {
    ...hunt,
    crossedLines: crossedLines.includes(line) ? crossedLines : [...crossedLines, line],
    wrongGuesses: wrongGuesses + 1,
  };
}

export const canFix = ({ phase }: BugHunt): boolean =>
  phase.kind === 'fix' || phase.kind === 'wrongFix';

export const tryFix = (hunt: BugHunt, choice: number): BugHunt =>
  canFix(hunt) ? { ...hunt, chosenFix: choice, phase: { kind: 'verify' } } : hunt;

/** The run has ended; after the first one the hunt begins, whatever came of it. */
export function endRun(hunt: BugHunt, isSolved: boolean): BugHunt {
  if (hunt.phase.kind === 'watch') return { ...hunt, phase: { kind: 'hunt' } };
  if (hunt.phase.kind !== 'verify') return hunt;
  if (isSolved) return { ...hunt, phase: { kind: 'won', stars: starsAtStake(hunt) } };
  return {
    ...hunt,
    wrongGuesses: hunt.wrongGuesses + 1,
    phase: { kind: 'wrongFix', choice: hunt.chosenFix ?? 0 },
  };
}
