import type { Lesson } from '../lesson.ts';
import { PATTERN_LESSONS } from './secondary-patterns.ts';
import { ROUTE_LESSONS } from './secondary-routes.ts';
import { RULE_LESSONS } from './secondary-rules.ts';

/**
 * Text programs: routes on large maps, pictures drawn with loops, then rules that find the way. The
 * chapters are written in the order of play and listed, like the other levels, by id.
 */
export const SECONDARY_LESSONS: readonly Lesson[] = [
  ...ROUTE_LESSONS,
  ...PATTERN_LESSONS,
  ...RULE_LESSONS,
].sort((a, b) => (a.id < b.id ? -1 : 1));
