import type { Quizzes } from '../league-week.ts';

export const LEAGUE1_QUIZZES: Quizzes = {};
