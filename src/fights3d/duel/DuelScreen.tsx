import { useMemo, useState } from 'react';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { BexiLine, GameCard, GameSays } from '../../gamekit/GameCard.tsx';
import { FoeBar, GameHud, type GameWays, Hearts } from '../../gamekit/GameHud.tsx';
import { ACT_KEYS, SIDEWAYS_KEYS } from '../../gamekit/game-keys.ts';
import { ActKey, SideKeys } from '../../gamekit/HandKeys.tsx';
import { heldFlags } from '../../gamekit/held-flags.ts';
import { type KeyTable, useHeldKeys } from '../../gamekit/held-keys.ts';
import { useLiveView } from '../../gamekit/use-live-view.ts';
import { useWin } from '../../gamekit/use-win.ts';
import { useIsCovered } from '../../kit/key-layers.ts';
import { directionOf, type Lang } from '../../kit/text.ts';
import { LostCard } from '../LostCard.tsx';
import { FightCamera } from '../scene/FightCamera.tsx';
import { FIGHT_TEXTS } from '../texts.ts';
import { DuelScene, MINI_BOSS_PALETTES } from './DuelScene.tsx';
import { DUEL_FLAGS, DUEL_HEARTS, DUEL_HP, type DuelInput, ESCAPE_SECONDS } from './rules.ts';
import { DEFAULT_MINI_BOSS_SKIN, type MiniBossSkin } from './skins.ts';
import { createMiniBossState, type MiniBossDuelState } from './state.ts';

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

type Phase = 'intro' | 'fight' | 'escaping' | 'won' | 'lost';

function phaseOf({ started, over, escapeT }: MiniBossDuelState): Phase {
  if (!started) return 'intro';
  if (over === 'lost') return 'lost';
  if (over === 'none') return 'fight';
  return escapeT > ESCAPE_SECONDS ? 'won' : 'escaping';
}

const viewOf = (g: MiniBossDuelState) => ({ phase: phaseOf(g), hp: g.hp, hearts: g.hearts });

interface MiniBossProps extends GameWays {
  lang: Lang;
  skin?: MiniBossSkin;
}

/** A short fight against one guard, between two puzzles. */
export function Bexi3DMiniBoss(props: MiniBossProps) {
  const { lang, skin = DEFAULT_MINI_BOSS_SKIN, onWin, onExit, skip } = props;
  const [g, setG] = useState(createMiniBossState);
  const input = useMemo(() => heldFlags(DUEL_FLAGS), []);
  const [{ phase, hp, hearts }, sync] = useLiveView(g, viewOf);
  const waits = useIsCovered() && phase === 'fight';
  useHeldKeys(KEYS, input, phase === 'fight' && !waits);
  useWin(onWin, phase === 'won', () => g.over === 'won');

  const begin = () => {
    g.started = true;
    sync();
  };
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
          way={{ label: FIGHT_TEXTS.begin[lang], onPress: begin }}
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
          onRetry={() => setG({ ...createMiniBossState(), started: true })}
          onExit={onExit}
        >
          {TEXTS.lost(skin.title)[lang]}
        </LostCard>
      )}
    </main>
  );
}
