/**
 * The Back guard: one extra history entry above the page's own. The platform's Back lands on the
 * page's entry instead of leaving, becomes the app's Back, and the guard is put up again.
 */
import { sendAppBack } from '../kit/app-back.ts';

const GUARD_STATE = { bitvaleBack: 1 };
const isGuard = (state: unknown): boolean =>
  (state as Partial<typeof GUARD_STATE> | null)?.bitvaleBack !== undefined;

let installed = false;

/**
 * Whether the page stands on the guard, with its own entry below. A reload while the page starts
 * can melt the two into one; only newer browsers tell.
 */
const isArmed = (): boolean =>
  isGuard(history.state) && globalThis.navigation?.currentEntry?.index !== 0;

/** Puts the guard entry up unless it stands already. */
export function armBackGuard(): void {
  if (isArmed()) return;
  try {
    history.replaceState(null, '');
    history.pushState(GUARD_STATE, '');
  } catch {
    // Without the guard, Back leaves the page, as on any other.
  }
}

/**
 * Installs the guard, once a page. `fallback` is asked when no open screen handled Back; `onStay`
 * runs after each handled Back, when the address is that of the older entry.
 */
export function installBackHandling(fallback: () => boolean, onStay: () => void): void {
  if (installed || typeof window === 'undefined') return;
  installed = true;
  armBackGuard();

  window.addEventListener('popstate', (event) => {
    if (isGuard(event.state)) return; // Forward, back onto the guard.
    if (sendAppBack() || fallback()) {
      armBackGuard();
      onStay();
    } else {
      history.back();
    }
  });

  // A Back that had nowhere to go, or came back from another site, left the guard down.
  window.addEventListener('pageshow', armBackGuard);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') armBackGuard();
  });
}
