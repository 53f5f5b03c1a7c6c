import { expect, test } from 'vitest';
import { outputMatches } from './task-verdict.ts';

test.each([
  [['a', 'b'], ['a'], true],
  [[' a'], ['a '], true],
  [['A'], ['a'], false],
  [['a'], ['a', 'b'], false],
  [['a'], [], true],
  [[], null, true],
])('%j against %j: %s', (printed, expected, matches) => {
  expect(outputMatches(printed, expected)).toBe(matches);
});
