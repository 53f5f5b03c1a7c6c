import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { QuizQuestion } from '../../content/quiz.ts';
import { useI18n } from '../../kit/i18n.tsx';
import './quiz.css';

const TEXTS = {
  question: { fa: 'سؤال', en: 'Question' },
  hint: { fa: '💡 راهنما', en: '💡 Hint' },
  hide: { fa: 'پنهان', en: 'Hide' },
  right: { fa: '✓ درست! آفرین!', en: '✓ Correct! Well done!' },
  wrong: { fa: '✗ نه، دوباره فکر کن.', en: '✗ No, think again.' },
};

/** The same in both languages. */
const LABELS = ['الف', 'ب', 'ج', 'د'];

/** Long enough to read why an answer is right. */
const READING_MS = 1200;

interface Props {
  quiz: QuizQuestion;
  onCorrect: () => void;
}

/** One question with its answers; a wrong one explains itself, and the child chooses again. */
export function StoryQuiz({ quiz, onCorrect }: Props) {
  const { lang } = useI18n();
  const [chosen, setChosen] = useState<number>();
  const [isHintOpen, setHintOpen] = useState(false);
  const answer = chosen === undefined ? undefined : quiz.options[chosen];
  const isRight = answer?.correct === true;

  const reportRight = useEffectEvent(onCorrect);
  useEffect(() => {
    if (!isRight) return;
    const timer = setTimeout(() => reportRight(), READING_MS);
    return () => clearTimeout(timer);
  }, [isRight]);

  const reply = useRef<HTMLParagraphElement>(null);
  // In low windows the card scrolls.
  useEffect(() => {
    if (chosen !== undefined) reply.current?.scrollIntoView({ block: 'nearest' });
  }, [chosen]);

  return (
    <div className="quiz-layer">
      <section className="quiz">
        <header>
          <h2>
            ❓ <span className="caps">{TEXTS.question[lang]}</span>
          </h2>
          {quiz.hint && (
            <button
              type="button"
              aria-expanded={isHintOpen}
              onClick={() => setHintOpen(!isHintOpen)}
            >
              {(isHintOpen ? TEXTS.hide : TEXTS.hint)[lang]}
            </button>
          )}
        </header>
        <p className="asked">{quiz.question[lang]}</p>
        {isHintOpen && quiz.hint && <p className="tip">💡 {quiz.hint[lang]}</p>}
        <div className="options">
          {quiz.options.map((option, index) => (
            <button
              key={option.en}
              type="button"
              disabled={isRight && index !== chosen}
              data-answer={index === chosen ? (isRight ? 'right' : 'wrong') : undefined}
              onClick={() => !isRight && setChosen(index)}
            >
              <b>{LABELS[index] ?? index + 1}.</b> <bdi>{option[lang]}</bdi>
            </button>
          ))}
        </div>
        <p
          ref={reply}
          role="status"
          data-answer={answer && (isRight ? 'right' : 'wrong')}
          className="reply"
        >
          {answer && (answer.feedback ?? (isRight ? TEXTS.right : TEXTS.wrong))[lang]}
        </p>
      </section>
    </div>
  );
}
