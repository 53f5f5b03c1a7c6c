import { useState } from 'react';
import { useChildState } from '../../account/use-child-state.ts';
import { useAppBack } from '../../kit/app-back.ts';
import { CourseLevel } from './CourseLevelScreen.tsx';
import { CoursePicker } from './CoursePicker.tsx';
import { COURSE_LEVELS } from './levels/levels.ts';
import { loadCourseProgress, saveCourseResult } from './progress.ts';

/** A course in three levels, over gaps, barrels and moving platforms. */
export function VimbyApp({ onExit }: { onExit?: () => void }) {
  const [progress, setProgress] = useChildState(loadCourseProgress);
  const [open, setOpen] = useState<{ index: number; attempt: number }>();
  const level = open && COURSE_LEVELS[open.index]!;
  const openLevel = (index: number) =>
    setOpen((before) => ({ index, attempt: (before?.attempt ?? 0) + 1 }));
  const toLevels = () => setOpen(undefined);
  useAppBack(() => {
    if (open) toLevels();
    return open !== undefined;
  });

  if (!open || !level) {
    return <CoursePicker progress={progress} onOpen={openLevel} onExit={onExit} />;
  }
  const { index, attempt } = open;
  return (
    <CourseLevel
      level={level}
      attempt={attempt}
      onFinish={(run) => setProgress(saveCourseResult(progress, level.id, run))}
      onExit={onExit ?? toLevels}
      onRetry={() => openLevel(index)}
      onNext={index + 1 < COURSE_LEVELS.length ? () => openLevel(index + 1) : undefined}
      onLevels={toLevels}
    />
  );
}
