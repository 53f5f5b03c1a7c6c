import { readJson, writeJson } from '../kit/storage.ts';
import { addPlayDay, dayNumber, KEPT_DAYS, playStreak } from './play-streak.ts';

const PLAY_DAYS_KEY = 'bexi:play-days:v1';

/**
 * The stored days up to today, ascending, and those that lie ahead. The clock was wrong when the
 * latter were stored, or is wrong now: they are kept and don't count.
 */
function loadPlayDays(today: number): { days: number[]; ahead: number[] } {
  const stored = readJson(PLAY_DAYS_KEY, (value) =>
    Array.isArray(value) ? value.filter((day) => typeof day === 'number') : [],
  ).sort((a, b) => a - b);
  return {
    days: stored.filter((day) => day <= today),
    ahead: stored.filter((day) => day > today),
  };
}

/** The days in a row that end with the last play day. */
export const loadPlayStreak = (time = Date.now()): number =>
  playStreak(loadPlayDays(dayNumber(time)).days);

/** Records a day on which the child won something, and gives the days in a row that end with it. */
export function recordPlayDay(time = Date.now()): number {
  const today = dayNumber(time);
  const { days: earlier, ahead } = loadPlayDays(today);
  const days = addPlayDay(earlier, today);
  const tooMany = Math.max(0, days.length + ahead.length - KEPT_DAYS);
  writeJson(PLAY_DAYS_KEY, [...days, ...ahead.slice(tooMany)]);
  return playStreak(days);
}
