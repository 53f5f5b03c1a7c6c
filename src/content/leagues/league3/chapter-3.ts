import type { LeagueLesson } from '../league-lesson.ts';

export const CHAPTER_3: readonly LeagueLesson[] = [];
