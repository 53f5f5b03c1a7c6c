import { ClassroomScreen } from '../../classroom/school/ClassroomScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function ClassroomRoute({ root }: ScreenProps) {
  return <ClassroomScreen onBack={() => root.go({ name: 'splash' })} />;
}
