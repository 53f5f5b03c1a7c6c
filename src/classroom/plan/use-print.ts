import { useEffect, useRef } from 'react';

/** Time for the cards to open before the page is printed. */
const PRINT_DELAY_MS = 300;

/** Prints the page, after everything on it has been opened. */
export function usePrint(openAll: () => void): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    openAll();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => window.print(), PRINT_DELAY_MS);
  };
}
