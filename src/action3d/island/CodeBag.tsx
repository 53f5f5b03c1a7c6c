import { DialogBackdrop } from '../../kit/Dialog.tsx';
import { DIALOG_PROPS, useDialog } from '../../kit/dialog-keys.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import { programLineColor } from './code-line-colors.ts';
import type { IslandWorld } from './state.ts';
import { TEXTS } from './texts.ts';

interface CodeBagProps {
  world: Pick<IslandWorld, 'program' | 'vars' | 'abilities'>;
  onClose: () => void;
}

/** The collected lines, as the program that they make. The island goes on behind it. */
export function CodeBag({ world: { program, vars, abilities }, onClose }: CodeBagProps) {
  const { lang } = useI18n();
  const panel = useDialog(onClose);
  const { tir, javaher, sorat } = vars;
  const now = Object.entries({ tir, javaher, sorat, jump: abilities.has('jump') })
    // Lines break between the values only.
    .map(([name, value]) => `${name}\u00A0=\u00A0${value}`)
    .join('\u00A0· ');
  return (
    <div dir={directionOf(lang)} className="fixed inset-0 z-dialog grid place-items-center p-4">
      <DialogBackdrop onClose={onClose} className="bg-[#1e164a]/60 backdrop-blur-sm" />
      <section
        {...DIALOG_PROPS}
        ref={panel}
        aria-label={TEXTS.program[lang]}
        className="relative flex max-h-[calc(100dvh-2rem)] w-full max-w-xl flex-col gap-3 low-game:gap-2 rounded-card border border-night-line bg-night-sheet p-4 text-night-text shadow-card outline-none transition low-game:py-3 duration-200 motion-safe:starting:scale-95 motion-safe:starting:opacity-0 sm:p-6"
      >
        <header className="flex items-center justify-between gap-4">
          <h2 className="text-xl leading-snug font-extrabold">{TEXTS.program[lang]}</h2>
          <button type="button" onClick={onClose} className="pill shrink-0">
            {TEXTS.close[lang]}
          </button>
        </header>
        {program.length === 0 ? (
          <p className="rounded-2xl bg-night px-4 py-6 text-lg">{TEXTS.empty[lang]}</p>
        ) : (
          <ol
            dir="ltr"
            className="max-h-[60dvh] min-h-12 overflow-y-auto rounded-2xl bg-night px-4 py-3 font-mono text-lg"
          >
            {program.map((line, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: lines are only ever added at the end
              <li key={index} className="flex gap-4 leading-9">
                <span className="w-6 shrink-0 text-right text-night-soft">{index + 1}</span>
                <code className="font-semibold" style={{ color: programLineColor(line) }}>
                  {line}
                </code>
              </li>
            ))}
          </ol>
        )}
        <footer>
          <p className="font-semibold text-night-soft">{TEXTS.now[lang]}</p>
          <code dir="ltr" className="block text-left font-mono font-semibold">
            {now}
          </code>
        </footer>
      </section>
    </div>
  );
}
