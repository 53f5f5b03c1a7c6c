import type { LeagueLesson } from '../league-lesson.ts';

export const CHAPTER_2: readonly LeagueLesson[] = [];
