import { type ReactNode, useState } from 'react';
import { reloadFresh } from './site-reach.ts';

/** Reloads the page. On a slow network, checking whether the site answers takes a while. */
export function ReloadButton({ children }: { children: ReactNode }) {
  const [isBusy, setBusy] = useState(false);
  const reload = () => {
    setBusy(true);
    void reloadFresh();
  };
  return (
    <button
      type="button"
      disabled={isBusy}
      onClick={reload}
      className="btn-main min-h-14 px-8 text-lg"
    >
      🔄 {children}
    </button>
  );
}
