import { useI18n } from '../kit/i18n.tsx';
import type { ZoomDirection } from './zoom-router.ts';

const TEXTS = {
  smaller: { fa: 'کوچک‌تر کردن برنامه', en: 'zoom out' },
  larger: { fa: 'بزرگ‌تر کردن برنامه', en: 'zoom in' },
};

interface Props {
  zoom: number;
  onStep: (direction: ZoomDirection) => void;
}

/** The "− 100% +" of both editors, in the colour of the text around it. */
export function ZoomControl({ zoom, onStep }: Props) {
  const { lang } = useI18n();
  const button = 'min-h-12 min-w-12 rounded-full hover:bg-current/10';
  return (
    <span dir="ltr" className="inline-flex items-center font-semibold">
      <button
        type="button"
        className={button}
        title="Ctrl −"
        aria-label={TEXTS.smaller[lang]}
        onClick={() => onStep('out')}
      >
        −
      </button>
      <button
        type="button"
        className={`${button} tabular-nums`}
        title="Ctrl 0"
        onClick={() => onStep('reset')}
      >
        {Math.round(zoom * 100)}%
      </button>
      <button
        type="button"
        className={button}
        title="Ctrl +"
        aria-label={TEXTS.larger[lang]}
        onClick={() => onStep('in')}
      >
        +
      </button>
    </span>
  );
}
