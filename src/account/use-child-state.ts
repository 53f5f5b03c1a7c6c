import { useEffect, useEffectEvent, useState } from 'react';
import { onChildChange } from './shared-device.ts';

/** `useState` for a value from the child's storage; reads it again when another child signs in. */
export function useChildState<Value>(load: () => Value) {
  const [value, setValue] = useState(load);
  const reload = useEffectEvent(() => setValue(load()));
  useEffect(() => onChildChange(() => reload()), []);
  return [value, setValue] as const;
}
