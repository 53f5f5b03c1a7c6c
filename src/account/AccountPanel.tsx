import { ACADEMY } from '../kit/academy.ts';
import { Dialog } from '../kit/Dialog.tsx';
import { useI18n } from '../kit/i18n.tsx';
import { accountIdentifier, currentAccount } from './session.ts';
import { signOut } from './shared-device.ts';

const TEXTS = {
  noName: { fa: 'اکانت من', en: 'My account' },
  username: { fa: 'نام کاربری من: ', en: 'My username: ' },
  logOut: { fa: '🚪 خروج از اکانت', en: '🚪 Log out' },
  question: { fa: 'از اکانت خارج می‌شی؟', en: 'Log out of your account?' },
};

interface AccountPanelProps {
  onClose: () => void;
  /** The child has just signed out; `onClose` follows. */
  onLoggedOut: () => void;
}

/** Whose account is open on this device, and the way out of it. */
export function AccountPanel({ onClose, onLoggedOut }: AccountPanelProps) {
  const { lang } = useI18n();
  const login = accountIdentifier();

  const logOut = () => {
    if (!window.confirm(TEXTS.question[lang])) return;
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
            src="sprites/bexi-waves.svg"
            alt=""
            width={96}
            height={80}
            className="h-20 rounded-3xl bg-linear-to-b from-sky/40 to-mint/40 px-1 pt-2"
          />
          {currentAccount()?.name || TEXTS.noName[lang]}
        </span>
      }
    >
      <p className="text-ink-soft">{ACADEMY[lang]}</p>
      {login && (
        <p className="mt-4">
          {TEXTS.username[lang]}
          <bdi className="font-mono font-semibold">{login.identifier}</bdi>
        </p>
      )}
      <button type="button" onClick={logOut} className="btn-quiet mt-6">
        {TEXTS.logOut[lang]}
      </button>
    </Dialog>
  );
}
