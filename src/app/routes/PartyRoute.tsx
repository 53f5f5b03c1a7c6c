import { PartyGame } from '../../minigames/party/PartyScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function PartyScreen({ root }: ScreenProps) {
  return <PartyGame lang={root.lang} onExit={() => root.go({ name: 'splash' })} />;
}
