import { useI18n } from '../../kit/i18n.tsx';
import type { GridRun } from './grid-run.ts';
import { isMiss } from './run-status.ts';
import type { TellStatus, Tone } from './status-line.ts';
import { useRunState } from './use-grid-run.ts';

/** The classes for the light look, then for the dark one. */
const TONES: Record<Tone, string> = {
  muted: 'text-ink-soft pro:text-night-soft',
  cyan: 'font-semibold text-cyan-800 pro:text-cyan-300',
  amber: 'font-semibold text-amber-900 pro:text-amber-300',
  emerald: 'font-extrabold text-emerald-900 pro:text-emerald-300',
  rose: 'font-extrabold text-rose-900 pro:text-rose-300',
};

/** The state of the run in one line; Bexi's bubble says what went wrong. */
export function StatusLine({ run, tell }: { run: GridRun; tell: TellStatus }) {
  const { lang } = useI18n();
  const status = useRunState(run, (state) => state.status);
  const bump = useRunState(run, (state) => state.bump);
  const { text, tone } = tell(status, bump, lang);
  return (
    <p role="status" dir="auto" className={`status-line ${TONES[tone]}`}>
      {!isMiss(status) && <span>{text}</span>}
    </p>
  );
}
