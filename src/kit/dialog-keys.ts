import { type RefObject, useEffect, useRef, useState } from 'react';
import { focusableElements, focusInside, isTextField } from './focusable.ts';
import { borrowFocus, type KeyLevel, topPanel, useKeyLayer } from './key-layers.ts';

/** Spread on the panel element of every dialog, beside the ref that `useDialog` returns. */
export const DIALOG_PROPS = { role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const;

/**
 * The keyboard side of a modal dialog: Escape closes it while nothing lies on top of it. The focus
 * goes to its first control, stays inside, and returns at the end to where it was. `Dialog` draws
 * the usual panel around it.
 */
export function useDialog<Panel extends HTMLElement = HTMLDivElement>(
  onClose: () => void,
  level: KeyLevel = 'dialog',
): RefObject<Panel | null> {
  const panel = useRef<Panel>(null);
  useKeyLayer(
    level,
    (event) => {
      // The key that opened this dialog, or closed one on top of it, may still be held.
      if (event.repeat) {
        const isPress = ['Escape', 'Enter', ' '].includes(event.key);
        return isPress && !isTextField(event.target);
      }
      if (event.key !== 'Escape') return false;
      onClose();
      return true;
    },
    true,
    panel,
  );
  useFocusInside(panel, true);
  return panel;
}

/** The `deafMs` of cards that end a game played with these keys. */
export const STILL_PLAYING_MS = 700;

/**
 * The keys of a result card while it shows (`active`): Enter or Space for its main action, Escape
 * for the other one. A card with one action gives it as `secondary`.
 *
 * The returned ref belongs on the card's panel, which takes the focus. A button of the card that
 * the child has moved to keeps its own Enter and Space.
 *
 * A child who has played with these keys may still be pressing them when the card appears, so none
 * of them counts for the first `deafMs` milliseconds.
 */
export function useResultKeys<Panel extends HTMLElement = HTMLDivElement>(
  active: boolean,
  primary: (() => void) | undefined,
  secondary: () => void,
  deafMs = 0,
): RefObject<Panel | null> {
  const panel = useRef<Panel>(null);
  const [shownAt] = useState(() => performance.now());
  useKeyLayer(
    'result',
    (event) => {
      if (isTextField(event.target)) return false;
      const isEscape = event.key === 'Escape';
      if (!isEscape && !['Enter', ' ', 'Spacebar'].includes(event.key)) return false;
      // A key still held from the game that just ended is no answer to the card.
      if (event.repeat || event.timeStamp - shownAt < deafMs) return true;
      if (!isEscape && isControlOf(panel.current, event.target)) return false;
      (isEscape ? secondary : (primary ?? secondary))();
      return true;
    },
    active,
    panel,
  );
  useFocusInside(panel, active);
  return panel;
}

const isControlOf = (panel: HTMLElement | null, target: EventTarget | null): boolean =>
  panel !== null && focusableElements(panel).includes(target as HTMLElement);

/** Moves the focus to a panel's first control while it shows, and back afterwards. */
function useFocusInside(panel: RefObject<HTMLElement | null>, active: boolean): void {
  useEffect(() => {
    const shown = panel.current;
    if (!active || !shown) return;
    const giveBack = borrowFocus();
    if (topPanel() === shown) focusInside(shown); // A question may lie on top.
    return giveBack;
  }, [panel, active]);
}
