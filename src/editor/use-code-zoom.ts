import { type RefObject, useCallback, useEffect, useState } from 'react';
import { registerZoomTarget, type ZoomDirection } from './zoom-router.ts';
import { loadCodeZoom, saveCodeZoom, stepCodeZoom } from './zoom-settings.ts';

/**
 * The zoom of a code area: takes part in the page's zoom keys, answers Ctrl or Meta with the
 * wheel, and stores every step.
 */
export function useCodeZoom(area: RefObject<HTMLElement | null>) {
  const [zoom, setZoom] = useState(loadCodeZoom);

  const step = useCallback((direction: ZoomDirection) => {
    setZoom((current) => {
      const next = stepCodeZoom(current, direction);
      saveCodeZoom(next);
      return next;
    });
  }, []);

  useEffect(() => {
    const element = area.current;
    if (!element) return;
    const onWheel = (event: WheelEvent) => {
      if (!event.ctrlKey && !event.metaKey) return;
      event.preventDefault();
      if (event.deltaY !== 0) step(event.deltaY < 0 ? 'in' : 'out');
    };
    // React listens to wheels passively, and a passive listener can't keep the page from zooming.
    element.addEventListener('wheel', onWheel, { passive: false });
    const unregister = registerZoomTarget('code', element, step);
    return () => {
      element.removeEventListener('wheel', onWheel);
      unregister();
    };
  }, [area, step]);

  return [zoom, step] as const;
}
