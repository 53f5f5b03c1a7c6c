const CONTROLS = [
  'button:enabled',
  'a[href]',
  'input:enabled',
  'select:enabled',
  'textarea:enabled',
  'summary',
  '[tabindex]:not([tabindex="-1"])',
].join();

/** The visible controls inside an element that can take the keyboard focus, in document order. */
export const focusableElements = (root: ParentNode): HTMLElement[] =>
  [...root.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (element) =>
      element.offsetWidth > 0 &&
      element.offsetHeight > 0 &&
      element.getAttribute('aria-hidden') !== 'true' &&
      !element.closest('[inert]'),
  );

/** Makes Tab wrap from a panel's last control to its first, and back; true when it did so. */
export function keepTabInside(panel: HTMLElement, { key, shiftKey }: KeyboardEvent): boolean {
  if (key !== 'Tab') return false;
  const controls = focusableElements(panel).filter(({ tabIndex }) => tabIndex >= 0);
  const [first, last] = [controls[0] ?? panel, controls.at(-1) ?? panel];
  const focused = document.activeElement;
  const isInside = panel.contains(focused) && focused !== panel;
  if (isInside && focused !== (shiftKey ? first : last)) return false;
  (shiftKey ? last : first).focus();
  return true;
}

/** Moves the focus to a panel's first control, unless something in the panel has it. */
export function focusInside(panel: HTMLElement): void {
  if (panel.contains(document.activeElement)) return;
  (focusableElements(panel)[0] ?? panel).focus({ preventScroll: true });
}

/** Whether what had the focus is gone. */
export const isFocusLost = (): boolean =>
  !document.activeElement || document.activeElement === document.body;

/**
 * Moves the focus to the start of a screen: its heading, or its `main` if it has none, or the first
 * element in a `main` that has no box of its own.
 */
export function focusScreen(): void {
  const places = ['h1', 'main', 'main > *'].flatMap((part) => [
    ...document.querySelectorAll<HTMLElement>(part),
  ]);
  const start = places.find((place) => place.offsetWidth > 0);
  if (!start) return;
  start.tabIndex = -1;
  start.focus({ preventScroll: true });
}

/**
 * Remembers what has the focus. The returned function gives it back, unless something else has
 * taken the focus by then.
 */
export function rememberFocus(): () => void {
  const holder = document.activeElement;
  return () => {
    if (isFocusLost() && holder instanceof HTMLElement) holder.focus({ preventScroll: true });
  };
}

/** Whether keys typed at this target write text. */
export const isTextField = (target: EventTarget | null): boolean =>
  target instanceof HTMLElement && (target.matches('input, textarea') || target.isContentEditable);
