import { Bexi3DView } from '../../adventure3d/Bexi3DView.tsx';
import type { LevelScreens } from '../../adventure3d/level-screens.ts';
import type { ScreenProps } from '../root.ts';

/** The fights and runs on the adventure's road. */
const LEVEL_SCREENS: LevelScreens = {};

export default function AdventureScreen({ root }: ScreenProps) {
  return <Bexi3DView screens={LEVEL_SCREENS} onExit={() => root.go({ name: 'splash' })} />;
}
