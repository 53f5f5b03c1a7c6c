import { Suspense } from 'react';
import { LoginDialog } from '../account/LoginDialog.tsx';
import { currentAccount, isSignedIn } from '../account/session.ts';
import { GlobalReminders } from '../classroom/GlobalReminders.tsx';
import { fetched } from '../kit/fetched.tsx';
import { GameLoading } from '../kit/GameLoading.tsx';
import { Toast, type ToastRecord } from '../kit/Toast.tsx';
import { DIALOGS } from './dialogs.tsx';
import { GuidedTour } from './GuidedTour.tsx';
import { LanguagePicker } from './LanguagePicker.tsx';
import type { DialogName, Root } from './root.ts';
import { markTourSeen, TOUR_STEPS } from './tour.ts';
import type { useAccountDialog } from './use-account-dialog.ts';

const AccountPanel = fetched(
  async () => (await import('../classroom/account/AccountPanel.tsx')).AccountPanel,
);

interface Props {
  root: Root;
  open: ReadonlySet<DialogName>;
  account: ReturnType<typeof useAccountDialog>;
  toast: ToastRecord | null;
  onToastDone: () => void;
  /** Given only while the child has to choose a language. */
  onLanguage?: () => void;
}

/** What may lie over any screen, from the lowest to the highest. */
export function AppOverlays({ root, open, account, toast, onToastDone, onLanguage }: Props) {
  const { closeAccountDialog, noteSessionChange } = account;
  // The open panel can lose its account: the session may end, or another child sign in elsewhere.
  const accountDialog =
    account.accountDialog === 'account' && !isSignedIn() ? 'login' : account.accountDialog;
  const openClassroom = () => {
    closeAccountDialog();
    root.go({ name: 'classroom' });
  };
  const closeTour = () => {
    markTourSeen();
    root.closeDialog('tour');
  };
  return (
    <>
      <GlobalReminders />
      <Suspense fallback={<GameLoading />}>
        {DIALOGS.map(
          ([name, Dialog]) =>
            open.has(name) && (
              <Dialog key={name} root={root} onClose={() => root.closeDialog(name)} />
            ),
        )}
      </Suspense>
      {toast && <Toast message={toast.text} kind={toast.kind} onDone={onToastDone} />}
      {accountDialog === 'account' && (
        <Suspense fallback={<GameLoading />}>
          <AccountPanel
            key={currentAccount()?.id}
            onClose={closeAccountDialog}
            onLoggedOut={noteSessionChange}
            onClassroom={openClassroom}
          />
        </Suspense>
      )}
      {(accountDialog === 'login' || accountDialog === 'signup') && (
        <LoginDialog
          initialMode={accountDialog}
          onClose={closeAccountDialog}
          onActivated={noteSessionChange}
        />
      )}
      {open.has('tour') && <GuidedTour steps={TOUR_STEPS} onClose={closeTour} />}
      {onLanguage && <LanguagePicker onChosen={onLanguage} />}
    </>
  );
}
