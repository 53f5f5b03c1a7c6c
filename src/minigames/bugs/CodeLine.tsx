import { type ReactNode, useEffect, useId, useRef } from 'react';
import { formatCount } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';
import { ProgramText } from '../../lesson/program/ProgramText.tsx';

/** `bug` has been found, `mended` works again. */
export type LineLook = 'plain' | 'running' | 'crossed' | 'bug' | 'mended';

interface Props {
  lang: Lang;
  /** From 1. */
  number: number;
  text: string;
  look: LineLook;
  isRunning: boolean;
  isShaking: boolean;
  /** The robot ran into something here. */
  isBump: boolean;
  /** Missing while there is nothing to find. */
  onTap?: () => void;
}

const LINE = { fa: 'خط', en: 'line' };

const MARKS: Partial<Record<LineLook, ReactNode>> = { bug: '🐞', mended: '✅', crossed: '❌' };

/** A line of the program, as a key to press. */
export function CodeLine({ lang, number, text, look, isRunning, isShaking, isBump, onTap }: Props) {
  const code = useId();
  const key = useRef<HTMLButtonElement>(null);
  // Without smooth scrolling: the next line may run before it ends.
  useEffect(() => {
    if (isRunning) key.current?.scrollIntoView({ block: 'nearest' });
  }, [isRunning]);
  const shown = formatCount(number, lang);
  return (
    <button
      ref={key}
      type="button"
      disabled={!onTap}
      onClick={onTap}
      aria-label={`${LINE[lang]} ${shown}`}
      aria-describedby={code}
      className={`code-line ${look} ${isShaking ? 'shaking' : ''}`}
    >
      <span className="number">{shown}</span>
      <code
        id={code}
        dir={lang === 'fa' ? 'rtl' : 'ltr'}
        style={{ paddingInlineStart: `${text.search(/\S/)}em` }}
      >
        <ProgramText code={text.trim()} />
      </code>
      {isBump && <span>💥</span>}
      {MARKS[look] && <span>{MARKS[look]}</span>}
    </button>
  );
}
