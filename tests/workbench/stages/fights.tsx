/*
 * Runs a single fight chosen by the page's query. The id is read once on load, and Stage looks for
 * it among the arena bosses, rescue skins and turrets in that order; an id found in none of them
 * goes to the mini-boss screen. The fights share one set of props, with which a win marks the
 * document body, while exit and skip put a word in place of the fight.
 */
import { useState } from 'react';
import { Bexi3DArenaBoss } from '../../../src/fights3d/arena/ArenaScreen.tsx';
import { ARENA_BOSSES } from '../../../src/fights3d/arena/bosses.ts';
import { Bexi3DBoss } from '../../../src/fights3d/false-king/FalseKingScreen.tsx';
import { LANE_SKINS } from '../../../src/fights3d/lane-rescue/levels.ts';
import { LaneRescueScreen } from '../../../src/fights3d/lane-rescue/RescueScreen.tsx';
import { MINI_BOSS_SKINS } from '../../../src/fights3d/mini-boss/bosses.ts';
import { Bexi3DMiniBoss } from '../../../src/fights3d/mini-boss/MiniBossScreen.tsx';
import { TURRET_LEVELS, type TurretLevelConfig } from '../../../src/fights3d/turret/levels.ts';
import { TurretLevelScreen } from '../../../src/fights3d/turret/TurretLevelScreen.tsx';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';
import { SkipButton } from '../../../src/kit/SkipButton.tsx';

const search = new URLSearchParams(location.search);
const id = search.get('fight') ?? 'rook';

/** A turret with a single wave of this many bots. */
function shortTurret(count: number): TurretLevelConfig {
  // The spreads copy the level and its first wave, so the shared table is left unchanged. With a
  // count of 3, the one wave has 3 bots and otherwise the settings of the first.
  const turret = TURRET_LEVELS[id]!;
  return { ...turret, waves: [{ ...turret.waves[0]!, count }] };
}

/**
 * One fight by itself: `&fight=` rook, king, guards, or the id of a duel, rescue, arena or turret;
 * `&bots=` how many come to a turret, in one wave.
 */
function Stage() {
  const { lang } = useI18n();
  useGamepadNavigation();
  const [isOut, setOut] = useState(false);
  if (isOut) return 'out';
  const ways = {
    lang,
    onWin: () => document.body.setAttribute('data-won', 'yes'),
    onExit: () => setOut(true),
    skip: <SkipButton id={`3d:${id}`} onSkip={() => setOut(true)} inline />,
  };
  // These two ids are answered before the tables are asked; guards is the rescue screen without a
  // skin.
  if (id === 'king') return <Bexi3DBoss {...ways} />;
  if (id === 'guards') return <LaneRescueScreen {...ways} />;
  const [arena, lane] = [ARENA_BOSSES[id], LANE_SKINS[id]];
  // Null and an empty value are both falsy and keep the turret's full list of waves.
  const bots = search.get('bots');
  const turret = bots ? shortTurret(Number(bots)) : TURRET_LEVELS[id];
  if (arena) return <Bexi3DArenaBoss {...ways} config={arena} />;
  if (lane) return <LaneRescueScreen {...ways} skin={lane} />;
  if (turret) return <TurretLevelScreen {...ways} config={turret} />;
  return <Bexi3DMiniBoss {...ways} skin={MINI_BOSS_SKINS[id]} />;
}

export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
