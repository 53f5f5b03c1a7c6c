import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import type { TeamSetup } from './setup.ts';

const TEXT = {
  or: makeText(' یا ', ' or '),
  game: (counts: string) =>
    makeText(`این بازی با ${counts} نفر بازی می‌شه.`, `This game is for ${counts} players.`),
  room: (counts: string) =>
    makeText(`این بازی با ${counts} نفر بازی می‌شه.`, `Needs ${counts} players.`),
};

/** With how many players the game can be played; `isRoom` counts those who have come. */
export function countsNote({ allowedCounts = [] }: TeamSetup, lang: Lang, isRoom = false): string {
  const counts = allowedCounts.map((count) => formatCount(count, lang)).join(TEXT.or[lang]);
  return (isRoom ? TEXT.room(counts) : TEXT.game(counts))[lang];
}
