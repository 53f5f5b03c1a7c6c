import type { Lesson } from '../lesson.ts';
export const ALL_SPECIAL_LEVELS: readonly Lesson[] = [];
