import type { ReactNode } from 'react';
import { handleEditorKey, insertText } from './editor-keys.ts';
import type { TextRule } from './program-input.ts';
import type { ZoomDirection } from './zoom-router.ts';

const SYMBOLS = [':', '_', '"', '=', ',', '<', '>', '+', '-', '*', '/', '[', ']', '#'];

interface Props {
  disabled: boolean;
  /** Asks for a rule to be applied at the selection. */
  onRule: (rule: TextRule) => void;
  onZoom: (direction: ZoomDirection) => void;
}

/** Indentation and symbols that a touch keyboard hides. */
export function CodeKeyBar({ disabled, onRule, onZoom }: Props) {
  const tab = (shiftKey: boolean) => () =>
    onRule((...selection) => handleEditorKey({ key: 'Tab', shiftKey }, ...selection));
  const insert = (text: string, back?: number) => () =>
    onRule((_text, start, end) => insertText(start, end, text, back));

  return (
    <div
      role="toolbar"
      aria-label="keys"
      dir="ltr"
      className="flex gap-1 overflow-x-auto bg-night-sheet p-2 pb-1 [scrollbar-width:none]"
      // A press must not take the focus, and with it the keyboard, from the text.
      onPointerDown={(event) => event.preventDefault()}
      onMouseDown={(event) => event.preventDefault()}
    >
      <Key label="indent" disabled={disabled} onClick={tab(false)}>
        ⇥
      </Key>
      <Key label="outdent" disabled={disabled} onClick={tab(true)}>
        ⇤
      </Key>
      <Key disabled={disabled} onClick={insert('()', 1)}>
        ( )
      </Key>
      {SYMBOLS.map((symbol) => (
        <Key key={symbol} disabled={disabled} onClick={insert(symbol)}>
          {symbol}
        </Key>
      ))}
      <span aria-hidden className="mx-1 w-px shrink-0 bg-slate-600" />
      <Key label="zoom out" onClick={() => onZoom('out')}>
        A−
      </Key>
      <Key label="zoom in" onClick={() => onZoom('in')}>
        A+
      </Key>
    </div>
  );
}

function Key(props: {
  label?: string;
  disabled?: boolean;
  onClick: () => void;
  children: ReactNode;
}) {
  return (
    <button
      type="button"
      tabIndex={-1}
      aria-label={props.label}
      disabled={props.disabled}
      onClick={props.onClick}
      className="h-12 min-w-12 shrink-0 rounded-[0.875rem] border border-night-line px-2 font-mono text-lg text-night-text active:bg-slate-600 disabled:opacity-40"
    >
      {props.children}
    </button>
  );
}
