import { ALL_LEVELS } from '../levels/all-levels.ts';
import { BRIDGES } from '../levels/chapters.ts';
import type { AdventureLevel } from '../levels/level.ts';

export type LevelStatus = 'done' | 'current' | 'locked';

export interface RoadStatus {
  readonly status: ReadonlyMap<string, LevelStatus>;
  /** The levels that can be opened, including those already done, in the order of the road. */
  readonly enterable: readonly AdventureLevel[];
  readonly bridgeOpen: readonly boolean[];
  /** The next level to play. */
  readonly next: AdventureLevel | undefined;
}

/** A level opens the next one of its chapter, and a chapter's boss the bridge to the next. */
export function computeLevelStatus(
  done: ReadonlySet<string>,
  levels: readonly AdventureLevel[] = ALL_LEVELS,
): RoadStatus {
  const chapters = [...new Set(levels.map(({ chapter }) => chapter))].sort((a, b) => a - b);
  const bridgeOpen = BRIDGES.map((_, index) => done.has(`c${chapters[index] ?? index + 1}-boss`));
  const walk = chapters.flatMap((chapter, position) => {
    const isChapterOpen = position === 0 || bridgeOpen[position - 1]!;
    return levels
      .filter((level) => level.chapter === chapter)
      .map((level, index, { [index - 1]: before }) => ({
        level,
        isDone: done.has(level.id),
        isChapterOpen,
        isOpen: isChapterOpen && (!before || done.has(before.id)),
      }));
  });
  return {
    status: new Map(
      walk.map(({ level, isDone, isOpen }) => [
        level.id,
        isDone ? 'done' : isOpen ? 'current' : 'locked',
      ]),
    ),
    enterable: walk
      .filter(({ isDone, isChapterOpen, isOpen }) => isOpen || (isDone && isChapterOpen))
      .map(({ level }) => level),
    bridgeOpen,
    next: walk.find(({ isDone, isOpen }) => isOpen && !isDone)?.level,
  };
}
