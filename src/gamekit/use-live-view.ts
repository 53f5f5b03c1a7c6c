import { useRef, useState } from 'react';

/**
 * What a screen shows of a game whose record changes in place. `sync`, called after every frame,
 * shows a new view only when a value in it has changed.
 */
export function useLiveView<State, View extends object>(
  state: State,
  viewOf: (state: State) => View,
): [view: View, sync: () => void] {
  const [view, setView] = useState(() => viewOf(state));
  const shown = useRef(view);
  const sync = () => {
    const next = viewOf(state);
    const isSame = (Object.keys(next) as (keyof View)[]).every((key) =>
      Object.is(next[key], shown.current[key]),
    );
    if (isSame) return;
    shown.current = next;
    setView(next);
  };
  return [view, sync];
}
