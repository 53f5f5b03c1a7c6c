import { useEffect, useEffectEvent } from 'react';

export type ToastKind = 'ok' | 'error';

/** The one toast that a component shows; a new one replaces the old. */
export interface ToastRecord {
  text: string;
  kind: ToastKind;
}

const LOOKS = {
  ok: { showsMs: 2600, colors: 'bg-emerald-900 text-emerald-100' },
  error: { showsMs: 5000, colors: 'bg-rose-900 text-rose-100' },
} satisfies Record<ToastKind, object>;

interface ToastProps {
  message: string;
  kind?: ToastKind;
  /** The toast's time is over: its owner takes it away. */
  onDone: () => void;
}

/** A passing message at the top of the window; clicks go through it. */
export function Toast({ message, kind = 'ok', onDone }: ToastProps) {
  const { showsMs, colors } = LOOKS[kind];
  const finish = useEffectEvent(onDone);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new message starts the count again
  useEffect(() => {
    const timer = setTimeout(() => finish(), showsMs);
    return () => clearTimeout(timer);
  }, [message, kind]);

  return (
    <div className="pointer-events-none fixed inset-x-4 top-4 z-toast flex justify-center">
      <div
        role="alert"
        dir="auto"
        className={`max-w-sm rounded-2xl px-5 py-3 text-center font-semibold shadow-card transition duration-250 ease-[cubic-bezier(0.3,1.5,0.6,1)] motion-safe:starting:scale-75 motion-safe:starting:opacity-0 ${colors}`}
      >
        {message}
      </div>
    </div>
  );
}
