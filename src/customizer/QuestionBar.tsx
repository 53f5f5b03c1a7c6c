import { useEffect, useId, useRef } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import type { Question } from './question.ts';

interface Props {
  question: Question;
  onDone: () => void;
}

/** Takes the place of the buttons that raised the question, with the safe answer where Save was. */
export function QuestionBar({ question: { text, yes, no }, onDone }: Props) {
  const { lang } = useI18n();
  const textId = useId();
  const safe = useRef<HTMLButtonElement>(null);

  useEffect(() => {
    const before = document.activeElement;
    safe.current!.focus();
    return () => {
      if (before instanceof HTMLElement) before.focus();
    };
  }, []);

  return (
    <div role="alertdialog" aria-labelledby={textId} className="look-foot look-ask">
      <p id={textId}>{text[lang]}</p>
      {yes && (
        <button
          type="button"
          onClick={() => {
            onDone();
            yes.act();
          }}
          className="look-quiet"
        >
          {yes.name[lang]}
        </button>
      )}
      <button ref={safe} type="button" onClick={onDone} className="look-quiet look-keep">
        {no[lang]}
      </button>
    </div>
  );
}
