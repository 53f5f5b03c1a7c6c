import { joinWeeks } from '../league-week.ts';
import { LEAGUE2_QUIZZES } from './quizzes.ts';
import { LEAGUE2_WEEK_LESSONS } from './week-lessons.ts';

export const LEAGUE2_WEEKS = joinWeeks(LEAGUE2_WEEK_LESSONS, LEAGUE2_QUIZZES, {});
