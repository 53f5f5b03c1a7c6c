import type { ClassStudent } from '../../account/class-calls.ts';

const WEEK_MS = 7 * 24 * 60 * 60_000;

/**
 * Whether weeks can tell who is behind. No screen asks the quiz that ends a week, so in most classes
 * nobody completes one, and then every child would count as late.
 */
export const completesWeeks = (students: readonly ClassStudent[]): boolean =>
  students.some(({ weeksDone }) => weeksDone > 0);

/** One week late is still in time. */
export const isBehind = ({ weeksDone }: ClassStudent, openWeek: number): boolean =>
  openWeek > 0 && weeksDone < openWeek - 1;

export const isActive = ({ lastSeen }: ClassStudent): boolean => Date.now() - lastSeen < WEEK_MS;

export type SortKey = 'week' | 'name' | 'seen';

const persianOrder = new Intl.Collator('fa');

const ORDERS: Readonly<Record<SortKey, (a: ClassStudent, b: ClassStudent) => number>> = {
  week: (a, b) =>
    b.weeksDone - a.weeksDone || b.currentWeek - a.currentWeek || b.lessonsDone - a.lessonsDone,
  name: (a, b) => persianOrder.compare(a.name, b.name),
  seen: (a, b) => b.lastSeen - a.lastSeen,
};

export const sortStudents = (students: readonly ClassStudent[], key: SortKey): ClassStudent[] =>
  [...students].sort(ORDERS[key]);
