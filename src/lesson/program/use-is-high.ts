import { type RefObject, useLayoutEffect, useRef, useState } from 'react';

/** Whether an element is at least `least` pixels high. */
export function useIsHigh<Element extends HTMLElement>(
  least: number,
): [RefObject<Element | null>, boolean] {
  const element = useRef<Element>(null);
  const [isHigh, setHigh] = useState(false);
  useLayoutEffect(() => {
    const measured = element.current!;
    const measure = () => setHigh(measured.offsetHeight >= least);
    // The observer first reports after the first paint.
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(measured);
    return () => observer.disconnect();
  }, [least]);
  return [element, isHigh];
}
