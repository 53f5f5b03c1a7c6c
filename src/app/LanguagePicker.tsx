import { useId, useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { useKeyLayer } from '../kit/key-layers.ts';
import { hasChosenLanguage } from '../kit/language.ts';
import type { Lang } from '../kit/text.ts';

/** Asks for the language on the very first run, above everything else; a choice is the only way on. */
export function LanguagePicker() {
  const { setLang } = useI18n();
  const [asks, setAsks] = useState(() => !hasChosenLanguage());
  const titleId = useId();
  // Its keys are the browser's own, and what lies beneath gets none.
  useKeyLayer('language', () => false, asks);
  if (!asks) return null;

  const choose = (lang: Lang) => {
    setLang(lang);
    setAsks(false);
  };
  return (
    <div className="fixed inset-0 z-language grid place-items-center overflow-y-auto bg-ink/70 p-4">
      <div
        role="dialog"
        aria-modal="true"
        aria-labelledby={titleId}
        className="flex w-full max-w-md flex-col items-center rounded-card bg-white px-6 py-8 text-center text-ink shadow-card transition duration-200 motion-safe:starting:scale-95 motion-safe:starting:opacity-0"
      >
        <img src="sprites/robot.svg" alt="" width={64} height={64} />
        <div id={titleId}>
          <h2 dir="rtl" lang="fa" className="mt-3 text-2xl font-extrabold">
            زبان رو انتخاب کن
          </h2>
          <p dir="ltr" lang="en" className="text-lg text-ink-soft">
            Choose your language
          </p>
        </div>
        {/* One order in both directions. */}
        <div dir="rtl" className="mt-6 grid w-full grid-cols-2 gap-3">
          <button type="button" lang="fa" onClick={() => choose('fa')} className="btn-main text-xl">
            فارسی
          </button>
          <button
            type="button"
            lang="en"
            onClick={() => choose('en')}
            className="btn-main text-xl [--accent:var(--color-sky)]"
          >
            English
          </button>
        </div>
        <p dir="rtl" lang="fa" className="mt-5 text-base text-ink-soft">
          بعداً هم از منو عوضش می‌کنی ·{' '}
          <bdi lang="en" className="inline-block">
            You can change it later in the menu
          </bdi>
        </p>
      </div>
    </div>
  );
}
