import { type ReactNode, useEffect } from 'react';
import { isTextField } from '../kit/focusable.ts';
import type { PressedFlags } from './held-flags.ts';

export interface HoldButtonProps<Flag extends string> {
  flags: PressedFlags<Flag>;
  flag: Flag;
  /** What it is called, where it shows only a sign. */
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
  // One that is disabled or goes away under the finger hears nothing of its release.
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
        // Whoever steers has done with typing.
        if (isTextField(document.activeElement)) (document.activeElement as HTMLElement).blur();
        // By itself a finger belongs to what it came down on: the button, or the sign in it.
        if (slides) (event.target as Element).releasePointerCapture(event.pointerId);
        else event.currentTarget.setPointerCapture(event.pointerId);
        flags.press(flag);
      }}
      // Both also come when the finger is lifted, and when the system takes the touch away.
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
