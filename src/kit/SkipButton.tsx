import { useRef, useState } from 'react';
import { useDialog } from './dialog-keys.ts';
import { toPersianDigits } from './digits.ts';
import { useDismiss } from './dismiss.ts';
import { useI18n } from './i18n.tsx';
import { useIsCovered } from './key-layers.ts';
import { SKIP_CHANCES, skipsLeft, spendSkip, wasSkipped } from './skips.ts';
import { directionOf } from './text.ts';
import { useInSight } from './use-in-sight.ts';

const TEXTS = {
  question: (left: number) => ({
    fa: `از یکی از فرصت‌هات استفاده کنی و بری مرحله‌ی بعد؟ (${toPersianDigits(left)} فرصت می‌مونه)`,
    en: `Use a chance and move on to the next level? (${left} left after this)`,
  }),
  freeQuestion: {
    fa: 'بری مرحله‌ی بعد؟ این بار از فرصت‌هات کم نمی‌شه.',
    en: 'Move on to the next level? It costs no chance this time.',
  },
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
  /** The screen goes on to the next level. */
  onSkip: () => void;
  /** The child has solved the level before: going on costs no chance. */
  isSolved?: () => boolean;
  /** Sits among the buttons of its screen instead of in the window's corner. */
  inline?: boolean;
}

/**
 * Offers to skip a level the child can't solve, while a chance is left on this device. It hides
 * while anything covers the level.
 */
export function SkipButton({ id, onSkip, isSolved = () => false, inline }: SkipButtonProps) {
  const { lang } = useI18n();
  const area = useRef<HTMLDivElement>(null);
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  useDismiss(area, isAsking, close);
  const isCovered = useIsCovered('skip');
  const left = skipsLeft();
  if (left === 0) return null;

  const skip = () => {
    close();
    if (isSolved() || spendSkip(id)) onSkip();
  };

  return (
    <div
      ref={area}
      dir={directionOf(lang)}
      className={`${inline ? 'relative' : 'fixed bottom-3.5 left-3.5 z-skip'} ${isCovered ? 'invisible' : ''}`}
    >
      <button
        type="button"
        aria-expanded={isAsking}
        onClick={({ currentTarget, detail }) => {
          // A finger or mouse press gives up the focus. Otherwise, after a "No", the Space meant to
          // jump would ask again, and the next one would skip the level.
          if (detail > 0) currentTarget.blur();
          setAsking(!isAsking);
        }}
        title={TEXTS.offer[lang]}
        className={
          inline
            ? 'pill whitespace-nowrap'
            : 'min-h-12 rounded-full bg-white px-4 font-semibold text-ink shadow-card ring-1 ring-ink/10 hover:bg-cream'
        }
      >
        <span className="sign">🎟️</span> <span className="words">{TEXTS.chances(left)[lang]}</span>
      </button>
      {isAsking && (
        <SkipQuestion
          question={
            isSolved() || wasSkipped(id) ? TEXTS.freeQuestion[lang] : TEXTS.question(left - 1)[lang]
          }
          onYes={skip}
          onNo={close}
        />
      )}
    </div>
  );
}

interface QuestionProps {
  question: string;
  onYes: () => void;
  onNo: () => void;
}

function SkipQuestion({ question, onYes, onNo }: QuestionProps) {
  const { lang } = useI18n();
  const panel = useDialog(onNo, 'skip');
  // A column that has been scrolled may have its button, but not the room above it, in sight.
  useInSight(panel, true);
  return (
    <div
      ref={panel}
      role="dialog"
      aria-label={question}
      className="absolute bottom-full left-0 z-10 mb-2 flex w-72 flex-col gap-2 rounded-card bg-white p-4 text-ink shadow-card ring-1 ring-ink/10"
    >
      <p className="mb-1 font-semibold">{question}</p>
      <button type="button" onClick={onYes} className="btn-main px-4">
        {TEXTS.yes[lang]}
      </button>
      <button
        type="button"
        onClick={onNo}
        className="min-h-12 rounded-full px-4 font-semibold text-ink-soft hover:bg-ink/5"
      >
        {TEXTS.no[lang]}
      </button>
    </div>
  );
}
