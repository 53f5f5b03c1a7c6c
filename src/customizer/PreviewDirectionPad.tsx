import { useSyncExternalStore } from 'react';
import type { Direction } from '../engine/world-config.ts';
import { useI18n } from '../kit/i18n.tsx';
import { type BilingualText, makeText } from '../kit/text.ts';

const CAPTION = makeText('جهت پیش‌نمایش', 'Preview direction');

/** Row by row; the robot is between west and east. */
const ARROWS = [
  {
    direction: 'north',
    name: { fa: 'بالا', en: 'Up' },
    place: 'col-start-2',
    path: 'M14 24V5M6 12l8-8l8 8',
  },
  {
    direction: 'west',
    name: { fa: 'چپ', en: 'Left' },
    place: 'col-start-1',
    path: 'M24 14H5M12 6l-8 8l8 8',
  },
  {
    direction: 'east',
    name: { fa: 'راست', en: 'Right' },
    place: 'col-start-3',
    path: 'M4 14h19M16 6l8 8l-8 8',
  },
  {
    direction: 'south',
    name: { fa: 'پایین', en: 'Down' },
    place: 'col-start-2',
    path: 'M14 4v19M6 16l8 8l8-8',
  },
] as const satisfies readonly { direction: Direction; [look: string]: string | BilingualText }[];

/** Windows with room for the pad. In all others it folds into its caption. */
const ROOMY_WINDOW = '(min-width: 44rem) and (min-height: 36rem)';

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};

interface Props {
  value: Direction;
  onChange: (direction: Direction) => void;
}

/** Turns the robot of the preview. */
export function PreviewDirectionPad({ value, onChange }: Props) {
  const { lang } = useI18n();
  const isRoomy = useSyncExternalStore(onResize, () => matchMedia(ROOMY_WINDOW).matches);
  const caption = <>🧭&nbsp;{CAPTION[lang]}</>;
  const pad = (
    <div className="look-cross">
      {ARROWS.map(({ direction, name, place, path }) => (
        <button
          key={direction}
          type="button"
          aria-label={name[lang]}
          aria-pressed={direction === value}
          onClick={() => onChange(direction)}
          className={`look-key ${place}`}
        >
          <svg viewBox="0 0 28 28" aria-hidden="true">
            <path d={path} />
          </svg>
        </button>
      ))}
      <span className="col-start-2 row-start-2">🤖</span>
    </div>
  );
  return isRoomy ? (
    <div className="look-turn">
      <p>{caption}</p>
      {pad}
    </div>
  ) : (
    <details className="look-turn">
      <summary>{caption}</summary>
      {pad}
    </details>
  );
}
