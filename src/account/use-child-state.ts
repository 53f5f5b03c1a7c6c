import { useEffect, useEffectEvent, useState } from 'react';
import { onChildChange } from './shared-device.ts';

/** `useState` for what a screen has read of the child's storage; it follows a change of the child. */
export function useChildState<Value>(load: () => Value) {
  const [value, setValue] = useState(load);
  const reload = useEffectEvent(() => setValue(load()));
  useEffect(() => onChildChange(() => reload()), []);
  return [value, setValue] as const;
}
