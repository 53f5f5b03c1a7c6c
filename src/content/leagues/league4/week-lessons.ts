/*
 * Lays out which lessons belong to which week of league 4, as a text table handed to
 * `weekLessons`. Each row is a week, in order: the ids before the bar are its exercises, the one
 * after it is its challenge.
 */
import { weekLessons } from '../league-week.ts';

/**
 * Row 16 gives week 16 the exercises `w4-16a` and `sc-24` and the challenge `w4-16b`. Ids starting
 * with `sc-` are borrowed from outside the league. Each `w4-` id stands in exactly one row, the
 * one whose number it carries.
 */
export const LEAGUE4_WEEK_LESSONS = weekLessons(`
  w4-01a sc-26 | w4-01b
  w4-02a w4-02b | w4-02c
  w4-03a w4-03b | sc-16
  w4-04a w4-04b w4-04c | w4-04d
  w4-05a w4-05b | w4-05c
  w4-06a w4-06b | sc-19
  w4-07a w4-07b | w4-07c
  w4-08a w4-08b | w4-08c
  w4-09a w4-09b | w4-09c
  w4-10a w4-10b | w4-10c
  w4-11a w4-11b | w4-11c
  w4-12a w4-12b | w4-12c
  w4-13a w4-13b | w4-13c
  w4-14a w4-14b | w4-14c
  w4-15a w4-15b w4-15c | w4-15d
  w4-16a sc-24 | w4-16b
  w4-17a sc-17 | w4-17b
  w4-18a sc-18 | w4-18b
  w4-19a w4-19b | w4-19c
  w4-20a w4-20b | w4-20c
  w4-21a w4-21b | w4-21c
  w4-22a w4-22b | w4-22c
  w4-23a w4-23b | w4-23c
  sc-i4 w4-24a | w4-24b
  w4-25a w4-25b | w4-25c
  w4-26a w4-26b | w4-26c
  sc-04 w4-27a | w4-27b
  sc-25 w4-28a | w4-28b
  w4-29a w4-29b | w4-29c
  sc-23 w4-30a | w4-30b
  sc-01 w4-31a | w4-31b
  sc-20 w4-32a | w4-32b
  sc-28 w4-33a | w4-33b
  sc-i5 w4-34a | w4-34b
  sc-29 w4-35a | w4-35b
  sc-30 w4-36a w4-36b | w4-36c
`);
