import { useRef } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import { useInSight } from '../../kit/use-in-sight.ts';
import type { GridRun } from '../../lesson/run/grid-run.ts';
import { isMiss } from '../../lesson/run/run-status.ts';
import { useRunState } from '../../lesson/run/use-grid-run.ts';
import { SpeakerPortrait } from '../portraits/SpeakerPortrait.tsx';
import { storyLine } from './texts.ts';

/** Bexi says how the run is going. */
export function TaskStatus({ run }: { run: GridRun }) {
  const { lang } = useI18n();
  const status = useRunState(run, (state) => state.status);
  const bump = useRunState(run, (state) => state.bump);
  const { text, tone } = storyLine(status, bump, lang);
  // An open hint may have pushed it out of the window.
  const place = useRef<HTMLDivElement>(null);
  useInSight(place, isMiss(status));
  return (
    <div ref={place} data-tone={tone} className="task-status">
      <SpeakerPortrait speaker="bexi" size={48} />
      <p role="status" dir="auto">
        {text}
      </p>
    </div>
  );
}
