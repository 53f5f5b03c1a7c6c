import { PartyGame } from '../../minigames/party/PartyScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function PartyRoute({ root }: ScreenProps) {
  return <PartyGame lang={root.lang} onExit={() => root.go({ name: 'splash' })} />;
}
