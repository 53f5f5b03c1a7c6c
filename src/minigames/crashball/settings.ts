import type { Side } from './sides.ts';
import type { CrashOptions } from './state.ts';

/** How well the computer keeps its goals. */
export const DIFFICULTIES = ['easy', 'normal', 'hard'] as const;
export type CrashDifficulty = (typeof DIFFICULTIES)[number];

export const CHALLENGES = ['trophy', 'gem', 'crystal'] as const;
export type CrashChallenge = (typeof CHALLENGES)[number];

export const isDifficulty = (value: unknown): value is CrashDifficulty =>
  DIFFICULTIES.some((difficulty) => difficulty === value);
export const isChallenge = (value: unknown): value is CrashChallenge =>
  CHALLENGES.some((challenge) => challenge === value);

const GEM_SCORE = 9;

/** A challenge makes it harder for the children, not for the computer. */
export function challengeOptions(
  challenge: CrashChallenge,
  children: readonly Side[],
): CrashOptions {
  if (challenge === 'crystal') return { noKickFor: children };
  if (challenge === 'trophy') return {};
  const scores: number[] = [];
  for (const side of children) scores[side] = GEM_SCORE;
  return { scores };
}
