import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { BexiLine, GameCard, GameSays } from '../../gamekit/GameCard.tsx';
import { FoeBar, GameHud, type GameWays, Hearts } from '../../gamekit/GameHud.tsx';
import { ACT_KEYS, SIDEWAYS_KEYS } from '../../gamekit/game-keys.ts';
import { ActKey, SideKeys } from '../../gamekit/TouchKeys.tsx';
import type { KeyTable } from '../../gamekit/use-held-keys.ts';
import { directionOf, type Lang } from '../../kit/text.ts';
import { escapePhase } from '../escape.ts';
import { LostCard } from '../LostCard.tsx';
import { FightCamera } from '../scene/FightCamera.tsx';
import { FIGHT_TEXTS } from '../texts.ts';
import { useFight } from '../use-fight.ts';
import { DEFAULT_MINI_BOSS_SKIN, type MiniBossSkin } from './bosses.ts';
import { DuelScene } from './MiniBossScene.tsx';
import {
  createMiniBossState,
  DUEL_FLAGS,
  DUEL_HEARTS,
  DUEL_HP,
  type DuelInput,
  ESCAPE_SECONDS,
} from './rules.ts';
import type { MiniBossDuelState } from './state.ts';
import { MINI_BOSS_PALETTES } from './themes.ts';

const KEYS: KeyTable<keyof DuelInput> = { ...SIDEWAYS_KEYS, ...ACT_KEYS };

const TEXTS = {
  where: { fa: 'مینی‌باس', en: 'Mini-boss' },
  bexi: { fa: 'بکسی: «همین‌جا جلوت رو می‌گیرم!»', en: 'Bexi: “I’ll stop you right here!”' },
  keys: {
    fa: 'حرکت: ◄► یا A/D · پرش برای جاخالی: Space · شلیک: F',
    en: 'Move: ◄► or A/D · Jump to dodge: Space · Fire: F',
  },
  lost: (title: MiniBossSkin['title']) => ({
    fa: `جان‌هات تموم شد، ولی ${title.fa} هنوز اون‌جاست. بریم دوباره؟`,
    en: `Out of hearts — but ${title.en} is still there. Go again?`,
  }),
};

const viewOf = (g: MiniBossDuelState) => ({
  phase: escapePhase(g, ESCAPE_SECONDS),
  hp: g.hp,
  hearts: g.hearts,
});

interface MiniBossProps extends GameWays {
  lang: Lang;
  skin?: MiniBossSkin;
}

/** A short fight against one guard, between two puzzles. */
export function Bexi3DMiniBoss(props: MiniBossProps) {
  const { lang, skin = DEFAULT_MINI_BOSS_SKIN, onWin, onExit, skip } = props;
  const { state: g, ...fight } = useFight({
    start: createMiniBossState,
    viewOf,
    flags: DUEL_FLAGS,
    keys: KEYS,
    onWin,
  });
  const { view, input, waits, sync } = fight;
  const { phase, hp, hearts } = view;
  const title = skin.title[lang];
  const toMap = { label: FIGHT_TEXTS.toMap[lang], onPress: onExit };
  return (
    <main
      dir={directionOf(lang)}
      className="game text-ink"
      style={{ background: MINI_BOSS_PALETTES[skin.theme ?? 'forest'].bg }}
    >
      <GameCanvas>
        <FightCamera position={[0, 6, 10]} fov={50} phase={phase} />
        <DuelScene g={g} input={input} waits={waits} skin={skin} onFrame={sync} />
      </GameCanvas>
      <GameHud
        where={TEXTS.where[lang]}
        title={title}
        foe={phase !== 'intro' && <FoeBar name={skin.short[lang]} left={hp} of={DUEL_HP} />}
        skip={skip}
        onExit={onExit}
      >
        <Hearts left={hearts} of={DUEL_HEARTS} label={FIGHT_TEXTS.hearts[lang]} />
      </GameHud>
      <div className="game-middle">
        {phase === 'escaping' && <GameSays by={title}>{skin.flee[lang]}</GameSays>}
        {phase === 'fight' && (
          <>
            <p className="game-keyline">{TEXTS.keys[lang]}</p>
            <SideKeys flags={input} />
            <div className="game-hands acts">
              <ActKey flags={input} flag="jump" />
              <ActKey flags={input} flag="fire" look="ready" />
            </div>
          </>
        )}
      </div>
      {phase === 'intro' && (
        <GameCard
          kind="intro"
          where={title}
          title={skin.subtitle[lang]}
          says={skin.taunt[lang]}
          way={{ label: FIGHT_TEXTS.begin[lang], onPress: fight.begin }}
          onEscape={onExit}
        >
          <p className="text whole">{skin.intro[lang]}</p>
          <BexiLine>{TEXTS.bexi[lang]}</BexiLine>
        </GameCard>
      )}
      {phase === 'won' && (
        <GameCard kind="won" title={skin.winTitle[lang]} way={toMap}>
          <div className="text">
            <p>{skin.winLine[lang]}</p>
            <p>{skin.winNote[lang]}</p>
          </div>
        </GameCard>
      )}
      {phase === 'lost' && (
        <LostCard
          lang={lang}
          onRetry={() => fight.setState({ ...createMiniBossState(), started: true })}
          onExit={onExit}
        >
          {TEXTS.lost(skin.title)[lang]}
        </LostCard>
      )}
    </main>
  );
}
