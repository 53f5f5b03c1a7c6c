import { formatCount } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';
import type { TeamSetup } from './setup.ts';

/** With how many players the game can be played; `isRoom` counts those who have come. */
export function countsNote({ allowedCounts = [] }: TeamSetup, lang: Lang, isRoom = false): string {
  const counts = allowedCounts
    .map((count) => formatCount(count, lang))
    .join(lang === 'fa' ? ' یا ' : ' or ');
  if (lang === 'fa') return `این بازی با ${counts} نفر بازی می‌شه.`;
  return isRoom ? `Needs ${counts} players.` : `This game is for ${counts} players.`;
}
