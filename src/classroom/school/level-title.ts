import { lessonTitle } from '../../content/lesson-index.ts';
import { ALL_SPECIAL_LEVELS } from '../../content/special/packs.ts';
import type { Lang } from '../../kit/text.ts';
import { BUG_LEVELS } from '../../minigames/bugs/levels.ts';
import { MINE_LEVELS } from '../../minigames/mines/levels.ts';

/** These aren't lessons, but their runs are counted with those of the lessons. */
const OTHER_TITLES = new Map(
  [...ALL_SPECIAL_LEVELS, ...MINE_LEVELS, ...BUG_LEVELS].map(({ id, title }) => [id, title]),
);

/** What a child has played, by the id under which its runs are counted. */
export const levelTitle = (id: string, lang: Lang): string =>
  OTHER_TITLES.get(id)?.[lang] ?? lessonTitle(id, lang);
