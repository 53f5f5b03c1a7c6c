import type { Lesson, LessonMode } from '../lesson.ts';

/** The columns of open floor that every level lesson gets east of its drawn map. */
export const WORLD_MARGIN_WIDTH: Readonly<Record<LessonMode, number>> = {
  firstStep: 8,
  primary: 10,
  secondary: 12,
};

/** The rows of open floor south of it. */
export const WORLD_MARGIN_HEIGHT: Readonly<Record<LessonMode, number>> = {
  firstStep: 5,
  primary: 6,
  secondary: 8,
};

/** The lesson with its world enlarged by the margin. */
export const withMargin = (lesson: Lesson): Lesson => ({
  ...lesson,
  world: {
    ...lesson.world,
    width: lesson.world.width + WORLD_MARGIN_WIDTH[lesson.mode],
    height: lesson.world.height + WORLD_MARGIN_HEIGHT[lesson.mode],
  },
});
