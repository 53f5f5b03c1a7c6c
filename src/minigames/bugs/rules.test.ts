import { expect, test } from 'vitest';
import { type BugHunt, endRun, NEW_HUNT, starsAtStake, tapLine, tryFix } from './rules.ts';

const BUG = 2;
/** `t` taps a line, `f` tries a fix that fails, `F` one that works. */
const play = (moves: string): BugHunt =>
  [...moves.matchAll(/([tfF])(\d)/g)].reduce(
    (hunt, [, kind, number]) => {
      if (kind === 't') return tapLine(hunt, Number(number), BUG);
      return endRun(tryFix(hunt, Number(number)), kind === 'F');
    },
    endRun(NEW_HUNT, false),
  );

test.each([
  ['t2 F0', 'won', 3],
  ['t1 t2 F0', 'won', 2],
  // Tapping a crossed-out line again costs another star; one is always left.
  ['t1 t1 t2 F0', 'won', 1],
  ['t0 t1 t2 f1 f2 F0', 'won', 1],
  ['t2 f1', 'wrongFix', 2],
  // Nothing can be mended before it's found, nor found once it's mended.
  ['F0', 'hunt', 3],
  ['t2 t1 F0', 'won', 3],
])('%s', (moves, kind, stars) => {
  const hunt = play(moves);
  expect([hunt.phase.kind, starsAtStake(hunt)]).toEqual([kind, stars]);
});
