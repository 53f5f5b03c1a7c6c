import { lazy, Suspense } from 'react';
import type { GridRun } from './grid-run.ts';

const RobotCustomizer = lazy(() =>
  import('../../customizer/RobotCustomizer.tsx').then((module) => ({
    default: module.RobotCustomizer,
  })),
);

/** The customizer over the world of a run, which wears every change at once. */
export const RunCustomizer = ({ run, onClose }: { run: GridRun; onClose: () => void }) => (
  <Suspense>
    <RobotCustomizer liveRenderer={run.view} onClose={onClose} />
  </Suspense>
);
