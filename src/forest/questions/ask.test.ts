/*
 * Pins the seed and the asker that openQuiz derives, by setting the state of an attempt by hand
 * and comparing with a direct call of pickQuestion.
 */
import { expect, test } from 'vitest';
import { newAttempt } from '../attempt.ts';
import { getForestLevel } from '../levels/get-level.ts';
import { openQuiz } from './ask.ts';
import { pickQuestion } from './bank.ts';

test('a gate asks a new question after a wrong answer, and gates of one topic begin with different ones', () => {
  const level = getForestLevel(1, 1);
  const attempt = newAttempt({ ...level, gates: [level.gates[0]!, level.gates[0]!] });
  const { state, wrongTries } = attempt;
  const { slot } = level.gates[0]!;
  const asked = (seed: number) => pickQuestion(1, slot, 'league2', seed);
  state.status = 'gate';
  state.pendingGate = 0;
  expect(openQuiz(attempt, 'league2').q).toEqual(asked(slot + 3));
  // The miss is stored under gate 0 only; gate 1 below reaches the same seed, 7 higher, because
  // one earlier gate shares its slot.
  wrongTries.set(0, 1);
  expect(openQuiz(attempt, 'league2').q).toEqual(asked(slot + 3 + 7));
  state.pendingGate = 1;
  expect(openQuiz(attempt, 'league2').q).toEqual(asked(slot + 3 + 7));
});

test('the points a boss has left choose its question', () => {
  const attempt = newAttempt(getForestLevel(1, 10));
  const { state } = attempt;
  const slots = state.level.boss!.slots;
  state.status = 'boss';
  for (const [turn, slot] of slots.entries()) {
    state.boss!.hp = slots.length - turn;
    const { q, asker } = openQuiz(attempt, 'league1');
    // With three slots the askers run 103, 102, 101, which keeps them apart from the gate indexes
    // in `wrongTries`.
    expect(asker).toBe(100 + state.boss!.hp);
    expect(q).toEqual(pickQuestion(1, slot, 'league1', slot + 30));
  }
});
