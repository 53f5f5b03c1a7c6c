import { useI18n } from '../../kit/i18n.tsx';
import type { PuzzleMap } from '../levels/level.ts';
import { goalText, hintText } from './goal-text.ts';
import { StepArrow } from './PuzzleHands.tsx';
import { TEXTS } from './texts.ts';
import type { PuzzleHelp } from './use-puzzle-help.ts';

interface PuzzleHelpButtonProps {
  help: PuzzleHelp;
  map: PuzzleMap;
  isRunning: boolean;
  /** Missing for a level without a solution. */
  onDemo: (() => void) | undefined;
}

/** The help with the goal, a hint and Bexi's demo. */
export function PuzzleHelpButton({ help, map, isRunning, onDemo }: PuzzleHelpButtonProps) {
  const { lang } = useI18n();
  return (
    <div className="puzzle-help">
      <button
        type="button"
        title={TEXTS.help[lang]}
        aria-expanded={help.isOpen}
        onClick={help.toggle}
        data-calling={help.isCalling || undefined}
        className="game-pill"
      >
        <span aria-hidden="true">{lang === 'fa' ? '؟' : '?'}</span>
        <span className="phone:sr-only low:sr-only">{TEXTS.help[lang]}</span>
      </button>
      {help.isCalling && (
        <div className="pointer">
          <StepArrow at="below" />
          <p>{TEXTS.getHelp[lang]}</p>
        </div>
      )}
      {help.isOpen && (
        <section
          aria-label={TEXTS.help[lang]}
          // In a small window it would hide what the program does.
          className={`panel ${isRunning ? 'phone:hidden low:hidden' : ''}`}
        >
          <h2>{TEXTS.goal[lang]}</h2>
          <p>{goalText(map)[lang]}</p>
          <h2>{TEXTS.hint[lang]}</h2>
          <p>{hintText(map)[lang]}</p>
          {onDemo && (
            <button
              type="button"
              onClick={onDemo}
              disabled={isRunning}
              data-calling={help.needsDemo || undefined}
              className="btn-main w-full px-4"
            >
              <span aria-hidden="true">🎬</span> {TEXTS.show[lang]}
            </button>
          )}
        </section>
      )}
    </div>
  );
}
