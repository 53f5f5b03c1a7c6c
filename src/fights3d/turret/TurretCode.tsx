import '../../gamekit/console.css';
import './turret.css';
import { type CSSProperties, useLayoutEffect, useRef, useState } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { insertSnippet, TURRET_SNIPPETS, TURRET_STARTER_CODE } from './snippets.ts';
import { TURRET_TEXTS } from './texts.ts';

interface TurretCodeProps {
  code: string;
  onCodeChange: (code: string) => void;
  isRunning: boolean;
  /** After a loss the program can be changed, but not run. */
  canRun: boolean;
  onRun: () => void;
  onStop: () => void;
  log: readonly BilingualText[];
}

const lookOf = ({ en }: BilingualText): string =>
  en.startsWith('⛔') ? 'no' : en.startsWith('▶') ? 'ok' : '';

/** The program that aims, with chips that write its lines. */
export function TurretCode(props: TurretCodeProps) {
  const { code, onCodeChange, isRunning, canRun, onRun, onStop, log } = props;
  const { lang } = useI18n();
  const [isOpen, setOpen] = useState(true);
  const editor = useRef<HTMLTextAreaElement>(null);
  const body = useRef<HTMLDivElement>(null);
  const lines = useRef<HTMLDivElement>(null);
  // The last line says what is wrong. In low windows all of the log lies below the edge.
  useLayoutEffect(() => {
    if (log.length === 0) return;
    for (const { current } of [lines, body]) current?.scrollTo(0, current.scrollHeight);
  }, [log]);
  const write = (text: string) => {
    onCodeChange(text);
    editor.current?.focus({ preventScroll: true });
  };
  return (
    <section className="game-console turret-code" aria-label={TURRET_TEXTS.program[lang]}>
      <button
        type="button"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        className="head"
      >
        {TURRET_TEXTS.program[lang]}
        <span className={isRunning ? 'lamp on' : 'lamp'} />
        <span>{isOpen ? '▾' : '▸'}</span>
      </button>
      {isOpen && (
        <div ref={body} className="body">
          <div className="chips">
            {TURRET_SNIPPETS.map(({ code: snippet, color, isLong }) => (
              <button
                key={snippet}
                type="button"
                disabled={isRunning}
                onClick={() => write(insertSnippet(code, snippet))}
                className={isLong ? 'wide' : ''}
                style={{ '--chip': color } as CSSProperties}
              >
                {snippet}
              </button>
            ))}
            <button
              type="button"
              disabled={isRunning}
              onClick={() => write(TURRET_STARTER_CODE)}
              className="had"
            >
              {TURRET_TEXTS.reset[lang]}
            </button>
          </div>
          <textarea
            ref={editor}
            value={code}
            readOnly={isRunning}
            onChange={(event) => onCodeChange(event.target.value)}
            aria-label={TURRET_TEXTS.program[lang]}
            spellCheck={false}
            autoCapitalize="off"
          />
          {isRunning && <p className="note">{TURRET_TEXTS.running[lang]}</p>}
          <div className="runs">
            <button type="button" disabled={isRunning || !canRun} onClick={onRun} className="run">
              {TURRET_TEXTS.run[lang]}
            </button>
            <button type="button" disabled={!isRunning} onClick={onStop}>
              {TURRET_TEXTS.stop[lang]}
            </button>
          </div>
          <div ref={lines} className={`log ${log.length ? '' : 'examples'}`} aria-live="polite">
            {log.length === 0 && <p>{TURRET_TEXTS.emptyLog[lang]}</p>}
            {log.map((line, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: lines only move up
              <p key={index} className={lookOf(line)}>
                {line[lang]}
              </p>
            ))}
          </div>
        </div>
      )}
    </section>
  );
}
