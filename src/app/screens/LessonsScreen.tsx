import { LessonList } from '../../lesson/list/LessonList.tsx';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

/** The lessons of one level. */
export default function LessonsScreen({ route: { mode }, root }: ScreenProps<RouteOf<'lessons'>>) {
  return (
    <LessonList
      key={mode}
      mode={mode}
      onBack={() => root.go({ name: 'splash', view: 'learn' })}
      onSelect={(choice) =>
        root.go(
          choice.type === 'lesson'
            ? { name: 'lesson', lesson: choice.lesson }
            : { name: choice.type, mode },
        )
      }
    />
  );
}
