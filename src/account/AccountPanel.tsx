import { ACADEMY } from '../kit/academy.ts';
import { Dialog } from '../kit/Dialog.tsx';
import { useI18n } from '../kit/i18n.tsx';
import { accountIdentifier, currentAccount } from './session.ts';
import { signOut } from './shared-device.ts';

interface AccountPanelProps {
  onClose: () => void;
  /** The child has just signed out; `onClose` follows. */
  onLoggedOut: () => void;
}

/** Whose account is open on this device, and the way out of it. */
export function AccountPanel({ onClose, onLoggedOut }: AccountPanelProps) {
  const { lang } = useI18n();
  const fa = lang === 'fa';
  const login = accountIdentifier();

  const logOut = () => {
    if (!window.confirm(fa ? 'از اکانت خارج می‌شی؟' : 'Log out of your account?')) return;
    signOut();
    onLoggedOut();
    onClose();
  };

  return (
    <Dialog
      onClose={onClose}
      className="max-w-md"
      title={
        <span className="flex items-center gap-3">
          <img
            src="sprites/robot.svg"
            alt=""
            width={44}
            height={44}
            className="rounded-full bg-sky/20"
          />
          {currentAccount()?.name || (fa ? 'اکانت من' : 'My account')}
        </span>
      }
    >
      <p className="text-ink-soft">{ACADEMY[lang]}</p>
      {login && (
        <p className="mt-4">
          {fa ? 'نام کاربری من: ' : 'My username: '}
          <bdi className="font-mono font-semibold">{login.identifier}</bdi>
        </p>
      )}
      <button type="button" onClick={logOut} className="btn-quiet mt-6">
        {fa ? '🚪 خروج از اکانت' : '🚪 Log out'}
      </button>
    </Dialog>
  );
}
