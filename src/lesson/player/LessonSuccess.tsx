import { starText } from '../../engine/stars.ts';
import { useResultKeys } from '../../kit/dialog.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { GridRun } from '../run/grid-run.ts';
import { useRunState } from '../run/use-grid-run.ts';
import type { LessonWin } from './lesson-result.ts';
import { winLines } from './lesson-texts.ts';

interface Props {
  run: GridRun<LessonWin>;
  onNext: () => void;
}

/** The small feast after a solved lesson. */
export function LessonSuccess({ run, onNext }: Props) {
  const status = useRunState(run, (state) => state.status);
  if (status.kind !== 'success') return null;
  return <SuccessCard win={status} onNext={onNext} onStay={() => run.stay()} />;
}

interface CardProps {
  win: LessonWin;
  onNext: () => void;
  onStay: () => void;
}

function SuccessCard({ win, onNext, onStay }: CardProps) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  useResultKeys(true, onNext, onStay);

  return (
    <div className="fixed inset-0 z-dialog grid animate-[fade-in_0.2s] place-items-center overflow-y-auto bg-ink/55 p-4 backdrop-blur-sm">
      <div
        role="dialog"
        aria-modal="true"
        aria-labelledby="success-title"
        className="relative flex w-full max-w-md animate-[pop-in_0.3s] flex-col items-center gap-3 rounded-card bg-white px-6 py-6 text-center text-ink shadow-card"
      >
        <p className="text-6xl leading-none">🎉</p>
        <h2 id="success-title" className="text-3xl font-extrabold">
          {fa ? 'آفرین! مرحله تمام شد' : 'Well done! Level complete'}
        </h2>
        <p
          role="img"
          aria-label={`${win.stars}/3`}
          className="animate-[pop-in_0.5s] text-6xl leading-tight"
        >
          {starText(win.stars)}
        </p>
        {winLines(win, lang).map((line) => (
          <p key={line}>{line}</p>
        ))}
        <button
          type="button"
          ref={(button) => button?.focus({ preventScroll: true })}
          onClick={onNext}
          className="btn-main w-full text-xl"
        >
          {fa ? 'مرحله‌ی بعد ▶' : 'Next level ▶'}
        </button>
        <button type="button" onClick={onStay} className="btn-quiet w-full">
          {fa ? 'همین‌جا می‌مونم' : 'Stay here'}
        </button>
      </div>
    </div>
  );
}
