/*
 * Lays out the league's 36 weeks as a text table of lesson ids and hands it to weekLessons once,
 * when the module loads; the result is what weeks.ts joins with titles, goals and quizzes.
 */
import { weekLessons } from '../league-week.ts';

/**
 * Row n holds the w3 ids numbered n, so row 8 has w3-08a to w3-08c, and rows must stay in week
 * order. Two or three ids stand before the bar and exactly one after it. Order within a row is
 * deliberate data, not alphabetical: weeks 2 and 6 put b before a, and sc ids may come first, in
 * the middle or after the bar. Moving an id across the bar changes its group, even if the row
 * reads the same otherwise.
 */
export const LEAGUE3_WEEK_LESSONS = weekLessons(`
  w3-01a w3-01b | w3-01c
  w3-02b w3-02a | w3-02c
  w3-03a w3-03b | w3-03c
  w3-04a w3-04b | w3-04c
  w3-05a w3-05b | w3-05c
  w3-06b w3-06a | w3-06c
  w3-07a w3-07b | w3-07c
  w3-08a w3-08b w3-08c | sc-07
  w3-09a w3-09b w3-09c | sc-08
  w3-10a w3-10b | w3-10c
  w3-11a w3-11b | w3-11c
  w3-12a w3-12b | sc-06
  w3-13a sc-i1 w3-13b | w3-13c
  w3-14a w3-14b | w3-14c
  w3-15a w3-15b | w3-15c
  w3-16a w3-16b | w3-16c
  w3-17a w3-17b | w3-17c
  sc-i3 w3-18a w3-18b | w3-18c
  w3-19a w3-19b | w3-19c
  w3-20a w3-20b | w3-20c
  w3-21a w3-21b | w3-21c
  w3-22a sc-i6 w3-22b | w3-22c
  w3-23a w3-23b | w3-23c
  w3-24a w3-24b | w3-24c
  w3-25a w3-25b | w3-25c
  w3-26a sc-i2 w3-26b | sc-02
  w3-27a w3-27b | w3-27c
  w3-28a w3-28b | w3-28c
  w3-29a w3-29b | w3-29c
  w3-30a w3-30b | sc-05
  w3-31a w3-31b | w3-31c
  w3-32a w3-32b | w3-32c
  sc-11 w3-33a w3-33b | w3-33c
  sc-12 w3-34a | w3-34c
  sc-09 w3-35a w3-35b | sc-10
  w3-36a w3-36b | w3-36c
`);
