import type { Quizzes } from '../league-week.ts';

export const LEAGUE4_QUIZZES: Quizzes = {};
