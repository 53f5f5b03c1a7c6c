import { getLastLesson } from '../progress/lesson-attempts.ts';
import type { LevelId } from './hub-cards.ts';

/** The level of a lesson by how its id begins: the start page doesn't load the lessons. */
const LEVEL_OF_ID: Record<string, LevelId> = { fs: 'firstStep', pr: 'primary', sc: 'secondary' };

/** The level the child was in last; the first one for a new child. */
export const currentLevel = (): LevelId =>
  LEVEL_OF_ID[getLastLesson()?.id.split('-')[0] ?? ''] ?? 'firstStep';
