import { useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { directionOf } from '../kit/text.ts';
import { PAINT_COLOR_WORDS } from './block-words.ts';
import { COMMAND_REFERENCE, FLOW_REFERENCE } from './code-command-palette.ts';

interface Props {
  mode: string;
  /** The colour of its paint command. */
  paintColor?: string;
  /** Receives the text of the chosen entry. */
  onInsert: (syntax: string) => void;
}

const HINT = {
  fa: 'روی هر دستور کلیک کن تا توی کد اضافه بشه',
  en: 'Click any command to insert it into the code',
};

/** The commands a child can put into the text without knowing how they are written. */
export function CodeCommandPalette({ mode, paintColor = 'orange', onInsert }: Props) {
  const { lang: interfaceLang } = useI18n();
  const [described, setDescribed] = useState<string | null>(null);
  // Older children write Python-like English, whatever the interface speaks.
  const lang = mode === 'secondary' ? 'en' : interfaceLang;
  const entries =
    mode === 'firstStep' ? COMMAND_REFERENCE : [...COMMAND_REFERENCE, ...FLOW_REFERENCE];

  const colored = (syntax: string) =>
    syntax.replace(
      `"${PAINT_COLOR_WORDS.get('orange')![lang]}"`,
      `"${PAINT_COLOR_WORDS.get(paintColor)?.[lang] ?? paintColor}"`,
    );

  return (
    <div
      className="flex min-h-0 flex-col bg-slate-900 p-2 text-slate-100 scheme-dark"
      dir={directionOf(lang)}
    >
      <div className="flex max-h-44 min-h-0 flex-wrap gap-1.5 overflow-y-auto">
        {entries.map((entry) => {
          const { syntax, short, desc } = entry[lang];
          return (
            <button
              key={syntax}
              type="button"
              title={desc}
              className="min-h-11 rounded-lg bg-slate-700 px-2.5 font-mono text-base hover:bg-slate-600"
              onPointerEnter={() => setDescribed(desc)}
              onPointerLeave={() => setDescribed(null)}
              onClick={() => onInsert(colored(syntax))}
            >
              <span aria-hidden>{entry.icon}</span> {short}
            </button>
          );
        })}
      </div>
      <p className="mt-2 shrink-0 px-2 text-sm text-slate-300">{described ?? HINT[lang]}</p>
    </div>
  );
}
