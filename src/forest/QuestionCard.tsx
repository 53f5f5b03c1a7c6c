import './question.css';
import { type CSSProperties, type KeyboardEvent, useMemo } from 'react';
import { useDialog } from '../kit/dialog-keys.ts';
import { moveFocus } from '../kit/gamepad.ts';
import { directionOf, type Lang } from '../kit/text.ts';
import { FOREST_CHAPTER_THEMES } from './chapters.ts';
import { Drawing } from './Drawing.tsx';
import type { ForestQuiz } from './questions/ask.ts';
import { drawBossFigure } from './scene/bosses.ts';
import type { Brush } from './scene/brush.ts';
import { drawGuard } from './scene/gates.ts';
import { TEXTS } from './texts.ts';

/** Python code has a box of its own; the words below it follow their language's direction. */
function QuestionText({ text, codeLines }: { text: string; codeLines: number }) {
  const lines = text.split('\n');
  const code = lines.slice(0, codeLines);
  const longest = Math.max(...code.map((line) => line.length));
  return (
    <div className="ask">
      {codeLines > 0 && (
        <pre dir="ltr" style={{ '--longest': longest } as CSSProperties}>
          <code>{code.join('\n')}</code>
        </pre>
      )}
      <p dir="auto" className="text-match-parent">
        {lines.slice(codeLines).join('\n')}
      </p>
    </div>
  );
}

interface QuestionCardProps {
  lang: Lang;
  chapter: number;
  quiz: ForestQuiz;
  isBoss: boolean;
  onPick: (option: number) => void;
}

/** The arrows go through the options in their order, which in Persian runs to the left. */
const waysOf = (lang: Lang): Partial<Record<string, 1 | -1>> => ({
  ArrowDown: 1,
  ArrowUp: -1,
  ArrowRight: lang === 'fa' ? -1 : 1,
  ArrowLeft: lang === 'fa' ? 1 : -1,
});

/** The question of a gate or boss. */
export function QuestionCard({ lang, chapter, quiz, isBoss, onPick }: QuestionCardProps) {
  const { q, picked } = quiz;
  const theme = FOREST_CHAPTER_THEMES[chapter - 1]!;
  // Nothing but an answer closes it.
  const card = useDialog<HTMLElement>(() => {}, 'result');
  const isMissed = picked !== undefined && picked !== q.answer;

  const drawAsker = useMemo(
    () => (c: Brush) => {
      if (isBoss) {
        c.translate(0, 118);
        c.scale(1.25, 1.25);
        drawBossFigure(c, chapter, 0.4);
      } else {
        c.translate(0, 224);
        c.scale(1.72, 1.72);
        drawGuard(c, theme);
      }
    },
    [isBoss, chapter, theme],
  );

  const hearKey = (event: KeyboardEvent) => {
    // A key still held from the game is no answer.
    if (event.repeat && event.key !== 'Tab') {
      event.preventDefault();
      return;
    }
    const way = waysOf(lang)[event.key];
    if (!way) return;
    event.preventDefault();
    moveFocus(way);
  };

  const lookOf = (option: number) => {
    if (picked === undefined) return '';
    if (option === picked) return isMissed ? 'bad' : 'good';
    return option === q.answer ? 'told' : 'dim';
  };

  return (
    <>
      <div className="forest-veil" />
      <section
        ref={card}
        role="dialog"
        aria-modal="true"
        aria-label={TEXTS.guard[lang]}
        dir={directionOf(lang)}
        className="forest-quiz"
        style={{ '--accent': theme.accent } as CSSProperties}
        onKeyDown={hearKey}
      >
        <Drawing
          draw={drawAsker}
          width={isBoss ? 230 : 110}
          height={isBoss ? 150 : 108}
          label={isBoss ? theme.bossName[lang] : undefined}
          className={isBoss ? 'asker boss' : 'asker'}
        />
        {/* It has the focus at first: a button would take the key that is still pressed. */}
        <h2 tabIndex={-1} ref={(title) => title?.focus({ preventScroll: true })}>
          {TEXTS.guard[lang]}
        </h2>
        <QuestionText text={q.q[lang]} codeLines={q.codeLines} />
        <div className="picks">
          {q.options.map((option, place) => (
            <button
              key={option.en}
              type="button"
              aria-disabled={picked !== undefined}
              onClick={() => onPick(place)}
              className={lookOf(place)}
            >
              <span dir="auto">{option[lang]}</span>
            </button>
          ))}
        </div>
        {isMissed && (
          // Screen readers tell it with the right answer, which comes a moment later.
          <p dir="auto" className="tip text-match-parent">
            💡 {q.hint[lang]}
          </p>
        )}
      </section>
    </>
  );
}
