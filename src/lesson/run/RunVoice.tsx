import { VoiceSettingsPanel } from '../program/VoiceSettingsPanel.tsx';
import type { GridRun } from './grid-run.ts';
import { useRunState } from './use-grid-run.ts';

/** The voice panel over the world of a run, whose robot listens. */
export function RunVoice({ run, onClose }: { run: GridRun; onClose: () => void }) {
  const world = useRunState(run, (state) => state.world);
  const view = useRunState(run, () => run.view);
  return <VoiceSettingsPanel world={world} renderer={view} onClose={onClose} />;
}
