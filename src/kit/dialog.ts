import { type RefObject, useEffect, useRef } from 'react';
import { focusableElements, isTextField } from './focusable.ts';
import { type KeyLevel, useKeyLayer } from './key-layers.ts';

/** Spread on the panel element of every dialog, beside the reference that `useDialog` yields. */
export const DIALOG_PROPS = { role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const;

/**
 * The keyboard side of a modal dialog: Escape closes it while nothing lies on top of it, and its
 * first control takes the focus when it opens. `Dialog` draws the usual panel around it.
 */
export function useDialog<Panel extends HTMLElement = HTMLDivElement>(
  onClose: () => void,
  level: KeyLevel = 'dialog',
): RefObject<Panel | null> {
  const panel = useRef<Panel>(null);

  useKeyLayer(level, (event) => {
    if (event.key !== 'Escape') return false;
    onClose();
    return true;
  });

  useEffect(() => {
    const dialog = panel.current;
    if (dialog) (focusableElements(dialog)[0] ?? dialog).focus({ preventScroll: true });
  }, []);

  return panel;
}

/**
 * The keys of a result card while it shows (`active`): Enter or Space for its main action, Escape
 * for the other one. A card with one action gives it as `secondary`.
 */
export function useResultKeys(
  active: boolean,
  primary: (() => void) | undefined,
  secondary: () => void,
): void {
  useKeyLayer(
    'result',
    (event) => {
      if (isTextField(event.target)) return false;
      const isEscape = event.key === 'Escape';
      if (!isEscape && !['Enter', ' ', 'Spacebar'].includes(event.key)) return false;
      // A key still held from the game that just ended is no answer to the card.
      if (!event.repeat) (isEscape ? secondary : (primary ?? secondary))();
      return true;
    },
    active,
  );
}
