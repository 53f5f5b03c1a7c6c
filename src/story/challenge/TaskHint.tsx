import { useState } from 'react';
import type { StoryChallenge } from '../../content/story/story.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { textWithCode } from '../../kit/text.ts';
import { ProgramText } from '../../lesson/program/ProgramText.tsx';

const TEXTS = {
  title: { fa: 'کد بکسی', en: "Bexi's code" },
  offer: {
    fa: 'برای راهنمایی بزن — اولش یه نکته، بار دوم جواب کامل',
    en: 'Tap for a hint — first a nudge, then the full answer',
  },
  hint: { fa: 'راهنما', en: 'Hint' },
  showAnswer: { fa: 'جواب رو نشون بده', en: 'Show answer' },
  hide: { fa: 'پنهان', en: 'Hide' },
  nudge: { fa: 'راهنمایی', en: 'Hint' },
  answer: { fa: 'جواب کامل', en: 'Full answer' },
};

/** First a nudge, then the full answer, then neither. */
export function TaskHint({ hint, solution }: StoryChallenge) {
  const { lang } = useI18n();
  const [level, setLevel] = useState(0);
  const top = solution ? 2 : 1;
  const label = level === 0 ? TEXTS.hint : level === 1 && solution ? TEXTS.showAnswer : TEXTS.hide;
  return (
    <>
      <header className="task-head">
        <h2>{TEXTS.title[lang]}</h2>
        {(hint || solution) && (
          <button
            type="button"
            title={TEXTS.offer[lang]}
            onClick={() => setLevel((level + 1) % (top + 1))}
            className="pill"
          >
            💡 {label[lang]}
          </button>
        )}
      </header>
      {level >= 1 && hint && (
        <section className="task-tip">
          <h3>💡 {TEXTS.nudge[lang]}</h3>
          <p>{textWithCode(hint, lang)}</p>
        </section>
      )}
      {level === 2 && solution && (
        <section className="task-tip">
          <h3>✅ {TEXTS.answer[lang]}</h3>
          <pre dir="ltr">
            <ProgramText code={solution[lang]} />
          </pre>
        </section>
      )}
    </>
  );
}
