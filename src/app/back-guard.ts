/**
 * The Back guard: one extra history entry above the page's own. The platform's Back lands on the
 * page's entry instead of leaving; the page returns to the guard, and there it is the app's Back.
 */
import { sendAppBack } from '../kit/app-back.ts';

const GUARD_STATE = { bitvaleBack: 1 };
const isGuard = (state: unknown): boolean =>
  (state as Partial<typeof GUARD_STATE> | null)?.bitvaleBack !== undefined;

let installed = false;

/**
 * Whether the guard is the current entry, with the page's own entry below it. A reload while the
 * page starts can merge the two into one; only newer browsers let us see that.
 */
const isArmed = (): boolean =>
  isGuard(history.state) && globalThis.navigation?.currentEntry?.index !== 0;

/**
 * Puts the guard entry up unless it is up already. Only a press by hand does: the browser's Back
 * passes over entries that a page adds without one.
 */
function armBackGuard({ isTrusted }: MouseEvent): void {
  if (!isTrusted || isArmed()) return;
  try {
    history.replaceState(null, '');
    history.pushState(GUARD_STATE, '');
  } catch {
    // Without the guard, Back leaves the page, as on any other.
  }
}

/**
 * Installs the guard, once per page. `fallback` is asked when no open screen handled Back; `onStay`
 * runs on each return to the guard, whose address is that of an older screen.
 */
export function installBackHandling(fallback: () => boolean, onStay: () => void): void {
  if (installed || typeof window === 'undefined') return;
  installed = true;
  window.addEventListener('click', armBackGuard, true);

  /** The page is returning to the guard, to handle a Back there. */
  let isBack = false;
  /** No screen has handled it: one more step leaves the page. */
  let isLeaving = false;
  window.addEventListener('popstate', ({ state }) => {
    if (isGuard(state)) {
      // Screens change only here: on the page's own entry, Firefox can cut off a change for good when
      // a second Back comes right after the first.
      isLeaving = isBack && !sendAppBack() && !fallback();
      isBack = false;
      if (isLeaving) history.back();
      else onStay();
    } else if (isLeaving) {
      isLeaving = false;
      history.back();
    } else {
      isBack = true;
      history.forward();
    }
  });
}
