import { Suspense } from 'react';
import { fetched } from '../../kit/fetched.tsx';
import { WaitSign } from '../../kit/WaitSign.tsx';
import type { GridRun } from './grid-run.ts';
import { useRunState } from './use-grid-run.ts';

const RobotCustomizer = fetched(
  async () => (await import('../../customizer/RobotCustomizer.tsx')).RobotCustomizer,
);

/** The customizer over the world of a run, which shows every change at once. */
export function RunCustomizer({ run, onClose }: { run: GridRun; onClose: () => void }) {
  const view = useRunState(run, () => run.view);
  return (
    <Suspense fallback={<WaitSign />}>
      <RobotCustomizer liveRenderer={view} onClose={onClose} />
    </Suspense>
  );
}
