import type { BilingualText, Lang } from '../kit/text.ts';

const MY_ACCOUNT: BilingualText = { fa: 'حساب کاربری', en: 'My account' };
const SIGN_IN: BilingualText = { fa: 'ورود', en: 'Sign in' };

/** How the hub calls the child, and what its account button reads. */
export function accountGreeting(
  account: { readonly name: string } | null,
  fallbackName: string | undefined,
  lang: Lang,
): { greetingName: string | undefined; accountLabel: string } {
  const name = account?.name.trim();
  return {
    greetingName: name || fallbackName,
    accountLabel: account ? name || MY_ACCOUNT[lang] : SIGN_IN[lang],
  };
}
