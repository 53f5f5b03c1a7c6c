/** The fights on the adventure's road, each with the record that its level names. */
import type { LevelScreenProps } from '../../adventure3d/level-screens.ts';
import { Bexi3DArenaBoss } from '../../fights3d/arena/ArenaScreen.tsx';
import { ARENA_BOSSES } from '../../fights3d/arena/bosses.ts';
import { LANE_SKINS } from '../../fights3d/lane-rescue/levels.ts';
import { LaneRescueScreen } from '../../fights3d/lane-rescue/RescueScreen.tsx';
import { MINI_BOSS_SKINS } from '../../fights3d/mini-boss/bosses.ts';
import { Bexi3DMiniBoss } from '../../fights3d/mini-boss/MiniBossScreen.tsx';
import { TURRET_LEVELS } from '../../fights3d/turret/levels.ts';
import { TurretLevelScreen } from '../../fights3d/turret/TurretLevelScreen.tsx';
import { useI18n } from '../../kit/i18n.tsx';

export { Bexi3DBoss as FalseKingLevel } from '../../fights3d/false-king/FalseKingScreen.tsx';

/** The captive to free is the piece that the level gives back. */
export function DuelLevel({ level, ...ways }: LevelScreenProps) {
  const { lang } = useI18n();
  const skin = MINI_BOSS_SKINS[level.miniBoss!];
  const [piece] = level.pieces;
  return (
    <Bexi3DMiniBoss
      {...ways}
      lang={lang}
      skin={skin && { ...skin, piece: piece?.type ?? skin.piece }}
    />
  );
}

export function LaneLevel({ level, ...ways }: LevelScreenProps) {
  const { lang } = useI18n();
  return <LaneRescueScreen {...ways} lang={lang} skin={LANE_SKINS[level.sceneId!]} />;
}

export function ArenaLevel({ level, ...ways }: LevelScreenProps) {
  const { lang } = useI18n();
  return <Bexi3DArenaBoss {...ways} lang={lang} config={ARENA_BOSSES[level.sceneId!]!} />;
}

export function TurretLevel({ level, ...ways }: LevelScreenProps) {
  const { lang } = useI18n();
  return <TurretLevelScreen {...ways} lang={lang} config={TURRET_LEVELS[level.sceneId!]!} />;
}
