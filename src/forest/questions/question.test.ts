import { expect, it } from 'vitest';
import { dedupeWrong, sameText, shuffleOrder } from './question.ts';

it.each([
  [0, [3, 0, 1, 2]],
  [1, [0, 1, 2, 3]],
  [2, [2, 3, 1, 0]],
  [3, [2, 3, 0, 1]],
])('orders the answers by seed %i', (seed, order) => {
  expect(shuffleOrder(seed)).toEqual(order);
});

it.each([
  ['3', ['3', '6', '4'], ['4', '6', '5']],
  ['3', ['1', '3', '1'], ['1', '4', '2']],
  ['error', ['error', '2', '4'], ['error', '2', '4']],
])('gives repeated numbers beside %s way to free ones', (ok, wrong, expected) => {
  const [first, second, third] = wrong.map(sameText) as [
    ReturnType<typeof sameText>,
    ReturnType<typeof sameText>,
    ReturnType<typeof sameText>,
  ];
  const raw = {
    q: sameText('?'),
    ok: sameText(ok),
    wrong: [first, second, third],
    hint: sameText(''),
  } as const;
  expect(dedupeWrong(raw).wrong.map(({ en }) => en)).toEqual(expected);
});
