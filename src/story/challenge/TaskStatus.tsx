import { useI18n } from '../../kit/i18n.tsx';
import type { GridRun } from '../../lesson/run/grid-run.ts';
import { useRunState } from '../../lesson/run/use-grid-run.ts';
import { SpeakerPortrait } from '../portraits/SpeakerPortrait.tsx';
import { storyLine } from './texts.ts';

/** Bexi says how the run is going. */
export function TaskStatus({ run }: { run: GridRun }) {
  const { lang } = useI18n();
  const status = useRunState(run, (state) => state.status);
  const bump = useRunState(run, (state) => state.bump);
  const { text, tone } = storyLine(status, bump, lang);
  return (
    <div data-tone={tone} className="task-status">
      <SpeakerPortrait speaker="bexi" size={48} />
      <p role="status" dir="auto">
        {text}
      </p>
    </div>
  );
}
