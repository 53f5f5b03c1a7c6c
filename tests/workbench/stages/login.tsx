import { LoginDialog } from '../../../src/account/LoginDialog.tsx';
import { I18nProvider } from '../../../src/kit/i18n.tsx';

/** The sign-in dialog; `&mode=signup` opens it for a new account. */
export default function LoginStage() {
  const mode = new URLSearchParams(location.search).get('mode') === 'signup' ? 'signup' : 'login';
  return (
    <I18nProvider>
      <LoginDialog initialMode={mode} onClose={() => {}} onActivated={() => {}} />
    </I18nProvider>
  );
}
