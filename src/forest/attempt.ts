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
  /** Wrong answers by what asked: a gate by its place in the level, the boss by 100 + its points. */
  readonly wrongTries: Map<number, number>;
  /** What has been held since a fall, and until when of the play time it doesn't count. */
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

/** A longer frame, as behind another window, lets the game wait. */
export const FRAME = { step: FOREST_STEP, longestFrame: 0.1, mostSteps: 5 };

/** Time to see where the fall has led back to. */
const REST = 1;

/**
 * Plays one step with what is held. Whoever holds Right through a fall would run on into the same
 * pit, three hearts in a few seconds: what was held then rests, until it is pressed anew.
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
  /** What asks: the key of its wrong tries. */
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
  // Else two gates of one topic would ask the same.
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
