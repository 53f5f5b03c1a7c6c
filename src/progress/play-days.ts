import { readJson, writeJson } from '../kit/storage.ts';
import { addPlayDay, dayNumber, playStreak } from './play-streak.ts';

const PLAY_DAYS_KEY = 'bexi:play-days:v1';

/** Days that lie ahead, from a clock that was set back since, don't count. */
const loadPlayDays = (today: number): number[] =>
  readJson(PLAY_DAYS_KEY, (stored) =>
    Array.isArray(stored) ? stored.filter((day) => typeof day === 'number' && day <= today) : [],
  );

/** The days in a row that end with the last play day. */
export const loadPlayStreak = (time = Date.now()): number =>
  playStreak(loadPlayDays(dayNumber(time)));

/** Records a day on which the child won something, and gives the days in a row that end with it. */
export function recordPlayDay(time = Date.now()): number {
  const today = dayNumber(time);
  const days = addPlayDay(loadPlayDays(today), today);
  writeJson(PLAY_DAYS_KEY, days);
  return playStreak(days);
}
