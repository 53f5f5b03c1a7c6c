import type { Lesson } from '../lesson.ts';
import type { LeagueId } from './league-id.ts';
import type { LeagueWeek } from './league-week.ts';
import { LEAGUE1_LESSONS } from './league1/lessons.ts';
import { LEAGUE1_WEEKS } from './league1/weeks.ts';
import { LEAGUE2_LESSONS } from './league2/lessons.ts';
import { LEAGUE2_WEEKS } from './league2/weeks.ts';
import { LEAGUE3_LESSONS } from './league3/lessons.ts';
import { LEAGUE3_WEEKS } from './league3/weeks.ts';
import { LEAGUE4_LESSONS } from './league4/lessons.ts';
import { LEAGUE4_WEEKS } from './league4/weeks.ts';

/** The yearly plan of each league, in the order of its weeks. */
export const LEAGUE_WEEKS: Readonly<Record<LeagueId, readonly LeagueWeek[]>> = {
  league1: LEAGUE1_WEEKS,
  league2: LEAGUE2_WEEKS,
  league3: LEAGUE3_WEEKS,
  league4: LEAGUE4_WEEKS,
};

/** The lessons that only the leagues have. Their worlds get no margin around what is drawn. */
export const LEAGUE_LESSONS: readonly Lesson[] = [
  ...LEAGUE1_LESSONS,
  ...LEAGUE2_LESSONS,
  ...LEAGUE3_LESSONS,
  ...LEAGUE4_LESSONS,
];
