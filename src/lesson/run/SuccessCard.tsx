import type { ReactNode } from 'react';
import { useResultKeys } from '../../kit/dialog-keys.ts';
import { useI18n } from '../../kit/i18n.tsx';
import './success-card.css';

interface Props {
  /** Leads to the next task; missing after the last one. */
  onNext?: () => void;
  nextLabel: string;
  onStay: () => void;
  /** Further ways to go on. */
  others?: ReactNode;
  /** The stars that were earned, where there are any. */
  stars?: ReactNode;
  /** What there is to say about the success. */
  children: ReactNode;
}

const TITLE = { fa: 'آفرین! مرحله تمام شد', en: 'Well done! Level complete' };
const STAY = { fa: 'همین‌جا می‌مونم', en: 'Stay here' };

/**
 * The small celebration after a solved task: only the stars, Bexi and the way on are bright. Enter
 * and Space go on, Escape stays.
 */
export function SuccessCard({ onNext, nextLabel, onStay, others, stars, children }: Props) {
  const { lang } = useI18n();
  const card = useResultKeys(true, onNext, onStay);

  return (
    <div className="success fixed inset-0 z-result">
      <div
        ref={card}
        role="dialog"
        aria-modal="true"
        aria-labelledby="success-title"
        className="card"
      >
        {/* Bexi looks over the upper edge. */}
        <img src="sprites/bexi-cheer.svg" alt="" className="cheer" />
        <h2 id="success-title">
          <span aria-hidden="true">🎉</span> {TITLE[lang]}
        </h2>
        {stars}
        <div className="lines">{children}</div>
        <div className="ways">
          {onNext && (
            <button
              type="button"
              onClick={onNext}
              className="btn-main min-h-14 w-full text-xl [--accent:var(--color-mint)]"
            >
              {nextLabel}
              <span className="text-base rtl:-scale-x-100">▶</span>
            </button>
          )}
          {others}
          <button type="button" onClick={onStay} className="stay">
            {STAY[lang]}
          </button>
        </div>
      </div>
    </div>
  );
}
