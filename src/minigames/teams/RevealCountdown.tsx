import { useEffect, useState } from 'react';

const REFRESH_MS = 100;

/** The seconds left to look, over the top of the board. */
export function RevealCountdown({ ms, label }: { ms: number; label: string }) {
  const [left, setLeft] = useState(ms);
  useEffect(() => {
    const start = performance.now();
    setLeft(ms);
    const clock = setInterval(
      () => setLeft(Math.max(0, ms - (performance.now() - start))),
      REFRESH_MS,
    );
    return () => clearInterval(clock);
  }, [ms]);
  return (
    <p dir="auto" className="countdown" role="timer">
      👀 {label} <b dir="ltr">{(left / 1000).toFixed(1)}</b>
    </p>
  );
}
