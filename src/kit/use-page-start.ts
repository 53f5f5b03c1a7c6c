import { useLayoutEffect, useRef } from 'react';
import { focusScreen, isFocusLost } from './focusable.ts';

/**
 * For a screen that shows one page in the place of another: the new one is seen from its top, and
 * has the focus that went with the old one.
 */
export function usePageStart(page: unknown): void {
  const shown = useRef(page);
  useLayoutEffect(() => {
    if (shown.current === page) return;
    shown.current = page;
    window.scrollTo(0, 0);
    if (isFocusLost()) focusScreen();
  }, [page]);
}
