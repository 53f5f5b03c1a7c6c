import { StatsPage } from '../../hub/stats/StatsPage.tsx';
import type { ScreenProps } from '../root.ts';

export default function StatsRoute({ root }: ScreenProps) {
  return <StatsPage onBack={() => root.go({ name: 'splash' })} />;
}
