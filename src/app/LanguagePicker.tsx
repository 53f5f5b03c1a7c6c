import { useEffect, useId, useRef } from 'react';
import { rememberFocus } from '../kit/focusable.ts';
import { useI18n } from '../kit/i18n.tsx';
import { useKeyLayer } from '../kit/key-layers.ts';
import type { Lang } from '../kit/text.ts';

/** Asks for the language on the very first run, above everything else; a choice is the only way on. */
export function LanguagePicker({ onChosen }: { onChosen: () => void }) {
  const { setLang } = useI18n();
  const titleId = useId();
  const panel = useRef<HTMLDivElement>(null);
  useEffect(rememberFocus, []);

  // The dialog doesn't take the focus by itself. The first key that would act on the page beneath
  // it moves the focus to its buttons instead.
  useKeyLayer(
    'language',
    ({ key, repeat, target }) => {
      const presses = key === 'Enter' || key === ' ';
      // A key still held from the intro is no answer.
      if (panel.current?.contains(target as Node)) return presses && repeat;
      if (!presses && key !== 'Tab' && !key.startsWith('Arrow')) return false;
      if (!repeat) panel.current?.querySelector('button')?.focus();
      return true;
    },
    true,
    panel,
  );

  const choose = (lang: Lang) => {
    setLang(lang);
    onChosen();
  };
  return (
    <div className="fixed inset-0 z-language grid place-items-center overflow-y-auto bg-ink/70 p-4">
      <div
        ref={panel}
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
        {/* The buttons keep their order in both writing directions. */}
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
          بعداً هم از منو عوضش می‌کنی
          {/* For screen readers alone: each text has its own line, where the dot would dangle. */}
          <span className="sr-only"> · </span>
          <bdi lang="en" className="block">
            You can change it later in the menu
          </bdi>
        </p>
      </div>
    </div>
  );
}
