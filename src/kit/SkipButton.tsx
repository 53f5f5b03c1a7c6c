import { useState } from 'react';
import { toPersianDigits } from './digits.ts';
import { useI18n } from './i18n.tsx';
import { SKIP_CHANCES, skipsLeft, spendSkip } from './skips.ts';
import { directionOf } from './text.ts';

const TEXTS = {
  question: (left: number) => ({
    fa: `از یکی از فرصت‌هات استفاده کنی و بری مرحله‌ی بعد؟ (${toPersianDigits(left)} فرصت می‌مونه)`,
    en: `Use a chance and move on to the next level? (${left} left after this)`,
  }),
  yes: { fa: 'آره، برو بعدی', en: 'Yes, next level' },
  no: { fa: 'نه، خودم حلش می‌کنم', en: "No, I'll solve it" },
  offer: {
    fa: `${toPersianDigits(SKIP_CHANCES)} فرصت داری که از مرحله‌ها رد بشی`,
    en: `You have ${SKIP_CHANCES} chances to skip levels`,
  },
  chances: (left: number) => ({
    fa: `فرصت (${toPersianDigits(left)})`,
    en: `Chance (${left})`,
  }),
};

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
            {TEXTS.question(left - 1)[lang]}
          </p>
          <button type="button" onClick={skip} className="btn-main px-4">
            {TEXTS.yes[lang]}
          </button>
          <button
            type="button"
            onClick={() => setAsking(false)}
            className="min-h-12 rounded-full px-4 font-semibold text-ink-soft hover:bg-ink/5"
          >
            {TEXTS.no[lang]}
          </button>
        </div>
      ) : (
        <button
          type="button"
          onClick={() => setAsking(true)}
          title={TEXTS.offer[lang]}
          className="min-h-12 rounded-full bg-white px-4 font-semibold text-ink shadow-card ring-1 ring-ink/10 hover:bg-cream"
        >
          🎟️ {TEXTS.chances(left)[lang]}
        </button>
      )}
    </div>
  );
}
