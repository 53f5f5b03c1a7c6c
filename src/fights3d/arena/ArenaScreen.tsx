import { useState } from 'react';
import { CodeConsole } from '../../gamekit/CodeConsole.tsx';
import type { ConsoleChip } from '../../gamekit/console-text.ts';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { BexiLine, GameCard, GameSays } from '../../gamekit/GameCard.tsx';
import { FoeBar, GameHud, type GameWays, Gear, Hearts } from '../../gamekit/GameHud.tsx';
import { GameTip } from '../../gamekit/GameTip.tsx';
import { ACT_KEYS, SIDEWAYS_KEYS } from '../../gamekit/game-keys.ts';
import { ActKey, SideKeys } from '../../gamekit/TouchKeys.tsx';
import type { KeyTable } from '../../gamekit/use-held-keys.ts';
import { directionOf, type Lang } from '../../kit/text.ts';
import { LostCard } from '../LostCard.tsx';
import { FightCamera } from '../scene/FightCamera.tsx';
import { FIGHT_TEXTS } from '../texts.ts';
import { useFight } from '../use-fight.ts';
import { ArenaScene } from './ArenaScene.tsx';
import type { ArenaBossConfig } from './bosses.ts';
import { finaleCommand, runArenaCommand } from './console.ts';
import { arenaHint } from './hints.ts';
import {
  ARENA_FLAGS,
  ARENA_HEARTS,
  type ArenaInput,
  ENDING_SECONDS,
  newArenaState,
  retryArenaState,
} from './rules.ts';
import type { ArenaState } from './state.ts';
import { ARENA_THEMES } from './themes.ts';

const KEYS: KeyTable<keyof ArenaInput> = { ...SIDEWAYS_KEYS, ...ACT_KEYS };

const TEXTS = {
  bullets: { fa: 'تیر', en: 'Bullets' },
  shield: { fa: 'سپر', en: 'Shield' },
  phase2: { fa: 'مرحله‌ی ۲', en: 'PHASE 2' },
  bexi: {
    fa: 'بکسی: «تفنگم کجاست؟ آها — باید با کد صداش بزنم!»',
    en: 'Bexi: “Where’s my blaster? Oh right — I have to summon it with code!”',
  },
  console: { fa: 'کنسولِ کد:', en: 'Code console:' },
  crib: {
    fa: 'print("gun") → تفنگ · bullet = 40 → تیر · print("shield") → سپر · print("jump") → پرش',
    en: 'print("gun") → gun · bullet = 40 → bullets · print("shield") → shield · print("jump") → jump',
  },
  keys: {
    fa: 'حرکت: ◄► یا A/D · پرش برای جاخالی: Space · شلیک: F',
    en: 'Move: ◄► or A/D · Jump to dodge: Space · Fire: F',
  },
  retryPhase2: { fa: 'ادامه از مرحله‌ی ۲', en: 'Retry phase 2' },
  epilogue: { fa: 'پایان', en: 'Epilogue' },
  toTower: { fa: '🏠 بازگشت به برج', en: '🏠 Back to the tower' },
};

const EXAMPLES = ['print("gun") · bullet = 40', 'print("shield") · print("jump")'];
const FINALE_SIGNS = { word: '💛', variable: '💡', unscrew: '🔧' };

type Phase = 'intro' | 'fight' | 'finale' | 'ending' | 'won' | 'lost';

function phaseOf({ started, over, finale, endT }: ArenaState): Phase {
  if (!started) return 'intro';
  if (over === 'lost') return 'lost';
  if (over === 'won') return endT > ENDING_SECONDS ? 'won' : 'ending';
  if (finale === 'none') return 'fight';
  return finale === 'waiting' ? 'finale' : 'ending';
}

const viewOf = (state: ArenaState) => ({
  phase: phaseOf(state),
  bhp: state.bhp,
  php: state.php,
  hasGun: state.hasGun,
  ammo: state.ammo,
  shield: state.shield,
  canJump: state.canJump,
  phase2: state.phase2,
  roars: state.roarT > 0,
});

interface ArenaBossProps extends GameWays {
  lang: Lang;
  config: ArenaBossConfig;
}

