import { useState } from 'react';
import { toPersianDigits } from './digits.ts';
import { useI18n } from './i18n.tsx';
import { SKIP_CHANCES, skipsLeft, spendSkip } from './skips.ts';
import { directionOf } from './text.ts';

interface SkipButtonProps {
  /** Names the level among all levels of the program, as "lesson:" and the lesson's id. */
  id: string;
  /** The chance is spent: the screen goes on to the next level. */
  onSkip: () => void;
}

/** Offers to skip a level the child can't solve, while a chance is left on this device. */
export function SkipButton({ id, onSkip }: SkipButtonProps) {
  const { lang } = useI18n();
  const [asking, setAsking] = useState(false);
  const left = skipsLeft();
  if (left === 0) return null;

  const fa = lang === 'fa';
  const skip = () => {
    setAsking(false);
    if (spendSkip(id)) onSkip();
  };

  return (
    <div dir={directionOf(lang)} className="fixed bottom-3.5 left-3.5 z-skip">
      {asking ? (
        <div
          role="dialog"
          aria-labelledby="skip-question"
          className="flex max-w-[290px] flex-col gap-2 rounded-card bg-white p-4 text-ink shadow-card ring-1 ring-ink/10"
        >
          <p id="skip-question" className="mb-1 font-semibold">
            {fa
              ? `از یکی از فرصت‌هات استفاده کنی و بری مرحله‌ی بعد؟ (${toPersianDigits(left - 1)} فرصت می‌مونه)`
              : `Use a chance and move on to the next level? (${left - 1} left after this)`}
          </p>
          <button type="button" onClick={skip} className="btn-main px-4">
            {fa ? 'آره، برو بعدی' : 'Yes, next level'}
          </button>
          <button
            type="button"
            onClick={() => setAsking(false)}
            className="min-h-12 rounded-full px-4 font-semibold text-ink-soft hover:bg-ink/5"
          >
            {fa ? 'نه، خودم حلش می‌کنم' : "No, I'll solve it"}
          </button>
        </div>
      ) : (
        <button
          type="button"
          onClick={() => setAsking(true)}
          title={
            fa
              ? `${toPersianDigits(SKIP_CHANCES)} فرصت داری که از مرحله‌ها رد بشی`
              : `You have ${SKIP_CHANCES} chances to skip levels`
          }
          className="min-h-12 rounded-full bg-white px-4 font-semibold text-ink shadow-card ring-1 ring-ink/10 hover:bg-cream"
        >
          {'🎟️ '}
          {fa ? `فرصت (${toPersianDigits(left)})` : `Chance (${left})`}
        </button>
      )}
    </div>
  );
}
