const DAY_MS = 86_400_000;
export const KEPT_DAYS = 60;

/** Days are counted from 1970 and change at midnight UTC, the same for every child and server. */
export const dayNumber = (time: number): number => Math.floor(time / DAY_MS);

/** Adds a play day. The result is ascending, without duplicates, and holds the latest 60 days. */
export const addPlayDay = (days: readonly number[], day: number): number[] =>
  [...new Set([...days, day])].sort((a, b) => a - b).slice(-KEPT_DAYS);

/** The length of the streak that ends with the last of these ascending play days. */
export function playStreak(days: readonly number[]): number {
  let start = days.length - 1;
  while (start > 0 && days[start - 1] === days[start]! - 1) start -= 1;
  return days.length - Math.max(start, 0);
}
