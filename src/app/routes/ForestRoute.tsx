import { ForestGame } from '../../forest/ForestScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function ForestScreen({ root }: ScreenProps) {
  return <ForestGame lang={root.lang} onExit={() => root.go({ name: 'splash' })} />;
}
