import { formatDecimal } from '../kit/digits.ts';
import { asTextList, isRecord, readJson, writeJson } from '../kit/storage.ts';
import type { Lang } from '../kit/text.ts';

const BEST_TIMES_KEY = 'bexi:speed-best:v1';
const NO_HINT_WINS_KEY = 'bexi:nohint-wins:v1';

/** The best speed runs in milliseconds, by level id. */
export const loadBestTimes = (): Record<string, number> =>
  readJson(BEST_TIMES_KEY, (stored) =>
    Object.fromEntries(
      Object.entries(isRecord(stored) ? stored : {}).filter(
        (entry): entry is [string, number] => typeof entry[1] === 'number' && entry[1] > 0,
      ),
    ),
  );

export const bestTime = (levelId: string): number | undefined => loadBestTimes()[levelId];

/** Keeps the time of a speed run if it beats the level's best one; an equal time or 0 doesn't. */
export function recordTime(levelId: string, ms: number): { best: number; isRecord: boolean } {
  const times = loadBestTimes();
  const earlier = times[levelId];
  if (ms <= 0 || (earlier !== undefined && ms >= earlier)) {
    return { best: earlier ?? ms, isRecord: false };
  }
  writeJson(BEST_TIMES_KEY, { ...times, [levelId]: ms });
  return { best: ms, isRecord: true };
}

/** The ids of the levels won without hints, in the order of the first such wins. */
export const loadNoHintWins = (): string[] => readJson(NO_HINT_WINS_KEY, asTextList);

export const hasNoHintWin = (levelId: string): boolean => loadNoHintWins().includes(levelId);

/** Marks a level as won without hints; true the first time. */
export function addNoHintWin(levelId: string): boolean {
  const wins = loadNoHintWins();
  if (wins.includes(levelId)) return false;
  writeJson(NO_HINT_WINS_KEY, [...wins, levelId]);
  return true;
}

/** A run's time as minutes, seconds and tenths: 1:05.4, in Persian ۱:۰۵٫۴. */
export function formatRunTime(ms: number, lang: Lang): string {
  const tenths = Math.round(Math.max(0, ms) / 100);
  const minutes = Math.floor(tenths / 600);
  const seconds = ((tenths - minutes * 600) / 10).toFixed(1).padStart(4, '0');
  const text = `${minutes}:${seconds}`;
  return formatDecimal(text, lang);
}
