/*
 * Runs the star store against a stubbed localStorage backed by a Map, which lets the test count
 * writes and plant broken text. The steps build on each other in order: plain reads and saves,
 * then damaged contents, then no storage at all.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getStars, loadStars, saveBestStars } from './star-store.ts';

afterEach(() => vi.unstubAllGlobals());

test('only better stars are stored, and damaged ones are replaced', () => {
  const key = 'bitvale:stars:v1';
  const stored = new Map<string, string>();
  const setItem = vi.fn((at: string, text: string) => void stored.set(at, text));
  vi.stubGlobal('localStorage', { getItem: (at: string) => stored.get(at) ?? null, setItem });

  expect(getStars('fs-01')).toBe(0);
  // An inherited property name must count as never solved, not find Object's own constructor.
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

  // Without storage nothing can be read back, yet saving still answers with the new stars.
  vi.stubGlobal('localStorage', undefined);
  expect(getStars('fs-01')).toBe(0);
  expect(saveBestStars('fs-01', 2)).toBe(2);
});
