import type { LeagueLesson } from '../league-lesson.ts';

export const CHAPTER_1: readonly LeagueLesson[] = [];
