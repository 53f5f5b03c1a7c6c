/*
 * Joins the league's six chapters into one exported lesson list, in the order they stand in the
 * array.
 */
import { joinChapters } from '../league-lesson.ts';
import { CHAPTER_1 } from './chapter-1.ts';
import { CHAPTER_2 } from './chapter-2.ts';
import { CHAPTER_3 } from './chapter-3.ts';
import { CHAPTER_4 } from './chapter-4.ts';
import { CHAPTER_5 } from './chapter-5.ts';
import { CHAPTER_6 } from './chapter-6.ts';

/**
 * A new chapter must be both imported and added here, or its lessons stay out of the list.
 */
export const LEAGUE2_LESSONS = joinChapters('primary', 200, [
  CHAPTER_1,
  CHAPTER_2,
  CHAPTER_3,
  CHAPTER_4,
  CHAPTER_5,
  CHAPTER_6,
]);
