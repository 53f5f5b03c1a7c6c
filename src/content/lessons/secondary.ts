import type { Lesson } from '../lesson.ts';

export const SECONDARY_LESSONS: readonly Lesson[] = [];
