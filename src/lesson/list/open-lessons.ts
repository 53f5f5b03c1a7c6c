import type { Lesson } from '../../content/lesson.ts';

/** The first lessons of each level are open to everyone; the others only to signed-in children. */
const OPEN_LESSONS = 2;

export const isOpenToAll = ({ order }: Lesson): boolean => order <= OPEN_LESSONS;
