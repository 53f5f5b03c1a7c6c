import type { LeagueLesson } from '../league-lesson.ts';

export const CHAPTER_6: readonly LeagueLesson[] = [];
