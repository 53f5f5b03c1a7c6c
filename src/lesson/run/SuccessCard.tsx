import type { ReactNode } from 'react';
import { useResultKeys } from '../../kit/dialog.ts';
import { useI18n } from '../../kit/i18n.tsx';

interface Props {
  /** Leads to the next task; missing after the last one. */
  onNext?: () => void;
  nextLabel: string;
  onStay: () => void;
  /** Further ways to go on. */
  others?: ReactNode;
  /** What there is to tell of the success. */
  children: ReactNode;
}

const TITLE = { fa: 'آفرین! مرحله تمام شد', en: 'Well done! Level complete' };
const STAY = { fa: 'همین‌جا می‌مونم', en: 'Stay here' };

/** Beams of light behind the card, fading out towards the edges. */
const SUNBURST =
  'bg-[repeating-conic-gradient(rgb(255_255_255/0.3)_0_10deg,transparent_10deg_20deg)] [mask-image:radial-gradient(circle,black,transparent_70%)]';

/** A movement that shoots a little over its end and comes back. */
export const SPRING = 'ease-[cubic-bezier(0.3,1.6,0.5,1)]';

/** The small feast after a solved task; Enter and Space go on, Escape stays. */
export function SuccessCard({ onNext, nextLabel, onStay, others, children }: Props) {
  const { lang } = useI18n();
  useResultKeys(true, onNext, onStay);

  return (
    <div className="fixed inset-0 z-dialog overflow-y-auto bg-[rgb(76_58_158/0.75)] backdrop-blur-xs transition-opacity duration-200 starting:opacity-0">
      <div className="relative grid min-h-full place-items-center overflow-hidden px-4 pt-32 pb-4">
        <div className={`absolute size-[64rem] ${SUNBURST}`} />
        <div
          className={`relative w-full max-w-md transition duration-300 motion-safe:starting:scale-60 ${SPRING}`}
        >
          {/* Bexi jumps up from behind the card. */}
          <img
            src="sprites/bexi-cheer.svg"
            alt=""
            className={`absolute inset-x-0 -top-27 mx-auto h-38 transition delay-150 duration-500 motion-safe:starting:translate-y-28 ${SPRING}`}
          />
          <div
            role="dialog"
            aria-modal="true"
            aria-labelledby="success-title"
            className="relative flex flex-col items-center gap-2 rounded-card bg-white p-6 text-center text-ink shadow-card"
          >
            <p className="absolute -top-10 left-4 text-6xl leading-none">🎉</p>
            <h2 id="success-title" className="text-3xl font-extrabold text-balance">
              {TITLE[lang]}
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
              {STAY[lang]}
            </button>
          </div>
        </div>
      </div>
    </div>
  );
}
