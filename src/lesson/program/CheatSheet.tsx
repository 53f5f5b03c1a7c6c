import { useState } from 'react';
import { copyText } from '../../kit/copy-text.ts';
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { CHEAT_SHEET_ENTRIES, CHEAT_SHEET_GROUPS, type CheatSheetGroup } from './cheat-sheet.ts';
import { ProgramText } from './ProgramText.tsx';
import { SensorDiagram } from './SensorDiagram.tsx';

const COPIED_MARK_MS = 1200;

const GROUPS = Object.keys(CHEAT_SHEET_GROUPS) as CheatSheetGroup[];

const TEXTS = {
  title: { fa: '📖 برگه‌ی راهنما — همه‌ی دستورات', en: '📖 Cheat sheet — all commands' },
  note: {
    fa: '🖱️ روی هر دستور کلیک کن تا کپی بشه. هم سبک Python و هم سبک قدیمی کار می‌کنن.',
    en: '🖱️ Click any snippet to copy. Both Python and brace styles work.',
  },
  copied: { fa: 'کپی شد', en: 'copied' },
};

/** Every command as a ready snippet, copied with one click. */
export function CheatSheet({ onClose }: { onClose: () => void }) {
  const { lang } = useI18n();
  const [copied, setCopied] = useState<string | null>(null);

  async function copy(code: string) {
    if (!(await copyText(code))) return; // The snippet can still be read.
    setCopied(code);
    setTimeout(() => setCopied(null), COPIED_MARK_MS);
  }

  return (
    <Dialog
      title={TEXTS.title[lang]}
      onClose={onClose}
      className="h-full max-w-md justify-self-end"
    >
      <SensorDiagram lang={lang} />
      <p className="my-4 rounded-2xl bg-cream p-3">{TEXTS.note[lang]}</p>
      {GROUPS.map((group) => (
        <Section key={group} group={group} copied={copied} onCopy={copy} />
      ))}
    </Dialog>
  );
}

interface SectionProps {
  group: CheatSheetGroup;
  copied: string | null;
  onCopy: (code: string) => void;
}

function Section({ group, copied, onCopy }: SectionProps) {
  const { lang } = useI18n();
  const { colors, ...title } = CHEAT_SHEET_GROUPS[group];
  const snippet =
    'block min-h-11 w-full whitespace-pre-wrap rounded-xl px-3 py-2 text-start font-mono';
  return (
    <section className="mb-6">
      <h3
        className={`mb-3 inline-block rounded-full bg-linear-to-r px-4 py-1 font-extrabold text-white [text-shadow:0_1px_2px_rgb(0_0_0/0.4)] ${colors}`}
      >
        {title[lang]}
      </h3>
      <ul className="grid gap-4">
        {CHEAT_SHEET_ENTRIES.filter((entry) => entry.group === group).map((entry) => (
          <li key={entry.code + entry.en}>
            <span className="mb-1 block text-ink-soft">{entry[lang]}</span>
            <button
              type="button"
              dir="ltr"
              onClick={() => onCopy(entry.code)}
              className={`${snippet} ${entry.code === copied ? 'bg-emerald-100 text-emerald-900' : 'bg-slate-100 hover:bg-slate-200'}`}
            >
              <ProgramText code={entry.code} />
              {entry.code === copied && (
                <span className="ms-2 font-sans font-semibold">✓ {TEXTS.copied[lang]}</span>
              )}
            </button>
            {entry.alt && (
              <button
                type="button"
                dir="ltr"
                onClick={() => onCopy(entry.alt!)}
                className={`${snippet} mt-1 text-sm text-ink-soft hover:bg-slate-100`}
              >
                <ProgramText code={entry.alt} />
              </button>
            )}
          </li>
        ))}
      </ul>
    </section>
  );
}
