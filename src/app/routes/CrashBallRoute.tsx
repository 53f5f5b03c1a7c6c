import { CrashBall } from '../../minigames/crashball/CrashBallScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function CrashBallRoute({ root }: ScreenProps) {
  return <CrashBall lang={root.lang} onExit={() => root.go({ name: 'splash', view: 'choice' })} />;
}
