export const ERROR = ['خطا', 'error'] as const;
export const NOTHING = ['هیچی', 'nothing'] as const;

/** As Python prints it. */
export const truth = (holds: boolean): string => (holds ? 'True' : 'False');

/** The whole numbers from `from` to `to`, both included. */
export const countUp = (from: number, to: number): number[] =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** A list that was worked out, written without spaces. */
export const tightList = (items: readonly (string | number)[]): string => `[${items.join(',')}]`;

/** The result of the branch that is taken, then those of the other two. */
export function takenFirst<Result>(
  results: readonly [Result, Result, Result],
  taken: 0 | 1 | 2,
): [Result, Result, Result] {
  const [first, second, third] = results;
  if (taken === 0) return [first, second, third];
  return taken === 1 ? [second, first, third] : [third, first, second];
}
