/*
 * Lays out League 2's lesson ids as a text table, which weekLessons turns into the value that
 * weeks.ts joins with quizzes and texts.
 */
import { weekLessons } from '../league-week.ts';

/**
 * Row order matters, since no row carries a week number: the 36 rows match keys 1 to 36 in
 * weeks.ts. Each row holds three ids, two before the bar and one after it, as in "pr-m3 w2-02 |
 * pr-m4". The w2 ids run from 01 to 72 without a gap, while the pr ids are placed out of numeric
 * order.
 */
export const LEAGUE2_WEEK_LESSONS = weekLessons(`
  pr-m1 pr-m2 | w2-01
  pr-m3 w2-02 | pr-m4
  pr-01 w2-03 | w2-04
  w2-05 w2-06 | pr-m5
  w2-07 w2-08 | w2-09
  w2-10 w2-11 | w2-12
  pr-02 w2-13 | pr-03
  pr-10 w2-14 | w2-15
  pr-11 w2-16 | pr-12
  pr-13 w2-17 | w2-18
  pr-15 w2-19 | pr-14
  w2-20 pr-16 | w2-21
  pr-04 w2-22 | w2-23
  pr-05 w2-24 | w2-25
  pr-06 w2-26 | pr-color
  pr-17 w2-27 | w2-28
  pr-20 w2-29 | w2-30
  w2-31 pr-21 | w2-32
  pr-07 w2-33 | w2-34
  pr-24 w2-35 | w2-36
  pr-18 w2-37 | w2-38
  pr-19 w2-39 | w2-40
  pr-22 w2-41 | w2-42
  w2-43 pr-23 | w2-44
  pr-25 w2-45 | w2-46
  pr-26 w2-47 | w2-48
  w2-49 w2-50 | pr-27
  w2-51 w2-52 | w2-53
  pr-08 w2-54 | w2-55
  w2-56 w2-57 | w2-58
  pr-28 w2-59 | w2-60
  pr-29 w2-61 | w2-62
  w2-63 w2-64 | w2-65
  w2-66 w2-67 | pr-30
  w2-68 w2-69 | w2-70
  w2-71 w2-72 | pr-09
`);
