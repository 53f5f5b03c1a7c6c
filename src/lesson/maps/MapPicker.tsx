import { READY_MAPS, type ReadyMap } from '../../content/ready-maps.ts';
import { Dialog } from '../../kit/Dialog.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { type MapLook, SmallMap } from './SmallMap.tsx';

const TITLE: BilingualText = { fa: '🗺️ انتخاب نقشه', en: '🗺️ Choose a map' };

/** In turn, so that neighbours differ. */
const LOOKS: readonly MapLook[] = [
  { ground: 'bg-emerald-200', floor: 'fill-emerald-50', wall: 'fill-emerald-700' },
  { ground: 'bg-sky-200', floor: 'fill-sky-50', wall: 'fill-sky-700' },
  { ground: 'bg-amber-200', floor: 'fill-amber-50', wall: 'fill-amber-700' },
  { ground: 'bg-violet-200', floor: 'fill-violet-50', wall: 'fill-violet-600' },
];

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
        {READY_MAPS.map((map, index) => (
          <li key={map.id}>
            <button
              type="button"
              onClick={() => choose(map)}
              className="group flex size-full gap-3 rounded-card bg-cream p-3 text-start hover:bg-sun/35 sm:flex-col"
            >
              <SmallMap
                config={map.config}
                goal={map.goal}
                look={LOOKS[index % LOOKS.length]!}
                className="size-24 shrink-0 rounded-2xl p-1.5 transition-transform duration-200 motion-safe:group-hover:scale-104 sm:h-32 sm:w-full"
              />
              <span className="grid gap-1 sm:px-1">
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
