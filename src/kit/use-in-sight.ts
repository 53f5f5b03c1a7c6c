import { type RefObject, useEffect } from 'react';

/** Scrolls an element into view when it begins to matter: on a phone it may have left the window. */
export function useInSight(element: RefObject<HTMLElement | null>, matters: boolean): void {
  useEffect(() => {
    if (!matters) return;
    const { matches: isStill } = matchMedia('(prefers-reduced-motion: reduce)');
    element.current?.scrollIntoView({ block: 'nearest', behavior: isStill ? 'auto' : 'smooth' });
  }, [element, matters]);
}
