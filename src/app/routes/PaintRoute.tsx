import { PaintGame } from '../../minigames/paint/PaintScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function PaintRoute({ root }: ScreenProps) {
  return (
    <PaintGame
      lang={root.lang}
      onExit={() => root.go({ name: 'splash', view: 'stories' })}
      onLogin={() => root.openAccountDialog('login')}
    />
  );
}
