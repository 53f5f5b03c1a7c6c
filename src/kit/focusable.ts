const CONTROLS = [
  'button:enabled',
  'a[href]',
  'input:enabled',
  'select:enabled',
  'textarea:enabled',
  '[tabindex]:not([tabindex="-1"])',
].join();

/** The visible controls inside an element that can take the keyboard focus, in document order. */
export const focusableElements = (root: ParentNode): HTMLElement[] =>
  [...root.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (element) =>
      element.offsetWidth > 0 &&
      element.offsetHeight > 0 &&
      element.getAttribute('aria-hidden') !== 'true',
  );

/** Whether keys typed at this target write text. */
export const isTextField = (target: EventTarget | null): boolean =>
  target instanceof HTMLElement && (target.matches('input, textarea') || target.isContentEditable);
