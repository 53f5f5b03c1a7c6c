import { MineHunter } from '../../minigames/mines/MineHunterScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function MineHunterRoute({ root }: ScreenProps) {
  return <MineHunter onExit={() => root.go({ name: 'splash' })} />;
}
