import { useEffect, useState } from 'react';
import { DirectionPad } from '../../gamekit/DirectionPad.tsx';
import { GameCanvas } from '../../gamekit/GameCanvas.tsx';
import { BexiLine, GameCard, GameSays } from '../../gamekit/GameCard.tsx';
import { FoeBar, GameHud, type GameWays, Hearts } from '../../gamekit/GameHud.tsx';
import { ACT_KEYS, WAY_KEYS } from '../../gamekit/game-keys.ts';
import { ActKey } from '../../gamekit/TouchKeys.tsx';
import type { KeyTable } from '../../gamekit/use-held-keys.ts';
import { directionOf, type Lang } from '../../kit/text.ts';
import { LostCard } from '../LostCard.tsx';
import { FightCamera } from '../scene/FightCamera.tsx';
import { FIGHT_TEXTS } from '../texts.ts';
import { useFight } from '../use-fight.ts';
import { DEFAULT_LANE_SKIN, type LaneSkin } from './levels.ts';
import { LaneFightScene } from './RescueScene.tsx';
import {
  createLaneFightState,
  FLIGHT_SECONDS,
  LANE_FLAGS,
  LANE_GUARD_COUNT,
  LANE_HEARTS,
  type LaneInput,
} from './rules.ts';
import type { LaneFightState } from './state.ts';
import { LANE_PALETTES } from './themes.ts';

const KEYS: KeyTable<keyof LaneInput> = {
  ...WAY_KEYS,
  ...ACT_KEYS,
  ArrowUp: ['up', 'jump'],
  KeyW: ['up', 'jump'],
  ShiftLeft: 'sneak',
  ShiftRight: 'sneak',
};

const TEXTS = {
  begin: { fa: 'شروعِ مأموریت ▶', en: 'Begin the rescue ▶' },
  bexi: { fa: 'بکسی: «نترس، میام نجاتت می‌دم!»', en: 'Bexi: “Hang on — I’m coming to free you!”' },
  spotted: { fa: 'دیده شدی!', en: 'SPOTTED!' },
  quiet: { fa: 'مخفی', en: 'QUIET' },
  sneak: { fa: 'مخفی', en: 'SNEAK' },
  keys: {
    fa: 'حرکت: ▲▼◄► یا WASD · پرش/جاخالی: Space · شلیک: F · بی‌صدا: Shift',
    en: 'Move: ▲▼◄► or WASD · Jump/dodge: Space · Fire: F · Sneak: Shift',
  },
};

type Phase = 'intro' | 'fight' | 'rescue' | 'won' | 'lost';

function phaseOf({ started, over, endT }: LaneFightState): Phase {
  if (!started) return 'intro';
  if (over === 'lost') return 'lost';
  if (over === 'none') return 'fight';
  return endT > FLIGHT_SECONDS ? 'won' : 'rescue';
}

const viewOf = (g: LaneFightState) => ({
  phase: phaseOf(g),
  hearts: g.hearts,
  killed: g.killed,
  alerted: g.alertAll,
});

interface LaneRescueProps extends GameWays {
  lang: Lang;
  skin?: LaneSkin;
}

/** Ten guards, a cage, and a first shot that wakes them all. */
export function LaneRescueScreen(props: LaneRescueProps) {
  const { lang, skin = DEFAULT_LANE_SKIN, onWin, onExit, skip } = props;
  const { state: g, ...fight } = useFight({
    start: createLaneFightState,
    viewOf,
    flags: LANE_FLAGS,
    keys: KEYS,
    onWin,
  });
  const { view, input, waits, sync } = fight;
  const { phase, hearts, killed, alerted } = view;
  return (
    <main
      dir={directionOf(lang)}
      className="game text-ink"
      style={{ background: LANE_PALETTES[skin.theme].bg }}
    >
      <GameCanvas>
        <FightCamera position={[0, 6, 11]} fov={52} phase={phase} />
        <LaneFightScene
          g={g}
          input={input}
          waits={waits}
          alerted={alerted}
          skin={skin}
          onFrame={sync}
        />
      </GameCanvas>
      <GameHud
        where={skin.subtitle[lang]}
        title={skin.title[lang]}
        foe={
          phase !== 'intro' && (
            <FoeBar
              name={skin.enemyLabel[lang]}
              left={killed}
              of={LANE_GUARD_COUNT}
              badge={phase === 'fight' ? TEXTS[alerted ? 'spotted' : 'quiet'][lang] : undefined}
              colors={['#2dd4a7', '#a7f3d0']}
            />
          )
        }
        skip={skip}
        onExit={onExit}
      >
        <Hearts left={hearts} of={LANE_HEARTS} label={FIGHT_TEXTS.hearts[lang]} />
      </GameHud>
      <div className="game-middle">
        {phase === 'rescue' && (
          <GameSays by={skin.villainName[lang]}>{skin.villainFlee[lang]}</GameSays>
        )}
        {phase === 'fight' && (
          <>
            <p className="game-keyline">{TEXTS.keys[lang]}</p>
            <div className="game-hands way">
              <DirectionPad flags={input} />
            </div>
            <div className="game-hands acts">
              <SneakKey
                // A pause releases everything held, so the key starts anew.
                key={`${waits}`}
                lang={lang}
                onToggle={(on) => input[on ? 'press' : 'release']('sneak')}
              />
              <ActKey flags={input} flag="jump" />
              <ActKey flags={input} flag="fire" look="ready" />
            </div>
          </>
        )}
      </div>
      {phase === 'intro' && (
        <GameCard
          kind="intro"
          where={skin.subtitle[lang]}
          title={skin.introTitle[lang]}
          way={{ label: TEXTS.begin[lang], onPress: fight.begin }}
          onEscape={onExit}
        >
          <div className="text whole">
            <p>{skin.intro[lang]}</p>
            <p>{skin.introLine2[lang]}</p>
          </div>
          <BexiLine>{TEXTS.bexi[lang]}</BexiLine>
        </GameCard>
      )}
      {phase === 'won' && (
        <GameCard
          kind="won"
          title={skin.winTitle[lang]}
          way={{ label: FIGHT_TEXTS.toMap[lang], onPress: onExit }}
        >
          <div className="text">
            <p>{skin.winLine[lang]}</p>
            <p>{skin.winNote[lang]}</p>
          </div>
        </GameCard>
      )}
      {phase === 'lost' && (
        <LostCard
          lang={lang}
          onRetry={() => fight.setState({ ...createLaneFightState(), started: true })}
          onExit={onExit}
        >
          {skin.loseLine[lang]}
        </LostCard>
      )}
    </main>
  );
}

/** Bexi sneaks until the key is pressed again. */
function SneakKey({ lang, onToggle }: { lang: Lang; onToggle: (on: boolean) => void }) {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    // A window that loses the focus releases everything held.
    const stop = () => setOn(false);
    window.addEventListener('blur', stop);
    return () => window.removeEventListener('blur', stop);
  }, []);
  return (
    <button
      type="button"
      aria-pressed={isOn}
      className={isOn ? 'ready' : ''}
      onClick={() => {
        setOn(!isOn);
        onToggle(!isOn);
      }}
    >
      <span className="game-key long">
        {TEXTS.sneak[lang]}
        {isOn && <span>●</span>}
      </span>
    </button>
  );
}
