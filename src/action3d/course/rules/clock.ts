import type { CourseRun } from '../state.ts';

/** The step of all rules, in seconds: on every screen the same jump goes equally far. */
export const STEP = 1 / 60;

/** Does something later, by the clock of the run. */
export function later(run: CourseRun, seconds: number, act: () => void): void {
  run.tasks.push({ at: run.time + seconds, act });
}

/** Whether the hero has to wait, and the barrels and cans with it. */
export const isCourseBlocked = ({ state }: Pick<CourseRun, 'state'>): boolean =>
  !state.started ||
  state.finished !== null ||
  state.question !== null ||
  state.customizing ||
  state.paused;
