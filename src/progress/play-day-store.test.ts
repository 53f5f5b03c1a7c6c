/*
 * Checks the streak of play days when the clock jumps forwards and backwards, or the stored text
 * is damaged.
 */
import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { recordPlayDay } from './play-day-store.ts';

const device = fakeStorage();
const NOW = 1_800_000_000_000;

test('play days that lie ahead of the clock don’t count, and are kept', () => {
  const day = 86_400_000;
  // The same day twice counts once, and the gap at day 2 restarts the streak.
  expect([0, 1, 1, 3].map((days) => recordPlayDay(NOW + days * day))).toEqual([1, 2, 2, 1]);
  expect(recordPlayDay(NOW + 2 * day)).toBe(3);
  expect(recordPlayDay(0)).toBe(1); // The battery was empty.
  // Reaches 5 only because day 3, once ahead, was kept.
  expect(recordPlayDay(NOW + 4 * day)).toBe(5);

  // Sixty days of a clock that was ahead leave room for today.
  const ahead = Array.from({ length: 60 }, (_, index) => 90_000 + index);
  device.stored.set('bexi:play-days:v1', JSON.stringify(ahead));
  expect([0, 1].map((days) => recordPlayDay(NOW + days * day))).toEqual([1, 2]);
  device.stored.set('bexi:play-days:v1', '{');
  expect(recordPlayDay(NOW)).toBe(1);
});
