import type { ZoomDirection } from './zoom-router.ts';

interface Props {
  zoom: number;
  onStep: (direction: ZoomDirection) => void;
}

/** The "− 100% +" of both editors, in the colour of the text around it. */
export function ZoomControl({ zoom, onStep }: Props) {
  const button = 'min-h-12 min-w-12 rounded-full hover:bg-current/10';
  return (
    <span dir="ltr" className="inline-flex items-center font-semibold">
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
