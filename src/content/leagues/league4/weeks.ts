import { joinWeeks } from '../league-week.ts';
import { LEAGUE4_QUIZZES } from './quizzes.ts';
import { LEAGUE4_WEEK_LESSONS } from './week-lessons.ts';

export const LEAGUE4_WEEKS = joinWeeks(LEAGUE4_WEEK_LESSONS, LEAGUE4_QUIZZES, {});
