import type { ZoomDirection } from './zoom-router.ts';

interface Props {
  zoom: number;
  onStep: (direction: ZoomDirection) => void;
}

/** The small "− 100% +" of both editors. */
export function ZoomControl({ zoom, onStep }: Props) {
  const button = 'min-h-8 min-w-8 rounded-md px-1.5 hover:bg-white/15';
  return (
    <span
      dir="ltr"
      className="inline-flex items-center rounded-lg bg-slate-800/90 text-sm font-semibold text-slate-100"
    >
      <button
        type="button"
        className={button}
        title="Ctrl −"
        aria-label="zoom out"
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
        aria-label="zoom in"
        onClick={() => onStep('in')}
      >
        +
      </button>
    </span>
  );
}
