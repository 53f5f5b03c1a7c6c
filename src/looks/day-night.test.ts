/*
 * Checks the minutes on both sides of each change between day and night, and that a fixed mode
 * ignores the clock.
 */
import { expect, test } from 'vitest';
import { isNightNow } from './day-night.ts';

test('night lasts from seven in the evening until six', () => {
  const at = (hour: number, minute: number) => new Date(2024, 5, 1, hour, minute);
  const times = [at(5, 59), at(6, 0), at(18, 59), at(19, 0)];
  expect(times.map((time) => isNightNow('auto', time))).toEqual([true, false, false, true]);
  expect([isNightNow('night', at(12, 0)), isNightNow('day', at(0, 0))]).toEqual([true, false]);
});
