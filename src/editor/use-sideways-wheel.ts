import { type RefObject, useEffect } from 'react';

/** Lets a mouse wheel scroll a row sideways, which a plain mouse can't do otherwise. */
export function useSidewaysWheel(row: RefObject<HTMLElement | null>) {
  useEffect(() => {
    const element = row.current;
    if (!element) return;
    const onWheel = (event: WheelEvent) => {
      if (event.ctrlKey || event.metaKey || event.shiftKey || event.deltaX !== 0) return;
      if (element.scrollWidth <= element.clientWidth) return;
      event.preventDefault();
      const towardsEnd = getComputedStyle(element).direction === 'rtl' ? -1 : 1;
      element.scrollLeft += event.deltaY * towardsEnd;
    };
    // React listens to wheels passively, and then the page would scroll along.
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => element.removeEventListener('wheel', onWheel);
  }, [row]);
}
