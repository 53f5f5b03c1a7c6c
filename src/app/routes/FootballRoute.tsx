import { FootballGame } from '../../minigames/football/FootballScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function FootballRoute({ root }: ScreenProps) {
  return (
    <FootballGame
      lang={root.lang}
      onExit={() => root.go({ name: 'splash', view: 'stories' })}
      onLogin={() => root.openAccountDialog('login')}
    />
  );
}
