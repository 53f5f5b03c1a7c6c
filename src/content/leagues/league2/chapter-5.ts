import type { LeagueLesson } from '../league-lesson.ts';

export const CHAPTER_5: readonly LeagueLesson[] = [];
