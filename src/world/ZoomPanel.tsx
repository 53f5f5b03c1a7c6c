import { useI18n } from '../kit/i18n.tsx';

interface Props {
  zoom: number;
  following: boolean;
  /** The panel hides much of the world, which the child must see while a program runs. */
  isInTheWay: boolean;
  /** Zooms by a factor about the robot. */
  onZoom: (factor: number) => void;
  onFit: () => void;
  onFollow: () => void;
}

const ZOOM_OUT = { fa: 'دور شدن', en: 'Zoom out' };
const FIT = { fa: 'تمام مپ', en: 'Fit map' };
const ZOOM_IN = { fa: 'نزدیک شدن', en: 'Zoom in' };
const FOLLOW = { fa: 'دنبال‌کردن ربات', en: 'Follow robot' };

const STEP = 1.5;

/** The panel's part of the view's lower right corner, in pixels; its round ends may touch cells. */
export const PANEL_CORNER = { width: 194, height: 44 };

/** The panel goes three seconds after the world was last touched, and is back at the next touch. */
const MAKES_WAY =
  'opacity-0 delay-3000 starting:opacity-100 focus-within:opacity-100 focus-within:delay-0 group-[:is(:hover,:active)]/world:opacity-100 group-[:is(:hover,:active)]/world:delay-0';

/** The buttons over the world's corner, in the same order in both languages. */
export function ZoomPanel({ zoom, following, isInTheWay, onZoom, onFit, onFollow }: Props) {
  const { lang } = useI18n();
  const button = 'h-12 min-w-11 px-2 hover:bg-white/15 active:bg-white/25 first:ps-3 last:pe-3';
  return (
    <div
      dir="ltr"
      className={`absolute right-2 bottom-2 flex items-center overflow-hidden rounded-full bg-slate-900/65 text-lg font-semibold text-white shadow-lg ring-1 ring-white/20 transition-opacity ${isInTheWay ? MAKES_WAY : ''}`}
    >
      <button
        type="button"
        className={button}
        title={ZOOM_OUT[lang]}
        aria-label={ZOOM_OUT[lang]}
        onClick={() => onZoom(1 / STEP)}
      >
        −
      </button>
      <button
        type="button"
        className={`${button} min-w-16 text-base tabular-nums`}
        title={FIT[lang]}
        onClick={onFit}
      >
        {Math.round(zoom * 100)}%
      </button>
      <button
        type="button"
        className={button}
        title={ZOOM_IN[lang]}
        aria-label={ZOOM_IN[lang]}
        onClick={() => onZoom(STEP)}
      >
        +
      </button>
      <span className="h-6 w-px bg-white/25" />
      <button
        type="button"
        className={`${button} ${following ? 'bg-sky text-slate-950 hover:bg-sky' : ''}`}
        title={FOLLOW[lang]}
        aria-label={FOLLOW[lang]}
        aria-pressed={following}
        onClick={onFollow}
      >
        ◉
      </button>
    </div>
  );
}
