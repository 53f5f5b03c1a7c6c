import { useI18n } from '../../kit/i18n.tsx';
import type { LearnTheme } from '../list/learn-theme.ts';
import type { GridRun } from './grid-run.ts';
import type { TellStatus, Tone } from './status-line.ts';
import { useRunState } from './use-grid-run.ts';

/** The colours of each tone on a light page, then on a dark one. */
const TONES: Record<Tone, readonly [light: string, dark: string]> = {
  muted: ['bg-white text-ink-soft', 'bg-slate-800 text-slate-300'],
  cyan: ['bg-cyan-50 text-cyan-900', 'bg-cyan-950 text-cyan-200'],
  amber: ['bg-amber-100 text-amber-950', 'bg-amber-950 text-amber-200'],
  emerald: ['bg-emerald-100 text-emerald-900', 'bg-emerald-950 text-emerald-200'],
  rose: ['bg-rose-100 text-rose-900', 'bg-rose-950 text-rose-200'],
};

/** What went wrong makes Bexi wonder, so that nobody has to read to see it. */
const FACES: Partial<Record<Tone, string>> = {
  amber: 'sprites/bexi-wonders.svg',
  rose: 'sprites/bexi-wonders.svg',
};

interface Props {
  run: GridRun;
  theme: LearnTheme;
  tell: TellStatus;
  className?: string;
}

/** Bexi tells how the run stands. A long text grows upwards, so that nothing moves. */
export function StatusBar({ run, theme, tell, className = '' }: Props) {
  const { lang } = useI18n();
  const status = useRunState(run, (state) => state.status);
  const bump = useRunState(run, (state) => state.bump);
  const { text, tone } = tell(status, bump, lang);
  const colors = TONES[tone][theme.kind === 'pro' ? 1 : 0];
  const weight = status.kind === 'success' || status.kind === 'lost' ? 'font-extrabold' : '';

  return (
    <footer
      className={`relative z-1 flex h-18 items-end justify-center gap-2 px-3 py-3 ${className}`}
    >
      <img
        src={FACES[tone] ?? 'sprites/robot.svg'}
        alt=""
        width={44}
        height={44}
        className="shrink-0"
      />
      <p
        key={status.kind}
        role="status"
        className={`min-w-0 rounded-3xl px-5 py-2 leading-snug font-semibold shadow-card transition duration-200 motion-safe:starting:scale-90 ${colors} ${weight}`}
      >
        {text}
      </p>
    </footer>
  );
}
