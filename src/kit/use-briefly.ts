import { useEffect, useState } from 'react';

/** A state that clears itself after `ms` milliseconds; a new value gets the full time again. */
export function useBriefly<Value>(ms: number) {
  const [value, show] = useState<Value>();
  useEffect(() => {
    if (value === undefined) return;
    const timer = setTimeout(() => show(undefined), ms);
    return () => clearTimeout(timer);
  }, [value, ms]);
  return [value, show] as const;
}
