import { forestLevelKey } from '../../progress/forest-progress.ts';
import { buildForestLevel } from './build-level.ts';
import type { ForestLevel } from './level.ts';
import { FOREST_LEVEL_SOURCES } from './written-levels.ts';

const built = new Map<string, ForestLevel>();

/** The level, built when it is first asked for. */
export function getForestLevel(chapter: number, index: number): ForestLevel {
  const key = forestLevelKey(chapter, index);
  const level =
    built.get(key) ?? buildForestLevel(chapter, index, FOREST_LEVEL_SOURCES[chapter]![index - 1]!);
  built.set(key, level);
  return level;
}
