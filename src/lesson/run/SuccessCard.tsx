import type { ReactNode } from 'react';
import { useResultKeys } from '../../kit/dialog.ts';
import { useI18n } from '../../kit/i18n.tsx';

interface Props {
  /** Missing after the last task. */
  onNext?: () => void;
  nextLabel: string;
  onStay: () => void;
  /** Further ways to go on. */
  others?: ReactNode;
  /** What there is to tell of the success. */
  children: ReactNode;
}

/** Beams of light behind the card, fading out towards the edges. */
const SUNBURST =
  'bg-[repeating-conic-gradient(rgb(255_255_255/0.3)_0_10deg,transparent_10deg_20deg)] [mask-image:radial-gradient(circle,black,transparent_70%)]';

/** Shoots a little over its end and comes back. */
export const SPRING = 'ease-[cubic-bezier(0.3,1.6,0.5,1)]';

/** The small feast after a solved task; Enter and Space go on, Escape stays. */
export function SuccessCard({ onNext, nextLabel, onStay, others, children }: Props) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  useResultKeys(true, onNext, onStay);

  return (
    <div className="fixed inset-0 z-dialog overflow-y-auto bg-[rgb(76_58_158/0.75)] backdrop-blur-xs transition-opacity duration-200 starting:opacity-0">
      <div className="relative grid min-h-full place-items-center overflow-hidden px-4 pt-32 pb-4">
        <div className={`absolute size-[64rem] ${SUNBURST}`} />
        <div
          role="dialog"
          aria-modal="true"
          aria-labelledby="success-title"
          className={`relative flex w-full max-w-md flex-col items-center gap-2 rounded-card bg-white px-6 pt-14 pb-6 text-center text-ink shadow-card transition duration-300 motion-safe:starting:scale-60 ${SPRING}`}
        >
          <div className="absolute -top-26">
            <p className="absolute bottom-2 -left-16 text-6xl leading-none">🎉</p>
            <img
              src="sprites/bexi-cheering.svg"
              alt=""
              className={`h-38 transition delay-150 duration-500 motion-safe:starting:translate-y-20 ${SPRING}`}
            />
          </div>
          <h2 id="success-title" className="text-3xl font-extrabold text-balance">
            {fa ? 'آفرین! مرحله تمام شد' : 'Well done! Level complete'}
          </h2>
          {children}
          {onNext && (
            <button
              type="button"
              ref={(button) => button?.focus({ preventScroll: true })}
              onClick={onNext}
              className="btn-main mt-3 min-h-16 w-full text-2xl [--accent:var(--color-mint)]"
            >
              {nextLabel}
            </button>
          )}
          {others}
          <button type="button" onClick={onStay} className="btn-quiet w-full">
            {fa ? 'همین‌جا می‌مونم' : 'Stay here'}
          </button>
        </div>
      </div>
    </div>
  );
}
