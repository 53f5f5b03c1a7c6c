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

/**
 * The ranks of all entries, in their own order. Entries that compare as equal share a rank, and the
 * next rank counts them all: 1, 1, 3.
 */
export function sharedRanks<Entry>(
  entries: readonly Entry[],
  compare: (one: Entry, other: Entry) => number,
): number[] {
  const order = [...entries.keys()].sort(
    (one, other) => compare(entries[one] as Entry, entries[other] as Entry) || one - other,
  );
  const ranks = new Array<number>(entries.length);
  for (const [place, index] of order.entries()) {
    const before = order[place - 1];
    const isTied =
      before !== undefined && compare(entries[before] as Entry, entries[index] as Entry) === 0;
    ranks[index] = isTied ? (ranks[before] as number) : place + 1;
  }
  return ranks;
}