/** A chapter's last fight. The gear comes by code, and so does the answer that ends it. */
export function Bexi3DArenaBoss({ lang, config, onWin, onExit, skip }: ArenaBossProps) {
  const [isTyping, setTyping] = useState(false);
  const { state, view, input, waits, sync, ...fight } = useFight({
    start: () => newArenaState(config),
    viewOf,
    flags: ARENA_FLAGS,
    keys: KEYS,
    onWin,
    isWon: ({ over, finale }) => over === 'won' || finale === 'done',
    isTyping,
  });
  const { phase } = view;
  const run = (text: string) => {
    const reply = runArenaCommand(text, state, lang, config);
    sync();
    return reply;
  };
  const title = config.title[lang];
  const hint =
    phase === 'fight'
      ? arenaHint(view, config)
      : phase === 'finale'
        ? config.finale?.prompt
        : undefined;
  const says =
    phase === 'ending'
      ? (config.finale?.done ?? config.winLine)
      : phase === 'fight' && view.roars
        ? config.phase2Line
        : undefined;
  return (
    <main
      dir={directionOf(lang)}
      className="game text-ink"
      style={{ background: ARENA_THEMES[config.theme].bg }}
    >
      <GameCanvas>
        <FightCamera position={[0, 6, 10]} fov={50} phase={phase} />
        <ArenaScene config={config} state={state} input={input} waits={waits} onFrame={sync} />
      </GameCanvas>
      <GameHud
        where={config.subtitle[lang]}
        title={title}
        foe={
          phase !== 'intro' && (
            <FoeBar
              name={title}
              left={view.bhp}
              of={config.hp}
              badge={view.phase2 ? TEXTS.phase2[lang] : undefined}
              colors={ARENA_THEMES[config.theme].bar}
            />
          )
        }
        skip={skip}
        onExit={onExit}
      >
        <Hearts left={view.php} of={ARENA_HEARTS} label={FIGHT_TEXTS.hearts[lang]} />
        <Gear sign="🔸" count={view.ammo} label={TEXTS.bullets[lang]} isMissing={!view.hasGun} />
        <Gear
          sign="🛡"
          count={view.shield}
          label={TEXTS.shield[lang]}
          isMissing={view.shield === 0}
        />
      </GameHud>
      <div className="game-middle">
        {hint && <GameTip text={hint[lang]} />}
        {says && <GameSays by={title}>{says[lang]}</GameSays>}
        {phase === 'fight' && (
          <>
            <p className="game-keyline">{TEXTS.keys[lang]}</p>
            <SideKeys flags={input} />
            <div className="game-hands acts">
              <ActKey flags={input} flag="jump" look={view.canJump ? undefined : 'idle'} />
              <ActKey
                flags={input}
                flag="fire"
                look={view.hasGun && view.ammo > 0 ? 'ready' : 'idle'}
              />
            </div>
          </>
        )}
        {(phase === 'fight' || phase === 'finale') && (
          <CodeConsole
            chips={phase === 'finale' ? answerChips(config, lang) : gearChips(view)}
            placeholder={phase === 'finale' ? finaleCommand(config, lang) : 'print("gun")'}
            examples={EXAMPLES}
            onCommand={run}
            waits={waits}
            onFocusChange={setTyping}
          />
        )}
      </div>
      {phase === 'intro' && (
        <GameCard
          kind="intro"
          where={config.subtitle[lang]}
          title={title}
          says={config.taunt[lang]}
          way={{ label: FIGHT_TEXTS.begin[lang], onPress: fight.begin }}
          onEscape={onExit}
        >
          <p className="text">{config.intro[lang]}</p>
          <BexiLine>{TEXTS.bexi[lang]}</BexiLine>
          <p className="crib">
            {TEXTS.console[lang]}{' '}
            {TEXTS.crib[lang].split(/( · )/).map((piece) =>
              piece.includes('→') ? (
                <span key={piece} dir="ltr" className="inline-block">
                  {piece}
                </span>
              ) : (
                piece
              ),
            )}
          </p>
        </GameCard>
      )}
      {phase === 'won' && <Won config={config} lang={lang} onExit={onExit} />}
      {phase === 'lost' && (
        <LostCard
          lang={lang}
          again={view.phase2 ? TEXTS.retryPhase2[lang] : undefined}
          onRetry={() => fight.setState(retryArenaState(state, config))}
          onExit={onExit}
        >
          {config.loseLine[lang]}
        </LostCard>
      )}
    </main>
  );
}

const gearChips = ({ hasGun, shield, canJump }: ReturnType<typeof viewOf>): ConsoleChip[] => [
  { command: 'print("gun")', sign: '🔫', label: 'gun', color: '#fb7185', isHad: hasGun },
  { command: 'bullet = 40', sign: '🔸', label: 'bullet=40', color: '#fbbf24' },
  { command: 'print("shield")', sign: '🛡', label: 'shield', color: '#60a5fa', isHad: shield > 0 },
  { command: 'print("jump")', sign: '⤒', label: 'jump', isHad: canJump },
];

function answerChips(config: ArenaBossConfig, lang: Lang): ConsoleChip[] {
  const { mode = 'word', word } = config.finale!;
  return [
    {
      command: finaleCommand(config, lang),
      sign: FINALE_SIGNS[mode],
      label: word[lang === 'fa' ? 0 : 1],
      color: '#fbbf24',
      isWide: true,
    },
  ];
}

function Won({ config, lang, onExit }: Pick<ArenaBossProps, 'config' | 'lang' | 'onExit'>) {
  const { epilogue } = config;
  return (
    <GameCard
      kind="won"
      title={config.winTitle[lang]}
      says={config.winLine[lang]}
      way={{ label: (epilogue ? TEXTS.toTower : FIGHT_TEXTS.toMap)[lang], onPress: onExit }}
    >
      <div className="text">
        <p>{config.winNote[lang]}</p>
        {epilogue && (
          <section>
            <h3 className="mt-2 font-extrabold text-white">{TEXTS.epilogue[lang]}</h3>
            {epilogue.map((line) => (
              <p key={line.en}>{line[lang]}</p>
            ))}
          </section>
        )}
      </div>
    </GameCard>
  );
}
