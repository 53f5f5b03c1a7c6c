import type { LeagueId } from '../content/leagues/league-id.ts';
import type { ForestResult } from '../progress/forest-progress.ts';
import { FOREST_HOLDERS, type Holder, inputOf } from './inputs.ts';
import type { ForestLevel } from './levels/level.ts';
import { pickQuestion } from './questions/bank.ts';
import type { ForestQuestion } from './questions/question.ts';
import { hasFallen } from './rules/move.ts';
import { FOREST_STEP } from './rules/queries.ts';
import { stepForest } from './rules/step.ts';
import { createForestState, type ForestState } from './state.ts';

/** One try at a level, from its start to the flag or the last heart. */
export interface Attempt {
  readonly state: ForestState;
  /** Wrong answers by who asked: a gate by its index, the boss by 100 + its hit points. */
  readonly wrongTries: Map<number, number>;
  /** The controls held since a fall, and the play time until which they don't count. */
  readonly resting: Set<Holder>;
  restsUntil: number;
  /** Once it is won. */
  result?: ForestResult;
}

export const newAttempt = (level: ForestLevel): Attempt => ({
  state: createForestState(level),
  wrongTries: new Map(),
  resting: new Set(),
  restsUntil: 0,
});

/** The game doesn't catch up on frames longer than `longestFrame`, as in a hidden window. */
export const FRAME = { step: FOREST_STEP, longestFrame: 0.1, mostSteps: 5 };

/** Seconds to see where the player is after a fall. */
const REST = 1;

/**
 * Plays one step with what is held. A child that holds Right through a fall would run into the same
 * pit again and lose three hearts in seconds. So controls held during a fall don't count for a
 * moment, unless they are pressed again.
 */
export function playStep(attempt: Attempt, held: Readonly<Record<Holder, boolean>>): void {
  const { state, resting } = attempt;
  const counts = { ...held };
  for (const holder of resting) {
    if (held[holder] && state.time < attempt.restsUntil) counts[holder] = false;
    else resting.delete(holder);
  }
  stepForest(state, inputOf(counts));
  if (!hasFallen(state)) return;
  for (const holder of FOREST_HOLDERS) if (held[holder]) resting.add(holder);
  attempt.restsUntil = state.time + REST;
}

/** A question that waits for its answer. */
export interface ForestQuiz {
  readonly q: ForestQuestion;
  /** Who asks: the key in `wrongTries`. */
  readonly slot: number;
  /** The option chosen. */
  readonly picked?: number;
}

/** The question of the gate or boss that has stopped the player. */
export function openQuiz({ state, wrongTries }: Attempt, league: LeagueId): ForestQuiz {
  const { level, pendingGate, boss } = state;
  const isBoss = state.status === 'boss';
  const bossSlots = level.boss?.slots ?? [];
  const slot = isBoss ? bossSlots[bossSlots.length - boss!.hp]! : level.gates[pendingGate]!.slot;
  const asker = isBoss ? 100 + boss!.hp : pendingGate;
  // Otherwise two gates on one topic would ask the same question.
  const alike = isBoss
    ? 0
    : level.gates.slice(0, pendingGate).filter((gate) => gate.slot === slot).length;
  const tries = wrongTries.get(asker) ?? 0;
  const seed = 7 * (tries + alike) + slot + 3 * level.index;
  return { q: pickQuestion(level.chapter, slot, league, seed), slot: asker };
}

/** What a won attempt is worth. */
export function resultOf({ level, player, gems, wrong, time }: ForestState): ForestResult {
  const isRich = level.boss ? player.hearts >= 2 : gems >= level.gems;
  return {
    stars: 1 + Number(isRich) + Number(wrong === 0),
    time: Math.round(time),
    hearts: player.hearts,
  };
}
