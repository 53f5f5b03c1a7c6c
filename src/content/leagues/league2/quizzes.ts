import type { Quizzes } from '../league-week.ts';

export const LEAGUE2_QUIZZES: Quizzes = {};
