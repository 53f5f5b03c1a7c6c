/*
 * Hands a plain-text table of lesson ids to weekLessons and exports what it returns, so the
 * table's layout is input to that call.
 */
import { weekLessons } from '../league-week.ts';

/**
 * Row order matches the number in the w1 ids, 01 to 36. An fs id fills the slot of a b or c id:
 * row 01 has fs-01 and no w1-01b, row 05 ends in fs-10 instead of w1-05c. No id appears twice.
 */
export const LEAGUE1_WEEK_LESSONS = weekLessons(`
  fs-01 w1-01a | w1-01c
  fs-02 w1-02a | w1-02c
  w1-03a fs-03 | w1-03c
  w1-04a w1-04b | w1-04c
  w1-05a w1-05b | fs-10
  w1-06a w1-06b | w1-06c
  fs-04 w1-07a | w1-07c
  w1-08a w1-08b | fs-12
  w1-09a w1-09b | w1-09c
  w1-10a w1-10b | w1-10c
  w1-11a w1-11b | w1-11c
  w1-12a w1-12b | w1-12c
  fs-05 w1-13a | w1-13c
  fs-08 w1-14a | w1-14c
  fs-06 w1-15a | fs-13
  fs-07 w1-16a | w1-16c
  w1-17a w1-17b | fs-18
  w1-18a w1-18b | w1-18c
  fs-09 w1-19a | w1-19c
  fs-11 w1-20a | fs-16
  w1-21a w1-21b | w1-21c
  w1-22a w1-22b | fs-14
  w1-23a w1-23b | fs-19
  w1-24a w1-24b | fs-20
  w1-25a w1-25b | w1-25c
  w1-26a w1-26b | fs-15
  w1-27a w1-27b | w1-27c
  w1-28a w1-28b | fs-17
  w1-29a w1-29b | w1-29c
  w1-30a w1-30b | w1-30c
  w1-31a w1-31b | w1-31c
  w1-32a w1-32b | w1-32c
  w1-33a w1-33b | w1-33c
  w1-34a w1-34b | w1-34c
  w1-35a w1-35b | w1-35c
  w1-36a w1-36b | w1-36c
`);
