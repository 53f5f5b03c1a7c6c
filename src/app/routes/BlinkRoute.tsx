import { BlinkGame } from '../../minigames/blink/BlinkScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function BlinkRoute({ root }: ScreenProps) {
  return (
    <BlinkGame
      lang={root.lang}
      onExit={() => root.go({ name: 'splash', view: 'stories' })}
      onLogin={() => root.openAccountDialog('login')}
    />
  );
}
