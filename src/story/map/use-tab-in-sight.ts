import { type RefObject, useEffect, useRef } from 'react';

/** For a row of tabs that scrolls sideways: the chosen one, at this place, always shows. */
export function useTabInSight(place: number): RefObject<HTMLDivElement | null> {
  const tabs = useRef<HTMLDivElement>(null);
  useEffect(() => {
    tabs.current?.children[place]?.scrollIntoView({ block: 'nearest', inline: 'center' });
  }, [place]);
  return tabs;
}
