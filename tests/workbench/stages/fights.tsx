import { Bexi3DArenaBoss } from '../../../src/fights3d/arena/Bexi3DArenaBoss.tsx';
import { ARENA_BOSSES } from '../../../src/fights3d/arena/bosses.ts';
import { Bexi3DBoss } from '../../../src/fights3d/boss/Bexi3DBoss.tsx';
import { LaneRescueScreen } from '../../../src/fights3d/lane/LaneRescueScreen.tsx';
import { LANE_SKINS } from '../../../src/fights3d/lane/skins.ts';
import { Bexi3DMiniBoss } from '../../../src/fights3d/miniboss/Bexi3DMiniBoss.tsx';
import { MINI_BOSS_SKINS } from '../../../src/fights3d/miniboss/skins.ts';
import { TURRET_LEVELS } from '../../../src/fights3d/turret/levels.ts';
import { TurretLevelScreen } from '../../../src/fights3d/turret/TurretLevelScreen.tsx';
import { useGamepadNavigation } from '../../../src/kit/gamepad.ts';
import { I18nProvider, useI18n } from '../../../src/kit/i18n.tsx';

const id = new URLSearchParams(location.search).get('fight') ?? 'rook';

/** One fight by itself: `&fight=` rook, king, guards, or the id of a duel, rescue, arena or turret. */
function Stage() {
  const { lang } = useI18n();
  useGamepadNavigation();
  const ways = {
    lang,
    onWin: () => document.body.setAttribute('data-won', 'yes'),
    onExit: () => document.body.replaceChildren('out'),
  };
  if (id === 'king') return <Bexi3DBoss {...ways} />;
  if (id === 'guards') return <LaneRescueScreen {...ways} />;
  const [arena, lane, turret] = [ARENA_BOSSES[id], LANE_SKINS[id], TURRET_LEVELS[id]];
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
