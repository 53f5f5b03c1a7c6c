import { VimbyApp } from '../../action3d/course/CourseScreen.tsx';
import type { ScreenProps } from '../root.ts';

export default function CourseRoute({ root }: ScreenProps) {
  return <VimbyApp onExit={() => root.go({ name: 'splash' })} />;
}
