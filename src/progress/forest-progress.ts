import { clampNumber } from '../kit/clamp-number.ts';
import { wasSkipped } from '../kit/skips.ts';
import { isRecord, readJson, writeJson } from '../kit/storage.ts';

const FOREST_PROGRESS_KEY = 'bexi:forest:v1';

export const FOREST_CHAPTER_IDS = [1, 2, 3, 4] as const;
const CHAPTER_LEVELS = 10;
const MOST_LEVEL_STARS = 3;
const MOST_HEARTS = 3;

/** The best of all won attempts at one level. */
export interface ForestResult {
  /** 1 to 3. */
  stars: number;
  /** In whole seconds. */
  time: number;
  hearts: number;
}

export interface ForestProgress {
  /** By `forestLevelKey`; a level has an entry once it has been won. */
  levels: Record<string, ForestResult>;
}

export const forestLevelKey = (chapter: number, level: number): string => `${chapter}-${level}`;

/** The best of two results, field by field. */
const bestOf = (a: ForestResult, b: ForestResult): ForestResult => ({
  stars: Math.max(a.stars, b.stars),
  time: Math.min(a.time, b.time),
  hearts: Math.max(a.hearts, b.hearts),
});

/** A damaged time becomes infinite, so that any other beats it. */
const soundResult = ({ stars, time, hearts }: Record<string, unknown>): ForestResult => ({
  stars: Math.round(clampNumber(stars, 1, MOST_LEVEL_STARS, 1)),
  time: clampNumber(time, 0, Infinity, Infinity),
  hearts: clampNumber(hearts, 0, MOST_HEARTS, 0),
});

export const loadForestProgress = (): ForestProgress =>
  readJson(FOREST_PROGRESS_KEY, (stored) => {
    const levels = isRecord(stored) && isRecord(stored.levels) ? stored.levels : {};
    const results = Object.entries(levels).flatMap(([key, result]) =>
      isRecord(result) ? [[key, soundResult(result)] as const] : [],
    );
    return { levels: Object.fromEntries(results) };
  });

/**
 * The best of both records. Where nothing can be stored, a screen merges each new win into what it
 * shows, so that an earlier win doesn't vanish with the next.
 */
export function mergeForestProgress(a: ForestProgress, b: ForestProgress): ForestProgress {
  const levels = { ...a.levels };
  for (const [key, result] of Object.entries(b.levels)) {
    levels[key] = levels[key] ? bestOf(levels[key], result) : result;
  }
  return { levels };
}

/** Saves a won attempt and returns the whole record, even if it could not be stored. */
export function saveForestResult(
  chapter: number,
  level: number,
  result: ForestResult,
): ForestProgress {
  const won = { levels: { [forestLevelKey(chapter, level)]: result } };
  const progress = mergeForestProgress(loadForestProgress(), won);
  writeJson(FOREST_PROGRESS_KEY, progress);
  return progress;
}

/** Each level opens the next one, won or skipped. */
export const isForestLevelUnlocked = (
  { levels }: ForestProgress,
  chapter: number,
  level: number,
): boolean =>
  level === 1 ||
  forestLevelKey(chapter, level - 1) in levels ||
  wasSkipped(`forest:${chapter}:${level - 1}`);

const resultsOf = ({ levels }: ForestProgress, chapter: number) =>
  Array.from({ length: CHAPTER_LEVELS }, (_, index) => levels[forestLevelKey(chapter, index + 1)]);

export const forestChapterStars = (progress: ForestProgress, chapter: number): number =>
  resultsOf(progress, chapter).reduce((sum, result) => sum + (result?.stars ?? 0), 0);

export const isForestChapterComplete = (progress: ForestProgress, chapter: number): boolean =>
  resultsOf(progress, chapter).every(Boolean);

/** What the badges count: complete chapters, beaten bosses, chapters with every star. */
export function forestBadgeStats(progress = loadForestProgress()) {
  const count = (holds: (chapter: number) => boolean) => FOREST_CHAPTER_IDS.filter(holds).length;
  return {
    forestChapters: count((chapter) => isForestChapterComplete(progress, chapter)),
    forestBosses: count((chapter) => forestLevelKey(chapter, CHAPTER_LEVELS) in progress.levels),
    forestAllStars: count(
      (chapter) => forestChapterStars(progress, chapter) === CHAPTER_LEVELS * MOST_LEVEL_STARS,
    ),
  };
}
