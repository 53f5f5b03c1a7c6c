import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import type { TeamSetup } from './setup.ts';

/** How many children can write at once, each at a corner of the board; more take turns. */
export const MOST_AT_CORNERS = 4;

/** Whether a game may start with this many players. */
export const mayStart = ({ minPlayers, allowedCounts }: TeamSetup, players: number): boolean =>
  players >= minPlayers && (allowedCounts?.includes(players) ?? true);

const TEXTS = {
  or: makeText(' یا ', ' or '),
  game: (counts: string) =>
    makeText(`این بازی با ${counts} نفر بازی می‌شه.`, `This game is for ${counts} players.`),
  room: (counts: string) =>
    makeText(`این بازی با ${counts} نفر بازی می‌شه.`, `Needs ${counts} players.`),
};

/** How many players the game is for; `isRoom` words it for players who are together already. */
export function countsNote({ allowedCounts = [] }: TeamSetup, lang: Lang, isRoom = false): string {
  const counts = allowedCounts.map((count) => formatCount(count, lang)).join(TEXTS.or[lang]);
  return (isRoom ? TEXTS.room(counts) : TEXTS.game(counts))[lang];
}
