import type { LeagueId } from '../../content/leagues/league-id.ts';
import type { Attempt } from '../attempt.ts';
import { pickQuestion } from './bank.ts';
import type { ForestQuestion } from './question.ts';

/** A question that waits for its answer. */
export interface ForestQuiz {
  readonly q: ForestQuestion;
  /** Who asks: the key in `wrongTries`. */
  readonly asker: number;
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
  return { q: pickQuestion(level.chapter, slot, league, seed), asker };
}
