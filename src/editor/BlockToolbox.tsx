import { useI18n } from '../kit/i18n.tsx';
import { useBlockBoard } from './block-board.ts';
import { blockGroupColors, paletteLabel } from './block-palette.ts';

const TEXTS = {
  toolbox: { fa: 'جعبه‌ابزار', en: 'Toolbox' },
  backToRoot: { fa: 'برگشت به برنامه اصلی', en: 'Back to root program' },
  insideBlock: { fa: 'داخل بلوک — ', en: 'Inside block — ' },
  body: { fa: 'بدنه', en: 'body' },
  else: { fa: 'وگرنه', en: 'else' },
  howToAdd: {
    fa: 'کلیک کن تا اضافه بشه، یا بکش و بنداز. روی تبلت: بلوک رو کمی نگه دار، بعد بکش.',
    en: 'Click to add, or drag & drop. On touch: hold a block briefly, then drag.',
  },
};

interface Props {
  /** One row that scrolls sideways, for where the program needs the height. */
  row?: boolean;
}

/** The pieces to choose from. */
export function BlockToolbox({ row = false }: Props) {
  const { palette, disabled, focused, onAdd, onFocus, onPress } = useBlockBoard();
  const { lang } = useI18n();
  return (
    <section
      className={`shrink-0 border-t border-ink/10 p-3 ${row ? '' : 'max-h-[45%] overflow-y-auto'}`}
    >
      <div className="mb-2 flex min-h-9 items-center gap-3">
        <h2 className="font-extrabold">🧩 {TEXTS.toolbox[lang]}</h2>
        {focused && (
          <button
            type="button"
            title={TEXTS.backToRoot[lang]}
            className="min-h-9 rounded-full bg-cyan-100 px-3 text-sm font-semibold text-cyan-900"
            onClick={() => onFocus(null)}
          >
            ↩ {TEXTS.insideBlock[lang]}
            {TEXTS[focused.slot][lang]}
          </button>
        )}
      </div>
      <div className={`flex gap-2 ${row ? 'overflow-x-auto' : 'flex-wrap'}`}>
        {palette.map((entry) => (
          <button
            key={entry.id}
            type="button"
            disabled={disabled}
            title={paletteLabel(entry, lang)}
            onClick={() => onAdd(entry)}
            onPointerDown={(event) => onPress(event, { kind: 'palette', entry })}
            className={`shrink-0 select-none rounded-2xl p-1 shadow-sm transition-transform hover:-translate-y-0.5 disabled:translate-y-0 disabled:opacity-50 ${blockGroupColors(entry.group)}`}
          >
            <span className="flex min-h-10 items-center gap-1.5 rounded-xl bg-white/95 px-2.5 font-semibold text-ink">
              <span aria-hidden>{entry.emoji}</span>
              {paletteLabel(entry, lang)}
            </span>
          </button>
        ))}
      </div>
      {!row && <p className="mt-2 text-sm text-ink-soft">{TEXTS.howToAdd[lang]}</p>}
    </section>
  );
}
