import type { Stars } from '../engine/stars.ts';
import { isRecord, readJson, writeJson } from '../kit/storage.ts';

/** The best stars of every lesson and level on this device, one JSON object under one key. */
const STARS_KEY = 'bitvale:stars:v1';

const isStars = (entry: [id: string, stars: unknown]): entry is [string, Stars] =>
  entry[1] === 1 || entry[1] === 2 || entry[1] === 3;

const readStars = (stored: unknown): Map<string, Stars> =>
  new Map(isRecord(stored) ? Object.entries(stored).filter(isStars) : []);

/** By lesson or level id; what was never solved is missing. */
export const loadStars = (): ReadonlyMap<string, Stars> => readJson(STARS_KEY, readStars);

/** 0 when never solved. */
export const getStars = (id: string): Stars | 0 => loadStars().get(id) ?? 0;

/** Keeps the better of the stored and the new stars, and gives it. */
export function saveBestStars(id: string, stars: Stars): Stars {
  const all = readJson(STARS_KEY, readStars);
  const stored = all.get(id);
  if (stored !== undefined && stored >= stars) return stored;
  writeJson(STARS_KEY, Object.fromEntries(all.set(id, stars)));
  return stars;
}
