import type { Lesson } from '../lesson.ts';

export const PRIMARY_LESSONS: readonly Lesson[] = [];
