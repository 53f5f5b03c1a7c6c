import { type ReactNode, useEffect } from 'react';
import { isTextField } from '../kit/focusable.ts';
import type { PressedFlags } from './held-flags.ts';

interface HoldButtonProps<Flag extends string> {
  flags: PressedFlags<Flag>;
  flag: Flag;
  /** The name of a button that shows only a sign. */
  label?: string;
  disabled?: boolean;
  /** For arrows: a thumb that slides off lets go, and presses the next one that it comes to. */
  slides?: boolean;
  className?: string;
  children: ReactNode;
}

/**
 * A button that holds a flag for as long as it is pressed, even when the finger slides off it, unless
 * it is one that `slides`.
 */
export function HoldButton<Flag extends string>({
  flags,
  flag,
  label,
  disabled = false,
  slides = false,
  className = '',
  children,
}: HoldButtonProps<Flag>) {
  const release = () => flags.release(flag);
  // A button that is disabled or removed under the finger isn't told of the release.
  useEffect(() => (disabled ? undefined : () => flags.release(flag)), [flags, flag, disabled]);
  return (
    <button
      type="button"
      aria-label={label}
      disabled={disabled}
      className={`touch-none select-none [-webkit-touch-callout:none] ${className}`}
      onPointerDown={(event) => {
        event.preventDefault();
        if (event.button !== 0) return;
        // A child that steers has finished typing.
        if (isTextField(document.activeElement)) (document.activeElement as HTMLElement).blur();
        // By default a finger is captured by what it first touches: the button, or the sign in it.
        if (slides) (event.target as Element).releasePointerCapture(event.pointerId);
        else event.currentTarget.setPointerCapture(event.pointerId);
        flags.press(flag);
      }}
      // Both events also come when the finger is lifted, and when the system cancels the touch.
      onLostPointerCapture={slides ? undefined : release}
      onPointerLeave={slides ? release : undefined}
      onPointerUp={slides ? release : undefined}
      onPointerEnter={({ buttons }) => slides && buttons === 1 && flags.press(flag)}
      // Without the focus the button leaves Enter and Space to the game.
      onMouseDown={(event) => event.preventDefault()}
      onContextMenu={(event) => event.preventDefault()}
      onKeyDown={(event) => {
        if (!['Enter', ' '].includes(event.key)) return;
        event.preventDefault();
        if (!event.repeat) flags.press(flag);
      }}
      onKeyUp={release}
      onBlur={release}
    >
      {children}
    </button>
  );
}
