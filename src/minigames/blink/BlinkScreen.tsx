import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { CommandStrip } from '../teams/CommandStrip.tsx';
import { numberOption } from '../teams/setup.ts';
import { TeamGameShell } from '../teams/TeamGameShell.tsx';
import { type TeamScreenProps, type TeamSummary, teamGame } from '../teams/team-game.ts';
import { namesOfWinners } from '../teams/winners.ts';
import { BlinkBoard } from './BlinkBoard.tsx';
import { blink } from './game.ts';
import {
  type BlinkFrame,
  type BlinkRank,
  blinkXp,
  createBlinkWorld,
  rankBlink,
  revealMs,
  runBlink,
} from './rules.ts';
import { blinkSetup } from './setup.ts';
import type { BlinkWorld } from './state.ts';

const TEXTS = {
  exact: makeText('🎯 دقیقاً همون مسیر!', '🎯 Exactly the path!'),
  near: (correct: string, left: string) =>
    makeText(
      `${correct} دستور اول درست · ${left} خونه تا پرچم`,
      `${correct} correct commands · ${left} cells from the flag`,
    ),
  answer: makeText('جواب درست', 'The answer'),
};

const rankText = ({ exact, correctSteps, distance }: BlinkRank, lang: Lang): string => {
  if (exact) return TEXTS.exact[lang];
  return TEXTS.near(formatCount(correctSteps, lang), formatCount(distance, lang))[lang];
};

export const blinkGameDef = teamGame<BlinkWorld, Record<string, never>, BlinkFrame>({
  ...blinkSetup,
  title: blink.card.title,
  icon: '👀',
  tagline: makeText(
    'مسیر یه لحظه روشن می‌شه. از حفظ همون رو برو!',
    'The path lights up for a moment. Walk it from memory!',
  ),
  help: [
    {
      icon: '💡',
      fa: 'مسیر درست از ربات تا پرچم چند ثانیه زرد می‌شه. خوب نگاه کن، بعد خاموش می‌شه.',
      en: 'The right path from the robot to the flag lights up yellow for a few seconds. Look closely, then it goes dark.',
    },
    {
      icon: '🧠',
      fa: 'از حفظ، همون مسیر رو با جلو، چپ، راست بچین. ربات از همون جایی شروع می‌کنه که دیدی.',
      en: 'From memory, rebuild that exact path with Forward, Left, Right. The robot starts where you saw it.',
    },
    {
      icon: '✅',
      fa: 'دقیقاً همون مسیر رو رفت و به پرچم رسید؟ برنده! از مسیر خارج شد؟ ❌ می‌خوره.',
      en: 'Walked the exact path to the flag? Winner! Stepped off it? That robot gets a ❌.',
    },
    {
      icon: '🏅',
      fa: 'چند نفره: همه همون مسیر رو می‌بینن. هر کی دقیق‌تر رفت بالاتره. ثانیه‌های چشمک رو کم کن تا سخت‌تر شه!',
      en: 'Multiplayer: everyone sees the same path. The most accurate ranks highest. Lower the seconds to make it harder!',
    },
  ],
  create: (seed, options) =>
    createBlinkWorld(
      seed,
      numberOption(blinkSetup, options, 'size'),
      numberOption(blinkSetup, options, 'seconds'),
    ),
  revealMs,
  run: (world, carry, programs) => ({ frames: runBlink(world, programs), carry }),
  Board: BlinkBoard,
  programHint: makeText('از حفظ: جلو، چپ، راست…', 'From memory: forward, left, right…'),
  summary(world, _carry, frames, programs, players, lang): TeamSummary {
    const ranks = rankBlink(world, frames.at(-1) as BlinkFrame, programs);
    const xpFor = (slot: number) => {
      const entry = ranks[slot];
      return entry ? blinkXp(entry, world.path.length) : 0;
    };
    const names = namesOfWinners(
      players,
      (slot) => ranks[slot]?.exact === true && ranks[slot].rank === 1,
      lang,
    );
    const headings = names
      ? makeText(`🏆 ${names} حفظ کرد!`, `🏆 ${names} remembered it!`)
      : makeText(
          '🙈 هیچ‌کس دقیق نرفت. مسیر درست رو ببین!',
          '🙈 Nobody got it exactly. Here is the real path!',
        );
    return {
      heading: headings[lang],
      rows: players.flatMap((player, slot) => {
        const entry = ranks[slot];
        if (!entry) return [];
        return [{ player, rank: entry.rank, xp: xpFor(slot), text: rankText(entry, lang) }];
      }),
      stat: (
        <div className="answer">
          <h3>{TEXTS.answer[lang]}</h3>
          <CommandStrip program={world.answer} lang={lang} />
        </div>
      ),
      showAnswer: true,
      xpFor,
    };
  },
});

export const BlinkGame = (props: TeamScreenProps) => (
  <TeamGameShell def={blinkGameDef} {...props} />
);
