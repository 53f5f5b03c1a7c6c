import { isRecord, readJson } from '../kit/storage.ts';

const FOREST_PROGRESS_KEY = 'bexi:forest:v1';

export const FOREST_CHAPTER_IDS = [1, 2, 3, 4] as const;
const CHAPTER_LEVELS = 10;
const MOST_LEVEL_STARS = 3;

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

export const loadForestProgress = (): ForestProgress =>
  readJson(FOREST_PROGRESS_KEY, (stored) => ({
    levels: isRecord(stored) && isRecord(stored.levels) ? (stored.levels as never) : {},
  }));

/** What the badges count: complete chapters, beaten bosses, chapters with every star. */
export function forestBadgeStats({ levels } = loadForestProgress()) {
  const chapters = FOREST_CHAPTER_IDS.map((chapter) =>
    Array.from(
      { length: CHAPTER_LEVELS },
      (_, index) => levels[forestLevelKey(chapter, index + 1)],
    ),
  );
  const starsOf = (results: (typeof chapters)[number]) =>
    results.reduce((sum, result) => sum + (Number(result?.stars) || 0), 0);
  return {
    forestChapters: chapters.filter((results) => results.every(Boolean)).length,
    forestBosses: chapters.filter((results) => results.at(-1)).length,
    forestAllStars: chapters.filter(
      (results) => starsOf(results) === CHAPTER_LEVELS * MOST_LEVEL_STARS,
    ).length,
  };
}
