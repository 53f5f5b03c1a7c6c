import { TreasureGame } from '../../minigames/treasure/TreasureScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function TreasureRoute({ root }: ScreenProps) {
  return (
    <TreasureGame
      lang={root.lang}
      onExit={() => root.go({ name: 'splash', view: 'stories' })}
      onLogin={() => root.openAccountDialog('login')}
    />
  );
}
