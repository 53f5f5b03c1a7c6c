import { useCallback, useRef, useState } from 'react';
import { withCode } from '../../gamekit/code-in-text.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { IslandMessage } from './messages.ts';

interface IslandToast extends IslandMessage {
  readonly id: number;
}

/** A new message pushes the oldest of three off. */
const MOST = 3;

export function useIslandToasts() {
  const [toasts, setToasts] = useState<readonly IslandToast[]>([]);
  const lastId = useRef(0);
  const showIslandToast = useCallback((message: IslandMessage) => {
    const id = ++lastId.current;
    setToasts((shown) => [...shown.slice(1 - MOST), { ...message, id }]);
    setTimeout(
      () => setToasts((shown) => shown.filter((toast) => toast.id !== id)),
      message.showsMs,
    );
  }, []);
  return { toasts, showIslandToast };
}

/** What has just happened, with the line of code that did it. */
export function IslandToasts({ toasts }: { toasts: readonly IslandToast[] }) {
  const { lang } = useI18n();
  return (
    <div role="status" className="pointer-events-none flex flex-col items-center gap-2">
      {toasts.map(({ id, code, text, color }) => (
        <div
          key={id}
          className="max-w-md rounded-2xl border-2 bg-night-sheet/95 px-5 py-2 text-center text-night-text transition duration-250 ease-[cubic-bezier(0.3,1.5,0.6,1)] motion-safe:starting:scale-75 motion-safe:starting:opacity-0"
          style={{ borderColor: color, boxShadow: `0 0 20px ${color}80` }}
        >
          {code && (
            <code
              dir="ltr"
              className="block font-mono text-lg font-semibold whitespace-pre"
              style={{ color }}
            >
              {code}
            </code>
          )}
          <p className="leading-snug font-semibold text-balance">{withCode(text[lang])}</p>
        </div>
      ))}
    </div>
  );
}
