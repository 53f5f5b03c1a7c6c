import { useRef, useState } from 'react';
import { useDismiss } from '../kit/dismiss.ts';
import { useI18n } from '../kit/i18n.tsx';
import {
  applySitePalette,
  loadSitePalette,
  SITE_PALETTES,
  useSitePalette,
} from './site-palettes.ts';

const TEXTS = {
  leagueColours: { fa: 'رنگ لیگ', en: 'League colours' },
  pick: { fa: 'انتخاب رنگ', en: 'Pick colours' },
  palettes: { fa: 'پالت رنگ', en: 'Colour palette' },
};

/** Chooses the colours of the site look; pointing at a palette tries it on. */
export function PalettePicker() {
  const { lang } = useI18n();
  const chosen = useSitePalette();
  const [open, setOpen] = useState(false);
  const picker = useRef<HTMLDivElement>(null);

  const restore = () => applySitePalette(loadSitePalette(), false);
  const close = () => {
    restore();
    setOpen(false);
  };
  const choose = (id: string) => {
    applySitePalette(id, true);
    setOpen(false);
  };
  useDismiss(picker, open, close);

  return (
    <div ref={picker}>
      <button
        type="button"
        title={TEXTS.leagueColours[lang]}
        aria-label={TEXTS.pick[lang]}
        aria-haspopup="listbox"
        aria-expanded={open}
        onClick={open ? close : () => setOpen(true)}
        className="btn-quiet size-12 p-0 text-xl"
      >
        🎨
      </button>
      {open && (
        <div
          role="listbox"
          aria-label={TEXTS.palettes[lang]}
          onPointerLeave={restore}
          onBlur={({ currentTarget, relatedTarget }) => {
            if (!currentTarget.contains(relatedTarget)) restore();
          }}
          // Hangs from the end of the bar: under its button it would leave the window.
          className="absolute end-2 top-full z-menu mt-2 grid w-64 grid-cols-2 gap-2 rounded-card bg-white p-3 shadow-card ring-1 ring-ink/10"
        >
          {SITE_PALETTES.map(({ id, swatch: [first, second], ...name }) => (
            <button
              key={id}
              type="button"
              role="option"
              aria-selected={id === chosen}
              title={name[lang]}
              onPointerEnter={() => applySitePalette(id, false)}
              onFocus={() => applySitePalette(id, false)}
              onClick={() => choose(id)}
              style={{ background: `linear-gradient(135deg, ${first} 50%, ${second} 50%)` }}
              className="flex h-16 items-end rounded-2xl p-1.5 outline-offset-2 aria-selected:outline-3 aria-selected:outline-ink"
            >
              <span className="rounded-lg bg-white px-2 text-sm leading-6 font-semibold text-ink">
                {id === chosen && '✓ '}
                {name[lang]}
              </span>
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
