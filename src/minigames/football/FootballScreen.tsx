import { formatCount } from '../../kit/digits.ts';
import { type BilingualText, type Lang, makeText } from '../../kit/text.ts';
import type { Team } from '../teams/players.ts';
import { TeamGameShell } from '../teams/TeamGameShell.tsx';
import { type TeamScreenProps, type TeamSummary, teamGame } from '../teams/team-game.ts';
import { FootballBoard, GOAL_COLORS } from './FootballBoard.tsx';
import { football } from './game.ts';
import {
  createFootballWorld,
  type FootballFrame,
  footballXp,
  initialFootballState,
  PITCH_HEIGHT,
  PITCH_WIDTH,
  runFootballRound,
  teamOfSlot,
} from './rules.ts';
import { footballSetup } from './setup.ts';
import type { FootballState, FootballWorld } from './state.ts';

const TEAMS = [makeText('تیم آبی', 'Blue'), makeText('تیم قرمز', 'Red')] as const;
const TEAM_ROWS = [makeText('تیم آبی', 'Blue team'), makeText('تیم قرمز', 'Red team')] as const;

const TEXTS = {
  draw: (score: string) => makeText(`🤝 مساوی ${score}`, `🤝 Draw ${score}`),
  won: (winner: BilingualText, score: string) =>
    makeText(`🏆 ${winner.fa} برد! ${score}`, `🏆 ${winner.en} wins ${score}`),
};

/** The left team's goals are on the left in both languages. */
function ScoreBar({ score, lang }: { score: FootballState['score']; lang: Lang }) {
  const name = (team: Team) => (
    <span dir="auto" style={{ color: GOAL_COLORS[team] }}>
      {TEAMS[team][lang]}
    </span>
  );
  return (
    <p className="score" dir="ltr">
      {name(0)} <b>{formatCount(score[0], lang)}</b> : <b>{formatCount(score[1], lang)}</b>{' '}
      {name(1)}
    </p>
  );
}

function headingOf([blue, red]: FootballState['score'], lang: Lang): string {
  const score = `\u2066${formatCount(blue, lang)} - ${formatCount(red, lang)}\u2069`;
  return (blue === red ? TEXTS.draw(score) : TEXTS.won(TEAMS[blue > red ? 0 : 1], score))[lang];
}

export const footballGameDef = teamGame<FootballWorld, FootballState, FootballFrame>({
  ...footballSetup,
  title: football.card.title,
  icon: '⚽',
  tagline: makeText(
    'هر دور ۴ دستور، همه با هم. توپ رو هل بده تا گل!',
    '4 commands a round, all at once. Push the ball into the goal!',
  ),
  help: [
    {
      icon: '⚽',
      fa: 'توپ خودش حرکت نمی‌کنه. وقتی با «جلو» واردش بشی یک خونه در همون جهت هل می‌خوره. پاس و شوت = جلو رفتن پشت توپ.',
      en: 'The ball never moves by itself. Walk into it with Forward and it slides one cell that way. Passing and shooting = walking behind the ball.',
    },
    {
      icon: '🔢',
      fa: 'هر دور هر بازیکن ۴ دستور می‌نویسه. بعد همه با هم، قدم‌به‌قدم اجرا می‌شن. برنامه‌ی حریف رو نمی‌بینی!',
      en: 'Each round everyone writes 4 commands. Then all run together, step by step. You never see the other team’s program!',
    },
    {
      icon: '💥',
      fa: 'دو ربات بخوان یک خونه برن، هیچ‌کدوم تکون نمی‌خورن. ربات‌ها توی دروازه نمی‌رن، توپ می‌ره.',
      en: 'Two robots want the same cell? Neither moves. Robots can’t enter the goal; the ball can.',
    },
    {
      icon: '🏆',
      fa: 'تیم چپ به دروازه‌ی راست گل می‌زنه. بعد از همه‌ی دورها، گل بیشتر برنده‌ست. یکی مهاجم شو، یکی دروازه‌بان!',
      en: 'Left team scores on the right goal. Most goals after all rounds wins. One attacks, one keeps goal!',
    },
  ],
  teamOf: teamOfSlot,
  create: (_seed, _options, players) => createFootballWorld(players.length),
  initCarry: initialFootballState,
  run(world, carry, programs) {
    const frames = runFootballRound(world, carry, programs);
    const { bots, ball, score, round } = frames.at(-1) as FootballFrame;
    return { frames, carry: { bots, ball, score, round } };
  },
  Board: FootballBoard,
  ratio: PITCH_WIDTH / PITCH_HEIGHT,
  status: (_world, { score }, _round, lang) => <ScoreBar score={score} lang={lang} />,
  roundTitle: (_world, { score }, _round, lang) =>
    `\u2066${formatCount(score[0], lang)} : ${formatCount(score[1], lang)}\u2069`,
  programHint: makeText(
    'فقط ۴ دستور. حدس بزن حریف چی می‌نویسه!',
    'Only 4 commands. Guess what the other team will do!',
  ),
  summary(world, carry, _frames, _programs, players, lang): TeamSummary {
    const ahead = Math.sign(carry.score[0] - carry.score[1]);
    const teamAt = (slot: number) => world.teams[slot] ?? teamOfSlot(slot);
    const xpFor = (slot: number) => footballXp(carry, teamAt(slot));
    return {
      heading: headingOf(carry.score, lang),
      rows: players.map((player, slot) => {
        const team = teamAt(slot);
        const hasLost = ahead !== 0 && ahead > 0 !== (team === 0);
        return { player, rank: hasLost ? 2 : 1, xp: xpFor(slot), text: TEAM_ROWS[team][lang] };
      }),
      stat: <ScoreBar score={carry.score} lang={lang} />,
      xpFor,
    };
  },
});

export const FootballGame = (props: TeamScreenProps) => (
  <TeamGameShell def={footballGameDef} {...props} />
);
