import { useEffect, useId, useRef } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import type { Question } from './question.ts';

interface Props {
  question: Question;
  onDone: () => void;
}

/** Takes the place of the buttons that raised the question, with the safe answer where Save was. */
export function QuestionBar({ question, onDone }: Props) {
  const { text, yes, no } = question;
  const { lang } = useI18n();
  const textId = useId();
  const safe = useRef<HTMLButtonElement>(null);

  useEffect(() => {
    const before = document.activeElement;
    return () => {
      if (before instanceof HTMLElement) before.focus();
    };
  }, []);
  // An answer may raise the next question.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question takes the focus
  useEffect(() => safe.current!.focus(), [question]);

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
