import { lessonsForMode } from '../../content/lessons/level-lessons.ts';
import { useAppBack } from '../../kit/app-back.ts';
import { SkipButton } from '../../kit/SkipButton.tsx';
import { LessonPlayer } from '../../lesson/player/LessonPlayer.tsx';
import { getStars } from '../../progress/star-store.ts';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

/** A lesson of a level, which may be skipped. */
export default function LessonRoute({ route: { lesson }, root }: ScreenProps<RouteOf<'lesson'>>) {
  const toList = () => root.go({ name: 'lessons', mode: lesson.mode });
  useAppBack(() => {
    toList();
    return true;
  });
  const toNext = () => {
    const lessons = lessonsForMode(lesson.mode);
    const place = lessons.findIndex(({ id }) => id === lesson.id);
    const next = place < 0 ? undefined : lessons[place + 1];
    if (next) root.go({ name: 'lesson', lesson: next });
    else toList();
  };
  return (
    <LessonPlayer
      lesson={lesson}
      onBack={toList}
      onNext={toNext}
      skipButton={
        <SkipButton
          key={lesson.id}
          id={`lesson:${lesson.id}`}
          isSolved={() => getStars(lesson.id) > 0}
          onSkip={toNext}
          inline
        />
      }
    />
  );
}
