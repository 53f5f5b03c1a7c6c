import type { LeagueId } from './league-id.ts';
import type { WeekLessons } from './league-week.ts';
import { LEAGUE1_WEEK_LESSONS } from './league1/week-lessons.ts';
import { LEAGUE2_WEEK_LESSONS } from './league2/week-lessons.ts';
import { LEAGUE3_WEEK_LESSONS } from './league3/week-lessons.ts';
import { LEAGUE4_WEEK_LESSONS } from './league4/week-lessons.ts';

/**
 * The lessons of every week, without a text. Every win reads them, so they stay apart from the plans
 * of programme.ts, which are far larger.
 */
export const WEEK_LESSONS: Readonly<Record<LeagueId, readonly WeekLessons[]>> = {
  league1: LEAGUE1_WEEK_LESSONS,
  league2: LEAGUE2_WEEK_LESSONS,
  league3: LEAGUE3_WEEK_LESSONS,
  league4: LEAGUE4_WEEK_LESSONS,
};
