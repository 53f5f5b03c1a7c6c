import { afterEach, expect, test, vi } from 'vitest';
import { getStars, loadStars, saveBestStars } from './star-store.ts';
import { referenceProgramSize, starRating, starText } from './stars.ts';

test('a lesson is measured by its sample solution', () => {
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
    expect(referenceProgramSize({ hint: { fa, en } }), fa || en).toBe(size);
  }
  expect(referenceProgramSize({})).toBeUndefined();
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
    const rating = [three, three + 1, two, two + 1].map((size) => starRating(size, reference));
    expect(rating, `reference ${reference}`).toEqual([3, 2, 2, 1]);
  }
  expect(starRating(500, undefined)).toBe(3);
  expect([-1, 0, 2, 3, 9].map(starText)).toEqual(['☆☆☆', '☆☆☆', '⭐⭐☆', '⭐⭐⭐', '⭐⭐⭐']);
});

afterEach(() => vi.unstubAllGlobals());

test('only better stars are stored, over whatever the store holds', () => {
  const key = 'bitvale:stars:v1';
  const stored = new Map<string, string>();
  const setItem = vi.fn((at: string, text: string) => void stored.set(at, text));
  vi.stubGlobal('localStorage', { getItem: (at: string) => stored.get(at) ?? null, setItem });

  expect(getStars('fs-01')).toBe(0);
  expect(getStars('constructor')).toBe(0);
  expect(saveBestStars('fs-01', 2)).toBe(2);
  expect(saveBestStars('fs-01', 3)).toBe(3);
  expect(saveBestStars('pr-04', 1)).toBe(1);
  expect(setItem).toHaveBeenCalledTimes(3);
  expect(saveBestStars('fs-01', 2)).toBe(3);
  expect(setItem).toHaveBeenCalledTimes(3);
  expect(JSON.parse(stored.get(key)!)).toEqual({ 'fs-01': 3, 'pr-04': 1 });

  for (const damaged of ['{', '7', 'null', '[3]', '{"fs-01":"many","x":9}']) {
    stored.set(key, damaged);
    expect(loadStars().size, damaged).toBe(0);
    expect(saveBestStars('fs-01', 1), damaged).toBe(1);
  }

  vi.stubGlobal('localStorage', undefined);
  expect(getStars('fs-01')).toBe(0);
  expect(saveBestStars('fs-01', 2)).toBe(2);
});
