import { Suspense } from 'react';
import { fetched } from '../../kit/fetched.tsx';
import type { GridRun } from './grid-run.ts';
import { useRunState } from './use-grid-run.ts';

const VoiceSettingsPanel = fetched(
  async () => (await import('../voice/VoiceSettingsPanel.tsx')).VoiceSettingsPanel,
);

/** The voice panel over the world of a run, whose robot listens. */
export function RunVoice({ run, onClose }: { run: GridRun; onClose: () => void }) {
  const world = useRunState(run, (state) => state.world);
  const view = useRunState(run, () => run.view);
  return (
    <Suspense>
      <VoiceSettingsPanel world={world} renderer={view} onClose={onClose} />
    </Suspense>
  );
}
