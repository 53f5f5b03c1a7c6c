import { nextInPack } from '../../content/special/packs.ts';
import { useAppBack } from '../../kit/app-back.ts';
import { LessonPlayer } from '../../lesson/player/LessonPlayer.tsx';
import { recordDailyWin } from '../../progress/daily-challenge.ts';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

/** A special level; after the last one of its pack the child chooses the next. */
export default function SpecialLessonRoute({
  route: { lesson, mode },
  root,
}: ScreenProps<RouteOf<'specialLesson'>>) {
  const toLevels = () => root.go({ name: 'special', mode });
  useAppBack(() => {
    toLevels();
    return true;
  });
  const toNext = () => {
    const next = nextInPack(lesson.id);
    if (next) root.go({ name: 'specialLesson', lesson: next, mode });
    else toLevels();
  };
  return (
    <LessonPlayer
      lesson={lesson}
      onBack={toLevels}
      onNext={toNext}
      onSolved={() => recordDailyWin(lesson.id)}
    />
  );
}
