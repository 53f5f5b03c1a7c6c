/*
 * Pins the exact answer order for four seeds and the way repeated wrong answers are replaced.
 */
import { expect, it } from 'vitest';
import { dedupeWrong, sameText, shuffleOrder, type Three } from './question.ts';

it.each([
  [0, [3, 0, 1, 2]],
  [1, [0, 1, 2, 3]],
  [2, [2, 3, 1, 0]],
  [3, [2, 3, 0, 1]],
])('orders the answers by seed %i', (seed, order) => {
  expect(shuffleOrder(seed)).toEqual(order);
});

// In the first row, the leading 3 repeats the right answer and becomes 4, so the later 4 gives way
// to 5.
it.each<[ok: string, wrong: Three<string>, expected: string[]]>([
  ['3', ['3', '6', '4'], ['4', '6', '5']],
  ['3', ['1', '3', '1'], ['1', '4', '2']],
  ['error', ['error', '2', '4'], ['error', '2', '4']],
])('beside %s, turns the wrong answers %j into %j', (ok, [first, second, third], expected) => {
  const { wrong } = dedupeWrong({
    q: sameText('?'),
    ok: sameText(ok),
    wrong: [sameText(first), sameText(second), sameText(third)],
    hint: sameText('!'),
  });
  expect(wrong.map(({ en }) => en)).toEqual(expected);
});
