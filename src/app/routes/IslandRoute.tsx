import { IslandGame } from '../../action3d/island/IslandScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function IslandRoute({ root }: ScreenProps) {
  return <IslandGame onExit={() => root.go({ name: 'splash', view: 'stories' })} />;
}
