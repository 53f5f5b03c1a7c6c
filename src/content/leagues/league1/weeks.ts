import { joinWeeks } from '../league-week.ts';
import { LEAGUE1_QUIZZES } from './quizzes.ts';
import { LEAGUE1_WEEK_LESSONS } from './week-lessons.ts';

export const LEAGUE1_WEEKS = joinWeeks(LEAGUE1_WEEK_LESSONS, LEAGUE1_QUIZZES, {});
