import type { Quizzes } from '../league-week.ts';

export const LEAGUE3_QUIZZES: Quizzes = {};
