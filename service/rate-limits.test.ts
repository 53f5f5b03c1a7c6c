import { expect, test, vi } from 'vitest';
import { Attempts, networkOf } from './rate-limits.ts';

test('an account can be tried ten times in ten minutes and a hundred times in a day', () => {
  vi.useFakeTimers();
  const attempts = new Attempts();
  const guess = (): boolean => {
    try {
      attempts.take('account', 'sara');
      return true;
    } catch {
      return false;
    }
  };
  const guesses: number[] = [];
  for (let minutes = 0; minutes < 25 * 60; minutes += 10) {
    guesses.push(Array.from({ length: 20 }, guess).filter(Boolean).length);
    vi.advanceTimersByTime(10 * 60_000);
  }
  vi.useRealTimers();
  expect(guesses.slice(0, 11)).toEqual([...Array(10).fill(10), 0]);
  expect(guesses.slice(0, 144).reduce((sum, count) => sum + count)).toBe(100);
  expect(guesses[144]).toBe(10);
});

test('tries are forgiven in time, even after the clock was ahead and is set back', () => {
  vi.useFakeTimers({ now: Date.UTC(2040, 0) });
  const attempts = new Attempts();
  for (let guess = 0; guess < 10; guess++) attempts.count('account', 'sara');
  vi.setSystemTime(Date.UTC(2030, 0));
  expect(attempts.isSpent('account', 'sara')).toBe(true);
  vi.advanceTimersByTime(10 * 60_000);
  expect(attempts.isSpent('account', 'sara')).toBe(false);
  vi.useRealTimers();
});

test.each([
  ['192.0.2.7', '192.0.2.7'],
  ['::ffff:192.0.2.7', '::ffff:192.0.2.7'],
  ['2001:db8:1:2:3:4:5:6', '2001:db8:1:2'],
  ['2001:db8::a:b:c:d:e', '2001:db8:0:a'],
  ['2001:db8::', '2001:db8:0:0'],
  ['::1', '0:0:0:0'],
])('the address %s counts as %s', (address, network) => {
  expect(networkOf(address)).toBe(network);
});
