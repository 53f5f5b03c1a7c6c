import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Reports a victory once: when the screen has announced it, or when the child leaves earlier but
 * nothing can take the victory away any more.
 */
export function useWin(onWin: () => void, isTold: boolean, isSettled: () => boolean): void {
  const isReported = useRef(false);
  const report = useEffectEvent(() => {
    if (isReported.current) return;
    isReported.current = true;
    onWin();
  });
  const leave = useEffectEvent(() => {
    if (isSettled()) report();
  });
  useEffect(() => {
    if (isTold) report();
  }, [isTold]);
  useEffect(() => () => leave(), []);
}
