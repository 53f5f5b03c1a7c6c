import { lazy, Suspense } from 'react';
import { AccountPanel } from '../account/AccountPanel.tsx';
import { LoginDialog } from '../account/LoginDialog.tsx';
import { GameLoading } from '../kit/GameLoading.tsx';
import { Toast, type ToastRecord } from '../kit/Toast.tsx';
import { GuidedTour } from './GuidedTour.tsx';
import { LanguagePicker } from './LanguagePicker.tsx';
import type { DialogName, Root } from './root.ts';
import { markTourSeen, TOUR_STEPS } from './tour.ts';
import type { useAccountDialog } from './use-account-dialog.ts';

const AboutModal = lazy(() =>
  import('./AboutModal.tsx').then((module) => ({ default: module.AboutModal })),
);

interface Props {
  root: Root;
  open: ReadonlySet<DialogName>;
  account: ReturnType<typeof useAccountDialog>;
  toast: ToastRecord | null;
  onToastDone: () => void;
  showIntro: boolean;
}

/** What may lie over any screen, from the lowest to the highest. */
export function AppOverlays({ root, open, account, toast, onToastDone, showIntro }: Props) {
  const { accountDialog, closeAccountDialog, noteSessionChange } = account;
  const closeTour = () => {
    markTourSeen();
    root.closeDialog('tour');
  };
  return (
    <>
      <Suspense fallback={<GameLoading />}>
        {open.has('about') && <AboutModal onClose={() => root.closeDialog('about')} />}
      </Suspense>
      {toast && <Toast message={toast.text} kind={toast.kind} onDone={onToastDone} />}
      {accountDialog === 'account' && (
        <AccountPanel onClose={closeAccountDialog} onLoggedOut={noteSessionChange} />
      )}
      {(accountDialog === 'login' || accountDialog === 'signup') && (
        <LoginDialog
          initialMode={accountDialog}
          onClose={closeAccountDialog}
          onActivated={noteSessionChange}
        />
      )}
      {open.has('tour') && <GuidedTour steps={TOUR_STEPS} onClose={closeTour} />}
      {!showIntro && <LanguagePicker />}
    </>
  );
}
