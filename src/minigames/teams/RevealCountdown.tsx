import { useEffect, useState } from 'react';
import { formatDecimal } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';

const REFRESH_MS = 100;

/** The seconds left to look, over the top of the board. */
export function RevealCountdown({ ms, label }: { ms: number; label: string }) {
  const { lang } = useI18n();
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
      👀 {label} <b dir="ltr">{formatDecimal((left / 1000).toFixed(1), lang)}</b>
    </p>
  );
}
