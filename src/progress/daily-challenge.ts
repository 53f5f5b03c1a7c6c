import type { Lesson } from '../content/lesson.ts';
import { ALL_SPECIAL_LEVELS } from '../content/special/packs.ts';
import { readJson, writeJson } from '../kit/storage.ts';

const DAILY_WINS_KEY = 'bexi:daily-wins:v1';
const KEPT_WINS = 400;

const DAY_MS = 86_400_000;
/** A prime near 2^32 divided by the golden ratio: it spreads neighbouring days over the levels. */
const DAY_SPREAD = 2_654_435_761;

/** The number of the calendar day on this device; day 0 is 1970-01-01. */
export const localDayNumber = (time = Date.now()): number =>
  Math.floor((time - new Date(time).getTimezoneOffset() * 60_000) / DAY_MS);

/** Today's challenge: the same level on every device with the same date. */
export function dailyLevel(time = Date.now()): Lesson {
  const hash = Math.imul(localDayNumber(time), DAY_SPREAD) >>> 0;
  return ALL_SPECIAL_LEVELS[hash % ALL_SPECIAL_LEVELS.length] as Lesson;
}

/** The days on which the challenge was won, in that order. */
export const loadDailyWins = (): number[] =>
  readJson(DAILY_WINS_KEY, (stored) =>
    Array.isArray(stored) ? stored.filter((day) => typeof day === 'number') : [],
  );

/** Called after every solved special level; counts it if it is today's challenge. */
export function recordDailyWin(levelId: string, time = Date.now()): void {
  if (levelId !== dailyLevel(time).id) return;
  const wins = loadDailyWins();
  const today = localDayNumber(time);
  if (wins.includes(today)) return;
  writeJson(DAILY_WINS_KEY, [...wins, today].slice(-KEPT_WINS));
}

/** The days in a row with a won challenge. Until today's is won, the streak ends yesterday. */
export function dailyStreak(time = Date.now(), wins: readonly number[] = loadDailyWins()): number {
  const won = new Set(wins);
  const today = localDayNumber(time);
  const last = won.has(today) ? today : today - 1;
  let streak = 0;
  while (won.has(last - streak)) streak++;
  return streak;
}
