import { useEffect, useState } from 'react';
import type { CourseDef } from './level-record.ts';
import { closeCourseRun, openCourseRun } from './rules/run.ts';
import { loadPhysics } from './rules/track.ts';
import type { CourseRun } from './state.ts';

/** A fresh run of a level for every attempt; none until the physics engine has loaded. */
export function useCourseRun(level: CourseDef, attempt: number): CourseRun | undefined {
  const [run, setRun] = useState<CourseRun>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt is another run
  useEffect(() => {
    let isLeft = false;
    let opened: CourseRun | undefined;
    loadPhysics().then(() => {
      if (isLeft) return;
      opened = openCourseRun(level);
      setRun(opened);
    });
    return () => {
      isLeft = true;
      setRun(undefined);
      if (opened) closeCourseRun(opened);
    };
  }, [level, attempt]);
  return run;
}
