import { type RefObject, useEffect, useRef } from 'react';

/** Keeps the chosen tab, the one at `place`, visible in a row that scrolls sideways. */
export function useTabInSight(place: number): RefObject<HTMLDivElement | null> {
  const tabs = useRef<HTMLDivElement>(null);
  useEffect(() => {
    tabs.current?.children[place]?.scrollIntoView({ block: 'nearest', inline: 'center' });
  }, [place]);
  return tabs;
}
