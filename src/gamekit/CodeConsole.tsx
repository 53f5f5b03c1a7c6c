import './console.css';
import { type CSSProperties, type FormEvent, useLayoutEffect, useRef, useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import type { ConsoleChip, ConsoleReply } from './console-text.ts';

interface CodeConsoleProps {
  chips: readonly ConsoleChip[];
  placeholder: string;
  /** Shown until the first command. */
  examples: readonly string[];
  onCommand: (text: string) => ConsoleReply;
  /** The game pauses while the child types. */
  waits: boolean;
  onFocusChange: (hasFocus: boolean) => void;
}

interface LogLine extends ConsoleReply {
  readonly id: number;
  readonly isTyped: boolean;
}

const TITLE = { fa: '💻 کنسولِ کد', en: '💻 Code console' };
const PAUSED = { fa: '⏸ بازی صبر می‌کنه', en: '⏸ paused' };
const RUN = { fa: 'اجرا', en: 'Run' };
const LOG_LENGTH = 7;
/** In such windows an open console would cover Bexi and the keys, so it starts folded. */
const SMALL_WINDOW = '(width < 40rem), (height < 24rem)';

/** Calls gear by one-line commands: typed, or by a tap on a chip. */
export function CodeConsole(props: CodeConsoleProps) {
  const { chips, placeholder, examples, onCommand, waits, onFocusChange } = props;
  const { lang } = useI18n();
  const [isOpen, setOpen] = useState(() => !matchMedia(SMALL_WINDOW).matches);
  const [text, setText] = useState('');
  const [lines, setLines] = useState<readonly LogLine[]>([]);
  const log = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (lines.length > 0) log.current?.scrollTo(0, log.current.scrollHeight);
  }, [lines]);

  const run = (command: string) => {
    const reply = onCommand(command);
    setLines((before) => {
      const id = (before.at(-1)?.id ?? 0) + 1;
      const added = [
        { id, text: `> ${command}`, ok: true, isTyped: true },
        { id: id + 1, ...reply, isTyped: false },
      ];
      return [...before, ...added].slice(-LOG_LENGTH);
    });
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    const command = text.trim();
    if (!command) return;
    setText('');
    run(command);
  };

  return (
    <section className={`game-console ${waits ? 'waits' : ''}`} aria-label={TITLE[lang]}>
      <button
        type="button"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
        className="head"
      >
        <span className="title">{TITLE[lang]}</span>
        {waits ? <span className="pause">{PAUSED[lang]}</span> : <span>{isOpen ? '▾' : '▸'}</span>}
      </button>
      {isOpen && (
        <div className="body">
          <div className="chips">
            {chips.map(({ command, sign, label, color, isHad, isWide }) => (
              <button
                key={command}
                type="button"
                title={command}
                onClick={() => run(command)}
                className={`${isHad ? 'had' : ''} ${isWide ? 'wide' : ''}`}
                style={color ? ({ '--chip': color } as CSSProperties) : undefined}
              >
                <span aria-hidden="true">{sign}</span> {label}
              </button>
            ))}
          </div>
          <div ref={log} className={`log ${lines.length ? '' : 'examples'}`} aria-live="polite">
            {lines.length === 0 && examples.map((example) => <p key={example}>{example}</p>)}
            {lines.map(({ id, text: line, ok, isTyped }) => (
              <p key={id} className={isTyped ? 'typed' : ok ? 'ok' : 'no'}>
                {line}
              </p>
            ))}
          </div>
          <form onSubmit={submit}>
            <input
              value={text}
              onChange={(event) => setText(event.target.value)}
              onFocus={() => onFocusChange(true)}
              onBlur={({ currentTarget }) => {
                // If only the window loses the focus, the child still counts as typing here.
                if (document.activeElement !== currentTarget) onFocusChange(false);
              }}
              onKeyDown={(event) => event.key === 'Escape' && event.currentTarget.blur()}
              placeholder={placeholder}
              aria-label={TITLE[lang]}
              spellCheck={false}
              autoCapitalize="off"
              autoComplete="off"
            />
            <button type="submit" aria-label={RUN[lang]} className="run">
              ▶
            </button>
          </form>
        </div>
      )}
    </section>
  );
}
