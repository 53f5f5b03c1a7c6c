import { useLayoutEffect, useRef } from 'react';
import { focusScreen, isFocusLost } from './focusable.ts';

/**
 * For a screen that replaces one page with another: the new page shows from its top, and takes the
 * focus if that was lost with the old one.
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
