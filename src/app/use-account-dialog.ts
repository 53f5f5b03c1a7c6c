import { useEffect, useReducer, useRef, useState } from 'react';
import { refreshSession, SESSION_REFRESH_MS } from '../account/refresh-session.ts';
import { isLetIn, isSignedIn } from '../account/session.ts';
import { onChildChange } from '../account/shared-device.ts';
import { announceChild } from './announce-child.ts';
import type { AccountDialog } from './root.ts';

/** The dialog shown at the start: a child that isn't let in is asked to sign in. */
const firstDialog = (): AccountDialog | null => (isLetIn() ? null : 'login');

/**
 * Who is signed in, as the root sees it: it keeps the session fresh, knows which account dialog is
 * open, and holds the one action that waits for the child to sign in.
 */
export function useAccountDialog(isGreeting: boolean) {
  const [accountDialog, openAccountDialog] = useState(() => (isGreeting ? null : firstDialog()));
  /** The session is read from storage, so whatever shows it must render again after a change. */
  const [sessionVersion, noteSessionChange] = useReducer((version: number) => version + 1, 0);
  const waiting = useRef<(() => void) | null>(null);

  useEffect(() => {
    const refresh = () => void refreshSession().then(noteSessionChange);
    refresh();
    const timer = setInterval(refresh, SESSION_REFRESH_MS);
    return () => clearInterval(timer);
  }, []);

  useEffect(
    () =>
      onChildChange(() => {
        announceChild();
        noteSessionChange();
      }),
    [],
  );

  const requireSignIn = (action: () => void) => {
    if (isLetIn()) return action();
    waiting.current = action;
    openAccountDialog('signup');
  };

  const closeAccountDialog = () => {
    openAccountDialog(null);
    const action = waiting.current;
    waiting.current = null;
    if (action && isSignedIn()) action();
  };

  return {
    accountDialog,
    sessionVersion,
    openAccountDialog,
    /** Asks the child to sign in, once it has been greeted. */
    promptSignIn: () => openAccountDialog(firstDialog()),
    closeAccountDialog,
    requireSignIn,
    noteSessionChange,
  };
}
