import { getLastLesson, loadAttempts } from '../progress/lesson-attempts.ts';
import type { LevelId } from './levels.ts';

/** The level of a lesson by how its id begins: the start page doesn't load the lessons. */
const LEVEL_OF_ID: Record<string, LevelId> = { fs: 'firstStep', pr: 'primary', sc: 'secondary' };

const levelOf = (lessonId: string): LevelId | undefined => LEVEL_OF_ID[lessonId.split('-')[0]!];

/** The level the child was in last; the first one for a new child. */
export function currentLevel(): LevelId {
  // Special levels belong to none: after one of them, the newest lesson that was tried counts.
  const lessons = [...Object.keys(loadAttempts()), getLastLesson()?.id ?? ''];
  return lessons.map(levelOf).findLast((level) => level !== undefined) ?? 'firstStep';
}
