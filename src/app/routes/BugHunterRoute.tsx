import { BugHunter } from '../../minigames/bugs/BugHunterScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function BugHunterRoute({ root }: ScreenProps) {
  return <BugHunter onExit={() => root.go({ name: 'splash' })} />;
}
