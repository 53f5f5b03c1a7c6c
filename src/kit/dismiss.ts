import { type RefObject, useEffect, useEffectEvent } from 'react';
import { focusableElements } from './focusable.ts';

/**
 * Moves the focus from a menu that is about to close to the menu's button, the first control of
 * `area`. A dialog opened from the menu returns the focus there.
 */
export function focusMenuButton({ current }: RefObject<HTMLElement | null>): void {
  if (current?.contains(document.activeElement)) {
    focusableElements(current)[0]?.focus({ preventScroll: true });
  }
}

/**
 * Closes a menu or pop-up that belongs to a control: a press outside `area` or Escape calls
 * `onDismiss` while it is open. Dialogs and result cards above it hear Escape first.
 */
export function useDismiss(
  area: RefObject<HTMLElement | null>,
  open: boolean,
  onDismiss: () => void,
): void {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!open) return;
    const onPress = (event: PointerEvent) => {
      if (!area.current?.contains(event.target as Node)) dismiss();
    };
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      focusMenuButton(area);
      dismiss();
    };
    // The world and the editors keep presses to themselves: only a capturing listener hears them.
    window.addEventListener('pointerdown', onPress, true);
    // The document hears Escape before the window, where it would leave the screen.
    document.addEventListener('keydown', onKey);
    return () => {
      window.removeEventListener('pointerdown', onPress, true);
      document.removeEventListener('keydown', onKey);
    };
  }, [area, open]);
}
