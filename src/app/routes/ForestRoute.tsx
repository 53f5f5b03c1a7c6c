import { ForestGame } from '../../forest/ForestScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function ForestRoute({ root }: ScreenProps) {
  return <ForestGame lang={root.lang} onExit={() => root.go({ name: 'splash' })} />;
}
