import { READY_MAPS, type ReadyMap } from '../../content/ready-maps.ts';
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';

const TITLE: BilingualText = { fa: '🗺️ انتخاب نقشه', en: '🗺️ Choose a map' };

interface Props {
  onSelect: (map: ReadyMap) => void;
  onClose: () => void;
}

/** The ready maps to practise on. */
export function MapPicker({ onSelect, onClose }: Props) {
  const { lang } = useI18n();
  const choose = (map: ReadyMap) => {
    onSelect(map);
    onClose();
  };
  return (
    <Dialog title={TITLE[lang]} onClose={onClose} className="max-h-[88dvh]! max-w-4xl">
      <ul className="grid gap-3 pt-1 sm:grid-cols-2 lg:grid-cols-3">
        {READY_MAPS.map((map) => (
          <li key={map.id}>
            <button
              type="button"
              onClick={() => choose(map)}
              className="group flex size-full items-start gap-3 rounded-card bg-cream p-4 text-start hover:bg-sun/35"
            >
              <span
                aria-hidden="true"
                className="text-4xl leading-tight transition-transform duration-200 motion-safe:group-hover:scale-120"
              >
                {map.emoji}
              </span>
              <span className="grid gap-1">
                <strong className="text-lg leading-snug font-extrabold">{map.title[lang]}</strong>
                <span className="leading-snug text-ink-soft">{map.description[lang]}</span>
                <span dir="ltr" className="justify-self-start font-mono text-ink-soft">
                  {map.config.width} × {map.config.height}
                </span>
              </span>
            </button>
          </li>
        ))}
      </ul>
    </Dialog>
  );
}
