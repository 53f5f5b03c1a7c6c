import { Bexi3DView } from '../../adventure3d/AdventureScreen.tsx';
import type { LevelScreenProps, LevelScreens } from '../../adventure3d/level-screens.ts';
import { fetched } from '../../kit/fetched.tsx';
import type { ScreenProps } from '../root.ts';

const fights = () => import('./adventure-fights.tsx');
const leaveOf = ({ onExit }: LevelScreenProps) => onExit;

/** The fights and runs on the adventure's road. */
const LEVEL_SCREENS: LevelScreens = {
  duel: fetched(async () => (await fights()).DuelLevel, leaveOf),
  falseKing: fetched(async () => (await fights()).FalseKingLevel, leaveOf),
  lane: fetched(async () => (await fights()).LaneLevel, leaveOf),
  arena: fetched(async () => (await fights()).ArenaLevel, leaveOf),
  runner: fetched(async () => (await import('./adventure-runs.tsx')).RunnerLevel, leaveOf),
  turret: fetched(async () => (await fights()).TurretLevel, leaveOf),
};

export default function AdventureRoute({ root }: ScreenProps) {
  return <Bexi3DView screens={LEVEL_SCREENS} onExit={() => root.go({ name: 'splash' })} />;
}
