import { useRef, useState } from 'react';
import { isSignedIn } from '../account/session.ts';
import type { AccountDialog } from './root.ts';

/** Which account dialog is open, and the one action that waits for the child to sign in. */
export function useAccountDialog() {
  const [accountDialog, openAccountDialog] = useState<AccountDialog | null>(null);
  const waiting = useRef<(() => void) | null>(null);

  const requireSignIn = (action: () => void) => {
    if (isSignedIn()) return action();
    waiting.current = action;
    openAccountDialog('signup');
  };

  const closeAccountDialog = () => {
    openAccountDialog(null);
    const action = waiting.current;
    waiting.current = null;
    if (action && isSignedIn()) action();
  };

  return { accountDialog, openAccountDialog, closeAccountDialog, requireSignIn };
}
