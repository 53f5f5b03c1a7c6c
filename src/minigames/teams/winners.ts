import { isolated, type Lang } from '../../kit/text.ts';
import type { TeamPlayer } from './players.ts';

const AND = { fa: ' و ', en: ' & ' };

/** The names of those who have won, as a sentence lists them; empty when nobody has. */
export const namesOfWinners = (
  players: readonly TeamPlayer[],
  hasWon: (slot: number) => boolean,
  lang: Lang,
): string =>
  players
    .filter((_, slot) => hasWon(slot))
    .map(({ name }) => isolated(name))
    .join(AND[lang]);
