import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { TeamGameShell } from '../teams/TeamGameShell.tsx';
import { type TeamScreenProps, type TeamSummary, teamGame } from '../teams/team-game.ts';
import { paint } from './game.ts';
import { PaintBoard } from './PaintBoard.tsx';
import {
  createPaintWorld,
  GOOD_SCORE,
  GREAT_SCORE,
  type PaintFrame,
  type PaintScore,
  type PaintWorld,
  paintXp,
  runPaint,
  scorePainting,
} from './rules.ts';
import { savePaintingPng } from './save-painting.ts';
import { paintSetup } from './setup.ts';

const TEXTS = {
  save: makeText('💾 ذخیره‌ی نقاشی', '💾 Save painting'),
  fileName: makeText('نقاشی-بکسی', 'bexi-painting'),
  score: (right: string, all: string, stray: string) =>
    makeText(
      `${right} از ${all} خونه درست · ${stray} اضافی`,
      `${right} of ${all} cells right · ${stray} extra`,
    ),
  share: (painted: string, commands: string) =>
    makeText(`${painted} خونه · ${commands} دستور`, `${painted} cells · ${commands} commands`),
};

export const SavePaintingButton = ({
  frames,
  lang,
}: {
  frames: readonly PaintFrame[];
  lang: Lang;
}) => (
  <button
    type="button"
    className="btn-quiet"
    onClick={() => {
      const last = frames.at(-1);
      if (last) savePaintingPng(last, TEXTS.fileName[lang]);
    }}
  >
    {TEXTS.save[lang]}
  </button>
);

function headingOf(percent: number, isFree: boolean) {
  if (isFree) return makeText('🖼️ نقاشی‌تون آماده‌ست!', '🖼️ Your painting is ready!');
  if (percent >= GREAT_SCORE)
    return makeText('🌟 عالی! تقریباً کامل!', '🌟 Amazing, almost perfect!');
  if (percent >= GOOD_SCORE) return makeText('👏 خوب بود!', '👏 Nice work!');
  return makeText('🎨 دفعه‌ی بعد بهتر!', '🎨 Better next time!');
}

function scoreLine({ hit, total, extra }: PaintScore, lang: Lang): string {
  const count = (cells: number) => formatCount(cells, lang);
  return TEXTS.score(count(hit), count(total), count(extra))[lang];
}

export const paintGameDef = teamGame<PaintWorld, Record<string, never>, PaintFrame>({
  ...paintSetup,
  title: paint.card.title,
  icon: '🎨',
  tagline: makeText(
    'هر ربات یه رنگ. با هم یک شکل بکشید!',
    'One colour per robot. Paint a picture together!',
  ),
  help: [
    {
      icon: '🖌️',
      fa: 'ربات هر خونه‌ای که ازش رد بشه با رنگ خودش رنگ می‌کنه. هر بازیکن یک رنگ داره و از یک گوشه شروع می‌کنه.',
      en: 'Every cell a robot passes gets its colour. Each player has one colour and starts in a corner.',
    },
    {
      icon: '🧩',
      fa: 'شکل محو روی بوم رو با هم پر کنید. هر کس یک قسمت رو برمی‌داره. تا ۳۰ دستور داری.',
      en: 'Fill the faint shape together. Everyone takes a part. Up to 30 commands each.',
    },
    {
      icon: '🌈',
      fa: 'دو ربات همزمان یک خونه رو رنگ کنن، رنگ‌ها قاطی می‌شه!',
      en: 'Two robots painting one cell at the same time mix their colours!',
    },
    {
      icon: '💯',
      fa: 'امتیاز = درصد شکل که درست رنگ شده، منهای خونه‌های اضافی. حالت آزاد: بدون امتیاز، فقط بکش و ذخیره کن.',
      en: 'Score = how much of the shape you painted, minus stray cells. Free mode: no score, just paint and save.',
    },
  ],
  create: (_seed, options, players) =>
    createPaintWorld(players.length, `${options.template || paintSetup.defaults.template}`),
  run: (world, carry, programs, players) => ({
    frames: runPaint(
      world,
      programs,
      players.map(({ color }) => color),
    ),
    carry,
  }),
  Board: PaintBoard,
  programHint: makeText(
    'قسمت خودت از شکل رو با بلوک‌ها بکش',
    'Paint your part of the shape with the blocks',
  ),
  summary(world, _carry, frames, programs, players, lang): TeamSummary {
    const cells = (frames.at(-1) as PaintFrame).cells;
    const score = scorePainting(world, cells);
    const isFree = !world.template;
    const xp = paintXp(score.percent, isFree);
    const rowText = (color: string, slot: number) => {
      const own = cells.flat().filter((cell) => cell === color).length;
      const commands = programs[slot]?.length ?? 0;
      return TEXTS.share(formatCount(own, lang), formatCount(commands, lang))[lang];
    };
    return {
      heading: headingOf(score.percent, isFree)[lang],
      rows: players.map((player, slot) => ({
        player,
        rank: 1,
        xp,
        text: rowText(player.color, slot),
      })),
      stat: (
        <div className="painting">
          {!isFree && (
            <>
              <strong>{formatCount(score.percent, lang)}٪</strong>
              <p>{scoreLine(score, lang)}</p>
            </>
          )}
          <SavePaintingButton frames={frames} lang={lang} />
        </div>
      ),
      xpFor: () => xp,
    };
  },
});

export const PaintGame = (props: TeamScreenProps) => (
  <TeamGameShell def={paintGameDef} {...props} />
);
