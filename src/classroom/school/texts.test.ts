/*
 * Freezes the clock at one instant and checks formatTimeAgo in both languages around the points
 * where its wording changes.
 */
import { expect, test, vi } from 'vitest';
import { formatTimeAgo } from './texts.ts';

const NOW = 1_800_000_000_000;
const MINUTE = 60_000;
// The last two rows are one millisecond apart, on either side of a full day.
test.each([
  [0, 'never', 'هیچ‌وقت'],
  [NOW + MINUTE, 'just now', 'همین الان'],
  [NOW - 1.5 * MINUTE, 'just now', 'همین الان'],
  [NOW - 59 * MINUTE, '59 min ago', '۵۹ دقیقه پیش'],
  [NOW - 24 * 60 * MINUTE + 1, '23 h ago', '۲۳ ساعت پیش'],
  [NOW - 24 * 60 * MINUTE, '1 d ago', '۱ روز پیش'],
])('the time %i was "%s"', (time, en, fa) => {
  vi.useFakeTimers({ now: NOW });
  expect([formatTimeAgo(time, 'en'), formatTimeAgo(time, 'fa')]).toEqual([en, fa]);
  vi.useRealTimers();
});
