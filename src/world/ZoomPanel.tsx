/*
 * Shows a row of zoom buttons and the current zoom as a percentage. It keeps no state: the zoom
 * and the following flag come in as props and presses go out through the callbacks, so the display
 * changes only when the parent passes new values. The language from useI18n picks the button
 * labels.
 */
import { useI18n } from '../kit/i18n.tsx';

interface Props {
  /**
   * A ratio, not a percentage: 0.8 is shown as 80%.
   */
  zoom: number;
  following: boolean;
  /** Zooms by a factor about the robot. */
  onZoom: (factor: number) => void;
  onFit: () => void;
  /**
   * Gets no argument, so the caller decides whether a press starts or stops following.
   */
  onFollow: () => void;
}

const ZOOM_OUT = { fa: 'دور شدن', en: 'Zoom out' };
const FIT = { fa: 'تمام مپ', en: 'Fit map' };
const ZOOM_IN = { fa: 'نزدیک شدن', en: 'Zoom in' };
const FOLLOW = { fa: 'دنبال‌کردن ربات', en: 'Follow robot' };

/**
 * Zooming out uses 1 / STEP, so one press each way cancels out, unless the caller limits the zoom
 * in between.
 */
const STEP = 1.5;

/** The buttons that zoom the world, in the same order in both languages. */
export function ZoomPanel({ zoom, following, onZoom, onFit, onFollow }: Props) {
  const { lang } = useI18n();
  const button = 'size-12 rounded-full hover:bg-current/10 active:bg-current/20';
  return (
    <div className="pill w-(--zoom-width,auto) shrink-0 flex-wrap gap-0 rounded-3xl p-0">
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
        className={`${button} text-base tabular-nums`}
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
      <span aria-hidden className="h-5 w-px bg-current/30" />
      <button
        type="button"
        className={`${button} ${following ? 'bg-sky/40 hover:bg-sky/50' : ''}`}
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
