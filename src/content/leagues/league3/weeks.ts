import { joinWeeks } from '../league-week.ts';
import { LEAGUE3_QUIZZES } from './quizzes.ts';
import { LEAGUE3_WEEK_LESSONS } from './week-lessons.ts';

export const LEAGUE3_WEEKS = joinWeeks(LEAGUE3_WEEK_LESSONS, LEAGUE3_QUIZZES, {});
