import { toPersianDigits } from '../kit/digits.ts';
import { readText, writeText } from '../kit/storage.ts';

const PLAY_TIME_KEY = 'bexi:play-time:v1';

/** How long the child has played on this device, in milliseconds. */
export function loadPlayTime(): number {
  const ms = Number(readText(PLAY_TIME_KEY));
  return Number.isFinite(ms) && ms > 0 ? ms : 0;
}

export function addPlayTime(ms: number): void {
  writeText(PLAY_TIME_KEY, String(loadPlayTime() + Math.max(0, ms)));
}

const TICK_MS = 30_000;

/** Counts the time from now on, but not while the page is hidden; returns what ends the count. */
export function countPlayTime(): () => void {
  const timer = setInterval(() => {
    if (!document.hidden) addPlayTime(TICK_MS);
  }, TICK_MS);
  return () => clearInterval(timer);
}

/** Hours and minutes as readable text: 1h 2m. */
export function formatPlayTime(ms: number, fa: boolean): string {
  const total = Math.floor(ms / 60_000);
  const hours = Math.floor(total / 60);
  const minutes = total % 60;
  if (!fa) return hours > 0 ? `${hours}h ${minutes}m` : `${minutes}m`;
  return toPersianDigits(hours > 0 ? `${hours} ساعت و ${minutes} دقیقه` : `${minutes} دقیقه`);
}
