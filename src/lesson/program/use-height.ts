import { type RefObject, useLayoutEffect, useRef, useState } from 'react';

/** How high an element stands on the screen, in pixels; 0 until it is known. */
export function useHeight<Element extends HTMLElement>(): [RefObject<Element | null>, number] {
  const element = useRef<Element>(null);
  const [height, setHeight] = useState(0);
  useLayoutEffect(() => {
    const measured = element.current!;
    // The observer's first word comes after the first picture.
    setHeight(measured.offsetHeight);
    const observer = new ResizeObserver(() => setHeight(measured.offsetHeight));
    observer.observe(measured);
    return () => observer.disconnect();
  }, []);
  return [element, height];
}
