import { type CourseItem, itemsOf } from '../level-record.ts';
import type { CourseRun } from '../state.ts';

/** How far before a sign it can be read, and how far behind. */
const READ = { before: 7, behind: 4 } as const;

/** The sign that the hero is passing; if there are two, the one further ahead. */
export const signBeside = ({ level, hero }: CourseRun): CourseItem<'sign'> | undefined =>
  itemsOf(level, 'sign').findLast(({ z, y = 0 }) => {
    const ahead = hero.pos.z - z;
    return ahead > -READ.behind && ahead < READ.before && Math.abs(hero.floor - y) < 4;
  });
