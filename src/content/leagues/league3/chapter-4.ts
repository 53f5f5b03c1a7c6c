import type { LeagueLesson } from '../league-lesson.ts';

export const CHAPTER_4: readonly LeagueLesson[] = [];
