/*
 * Checks the rules of play without a screen: steps are counted from given times, held keys are
 * passed in as plain records, and attempts are moved on by playStep or by writing their state
 * directly. The tests on quizzes and stars skip the walk and set the status, hearts or points they
 * need. Each test makes its own attempt, because play changes it in place.
 */
import { expect, test } from 'vitest';
import { countSteps } from '../gamekit/frame-steps.ts';
import { FRAME, newAttempt, openQuiz, playStep, resultOf } from './attempt.ts';
import { FOREST_HOLDERS, type Holder, inputOf } from './inputs.ts';
import { getForestLevel } from './levels/get-level.ts';
import { pickQuestion } from './questions/bank.ts';

const stepClock = () => {
  const clock = { left: 0 };
  return (seconds: number) => countSteps(clock, seconds, FRAME);
};

test('steps follow the time, whatever the screen; a stall is not made up for', () => {
  const countAt = (rate: number) => {
    const clock = stepClock();
    return Array.from({ length: rate }, () => clock(1 / rate)).reduce((sum, steps) => sum + steps);
  };
  // A precision of -0.5 allows a difference below 10^0.5 / 2, about 1.58, so 59, 60 or 61 steps in
  // a second pass.
  for (const rate of [20, 30, 60, 144]) expect(countAt(rate)).toBeCloseTo(60, -0.5);

  const clock = stepClock();
  // Two seconds would be some 120 steps, but the stall yields 5 and the next frames do not bring
  // the rest.
  expect([clock(2), clock(1 / 60), clock(1 / 60)]).toEqual([5, 2, 1]);
});

const holding = (...holders: Holder[]) =>
  Object.fromEntries(FOREST_HOLDERS.map((holder) => [holder, holders.includes(holder)])) as Record<
    Holder,
    boolean
  >;

test('letting go of one key leaves the other that does the same', () => {
  const held = (...holders: Holder[]) => inputOf(holding(...holders));
  expect(held('KeyA', 'ArrowLeft').left).toBe(true);
  expect(held('ArrowLeft')).toMatchObject({ left: true, right: false, jump: false });
  expect(held('padJump')).toMatchObject({ up: true, jump: true });
  expect(held('Space')).toMatchObject({ up: false, jump: true });
});

test('who falls while running stands at the sign, and runs on when Right is pressed anew', () => {
  const attempt = newAttempt(getForestLevel(1, 1));
  const { player } = attempt.state;
  const play = (steps: number, ...holders: Holder[]) => {
    for (let step = 0; step < steps; step++) playStep(attempt, holding(...holders));
  };
  // Runs without jumping until a heart is lost; the loop has no other end.
  while (player.hearts === 3) play(1, 'padRight');
  const back = player.x;
  // Right has been held since the fall, so x stays put while the jump still works; the single step
  // with nothing held then counts as letting go.
  play(30, 'padRight', 'padJump');
  expect(player).toMatchObject({ x: back, onGround: false });
  play(1);
  play(30, 'padRight');
  expect(player.x).toBeGreaterThan(back + 40);
});

test('a gate asks anew after a miss, and another one than the gate of the same topic before', () => {
  const level = getForestLevel(1, 1);
  const attempt = newAttempt({ ...level, gates: [level.gates[0]!, level.gates[0]!] });
  const { state, wrongTries } = attempt;
  const { slot } = level.gates[0]!;
  const asked = (seed: number) => pickQuestion(1, slot, 'league2', seed);
  state.status = 'gate';
  state.pendingGate = 0;
  // The seed is slot + 3 at first and 7 more after a miss; the second gate of the same slot starts
  // 7 higher without any miss.
  expect(openQuiz(attempt, 'league2').q).toEqual(asked(slot + 3));
  wrongTries.set(0, 1);
  expect(openQuiz(attempt, 'league2').q).toEqual(asked(slot + 3 + 7));
  state.pendingGate = 1;
  expect(openQuiz(attempt, 'league2').q).toEqual(asked(slot + 3 + 7));
});

test('a boss asks by its points left', () => {
  const attempt = newAttempt(getForestLevel(1, 10));
  const { state } = attempt;
  const slots = state.level.boss!.slots;
  state.status = 'boss';
  for (const [turn, slot] of slots.entries()) {
    // The points left fall 3, 2, 1, so the slots 5, 4, 3 are asked in the order written.
    state.boss!.hp = slots.length - turn;
    const { q, slot: asker } = openQuiz(attempt, 'league1');
    expect(asker).toBe(100 + state.boss!.hp);
    expect(q).toEqual(pickQuestion(1, slot, 'league1', slot + 30));
  }
});

// On level 1 a single heart still gives 3 stars; on level 10 gems are not needed, but going from 2
// hearts to 1 costs a star.
test.each([
  { level: 1, gems: 3, hearts: 1, wrong: 0, stars: 3 },
  { level: 1, gems: 2, hearts: 3, wrong: 0, stars: 2 },
  { level: 1, gems: 0, hearts: 3, wrong: 2, stars: 1 },
  { level: 10, gems: 0, hearts: 2, wrong: 0, stars: 3 },
  { level: 10, gems: 0, hearts: 1, wrong: 0, stars: 2 },
])('$gems gems, $hearts hearts and $wrong misses on level $level: $stars stars', (won) => {
  const { state } = newAttempt(getForestLevel(1, won.level));
  Object.assign(state, { gems: won.gems, wrong: won.wrong, time: 83.6 });
  state.player.hearts = won.hearts;
  expect(resultOf(state)).toEqual({ stars: won.stars, time: 84, hearts: won.hearts });
});
