import { type RefObject, useEffect, useState, useSyncExternalStore } from 'react';

/** What a page tells: whether it has loaded, and what of it is in sight. */

/** Waits until the page has loaded and has nothing more urgent to do. */
export const pageIsIdle = (): Promise<void> =>
  new Promise((resolve) => {
    const wait = () => {
      if ('requestIdleCallback' in window) requestIdleCallback(() => resolve(), { timeout: 5000 });
      else setTimeout(resolve, 1000);
    };
    if (document.readyState === 'complete') wait();
    else addEventListener('load', wait, { once: true });
  });

function onPageVisibility(listener: () => void): () => void {
  document.addEventListener('visibilitychange', listener);
  return () => document.removeEventListener('visibilitychange', listener);
}

/** Whether the child can see the element: a twentieth of it in view, and the page not hidden. */
export function useOnScreen(element: RefObject<HTMLElement | null>): boolean {
  const [inView, setInView] = useState(true);
  const pageShows = useSyncExternalStore(
    onPageVisibility,
    () => !document.hidden,
    () => true,
  );
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => setInView((entries.at(-1)?.intersectionRatio ?? 0) >= 0.05),
      { threshold: 0.05 },
    );
    observer.observe(element.current!);
    return () => observer.disconnect();
  }, [element]);
  return inView && pageShows;
}
