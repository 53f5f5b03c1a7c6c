import { useEffect, useRef } from 'react';
import { focusScreen, isFocusLost } from '../kit/focusable.ts';
import { topPanel } from '../kit/key-layers.ts';
import type { ScreenProps } from './root.ts';
import { screenOf } from './screens.tsx';

/**
 * The screen of the route. A new screen puts the focus, which is lost with the old one, on its own
 * start: from there the keys lead through all of it.
 */
export function ShownScreen({ route, root }: ScreenProps) {
  const shown = useRef(route);
  useEffect(() => {
    if (shown.current === route) return;
    shown.current = route;
    if (isFocusLost() && !topPanel()) focusScreen();
  }, [route]);

  const Screen = screenOf(route);
  return <Screen route={route} root={root} />;
}
