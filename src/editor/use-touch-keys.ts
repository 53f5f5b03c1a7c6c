import { useSyncExternalStore } from 'react';

const TOUCH_OR_NARROW = '(pointer: coarse), (max-width: 639px)';

const subscribe = (onChange: () => void) => {
  const query = matchMedia(TOUCH_OR_NARROW);
  query.addEventListener('change', onChange);
  return () => query.removeEventListener('change', onChange);
};

/** Whether the editors show keys for fingers: on touch devices and in narrow windows. */
export const useTouchKeys = (): boolean =>
  useSyncExternalStore(subscribe, () => matchMedia(TOUCH_OR_NARROW).matches);
