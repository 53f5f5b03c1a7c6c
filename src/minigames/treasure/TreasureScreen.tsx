import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { numberOption } from '../teams/setup.ts';
import { TeamGameShell } from '../teams/TeamGameShell.tsx';
import { type TeamScreenProps, type TeamSummary, teamGame } from '../teams/team-game.ts';
import { namesOfWinners } from '../teams/winners.ts';
import { treasure } from './game.ts';
import {
  createTreasureWorld,
  rankTreasure,
  runTreasure,
  type TreasureFrame,
  type TreasureRank,
  treasureXp,
} from './rules.ts';
import { treasureSetup } from './setup.ts';
import type { TreasureWorld } from './state.ts';
import { TreasureBoard } from './TreasureBoard.tsx';

const TEXTS = {
  arrived: (step: string) => makeText(`رسید! قدم ${step}`, `Arrived at step ${step}`),
  away: (steps: string) => makeText(`${steps} قدم تا گنج`, `${steps} steps away`),
};

function rankText({ arrivedAt, distance }: TreasureRank, lang: Lang): string {
  if (arrivedAt !== -1) return TEXTS.arrived(formatCount(arrivedAt, lang))[lang];
  return TEXTS.away(formatCount(distance, lang))[lang];
}

export const treasureGameDef = teamGame<TreasureWorld, Record<string, never>, TreasureFrame>({
  ...treasureSetup,
  title: treasure.card.title,
  icon: '💎',
  tagline: makeText(
    'کل برنامه‌ات رو بنویس، بعد همه با هم پلی!',
    'Write your whole program, then everyone plays at once!',
  ),
  help: [
    {
      icon: '🗺️',
      fa: 'یک ماز بزرگ، یک گنج وسط. هر ربات از یک گوشه شروع می‌کنه. ماز قرینه‌ست تا راه همه یک‌اندازه باشه.',
      en: 'A big maze with a treasure in the middle. Each robot starts in a corner. The maze is symmetric so every path is equally long.',
    },
    {
      icon: '🧩',
      fa: 'هر کس کل برنامه‌اش رو با جلو، عقب، چپ، راست می‌چینه. چپ و راست یعنی چرخش.',
      en: 'Everyone builds their whole program with Forward, Back, Left, Right. Left and right turn the robot.',
    },
    {
      icon: '▶️',
      fa: 'وقتی همه آماده شدن، یک پلی و همه‌ی ربات‌ها با هم راه می‌افتن. ربات‌ها از روی هم رد می‌شن.',
      en: 'When everyone is ready, one Play and all robots move together. Robots pass through each other.',
    },
    {
      icon: '🏆',
      fa: 'اولین رباتی که به گنج برسه برنده‌ست. کسی نرسید؟ هر کی با قدم‌های واقعی ماز نزدیک‌تره.',
      en: 'First robot at the treasure wins. Nobody made it? Whoever is closest by real maze steps.',
    },
  ],
  create: (seed, options, players) =>
    createTreasureWorld(seed, numberOption(treasureSetup, options, 'size'), players.length),
  run: (world, carry, programs) => ({ frames: runTreasure(world, programs), carry }),
  Board: TreasureBoard,
  programHint: makeText(
    'مسیر گنج رو توی ذهنت برو و بلوک بچین',
    'Walk the path in your head, then place the blocks',
  ),
  summary(world, _carry, frames, _programs, players, lang): TeamSummary {
    const ranks = rankTreasure(world, frames.at(-1) as TreasureFrame);
    const xpFor = (slot: number) => {
      const entry = ranks[slot];
      return entry ? treasureXp(entry, players.length === 1) : 0;
    };
    const names = namesOfWinners(players, (slot) => ranks[slot]?.rank === 1, lang);
    const hasArrived = ranks.some(({ arrivedAt }) => arrivedAt !== -1);
    const heading = hasArrived
      ? makeText(`🏆 ${names} به گنج رسید!`, `🏆 ${names} got the treasure!`)
      : makeText(`🥇 نزدیک‌ترین: ${names}`, `🥇 Closest: ${names}`);
    return {
      heading: heading[lang],
      rows: players.flatMap((player, slot) => {
        const entry = ranks[slot];
        if (!entry) return [];
        return [{ player, rank: entry.rank, xp: xpFor(slot), text: rankText(entry, lang) }];
      }),
      xpFor,
    };
  },
});

export const TreasureGame = (props: TeamScreenProps) => (
  <TeamGameShell def={treasureGameDef} {...props} />
);
