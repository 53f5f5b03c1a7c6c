/*
 * Pins down how a sample solution is measured and where the limits between the star ratings lie.
 */
import { expect, test } from 'vitest';
import { referenceProgramSize, starRating, starText } from './stars.ts';

test('a lesson is measured by its sample solution', () => {
  // The fa text is tried before en. When neither yields a size above 0, the non-blank lines of the
  // first non-empty text count.
  const cases: [fa: string, en: string, size: number | undefined][] = [
    ['تکرار ۴ {\nجلو\nچپ\n}', 'forward', 3],
    ['با یک حلقه دور میدان برو!', 'repeat 4:\n  forward\n  left', 3],
    ['', 'forward(4)', 1],
    ['# فقط\n\n# یادداشت', '', 2],
    ['خط اول: برو!\n \nخط دوم', 'Go (on', 2],
    ['', '', undefined],
    [' \n ', '', undefined],
  ];
  for (const [fa, en, size] of cases) {
    expect(referenceProgramSize({ fa, en }), fa || en).toBe(size);
  }
  expect(referenceProgramSize(undefined)).toBeUndefined();
});

test('short programs earn more stars', () => {
  const cases: [reference: number | undefined, three: number, two: number][] = [
    [1, 1, 3],
    [2, 2, 4],
    [3, 3, 6],
    [4, 4, 7],
    [5, 5, 9],
    [6, 6, 10],
    [10, 10, 16],
  ];
  for (const [reference, three, two] of cases) {
    // Tests both sides of each limit: for reference 3, two stars reach up to ceil(4.5) + 1 = 6, so
    // sizes 3, 4, 6 and 7 earn 3, 2, 2 and 1.
    const rating = [three, three + 1, two, two + 1].map((size) => starRating(size, reference));
    expect(rating, `reference ${reference}`).toEqual([3, 2, 2, 1]);
  }
  expect(starRating(500, undefined)).toBe(3);
  expect([-1, 0, 2, 3, 9].map(starText)).toEqual(['☆☆☆', '☆☆☆', '⭐⭐☆', '⭐⭐⭐', '⭐⭐⭐']);
});
