import { useEffect, useTransition } from 'react';
import { WaitSign } from '../../kit/WaitSign.tsx';
import { LessonList } from '../../lesson/list/LessonList.tsx';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

/** How long to wait before preparing a lesson: by then the list is drawn and responds. */
const PREPARE_DELAY_MS = 300;

/** Fetches and starts what a lesson needs, while the child still chooses one. */
async function prepareLesson() {
  try {
    await import('./LessonRoute.tsx');
    const { warmUpGraphics } = await import('../../lesson/run/graphics-warm-up.ts');
    await warmUpGraphics();
  } catch {
    // The lesson itself retries whatever fails here, and reports it.
  }
}

/** The lessons of one level. */
export default function LessonListRoute({
  route: { mode },
  root,
}: ScreenProps<RouteOf<'lessons'>>) {
  // Without a transition React shows its loading screen for a third of a second at least.
  const [isOpening, open] = useTransition();
  useEffect(() => {
    const timer = setTimeout(prepareLesson, PREPARE_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <>
      <LessonList
        key={mode}
        mode={mode}
        onBack={() => root.go({ name: 'splash', view: 'learn' })}
        onSelect={(choice) =>
          open(() =>
            root.go(
              choice.type === 'lesson'
                ? { name: 'lesson', lesson: choice.lesson }
                : { name: choice.type, mode },
            ),
          )
        }
      />
      {isOpening && <WaitSign />}
    </>
  );
}
