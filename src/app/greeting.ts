import type { Lang } from '../kit/text.ts';

const TEXTS = {
  myAccount: { fa: 'حساب کاربری', en: 'My account' },
  signIn: { fa: 'ورود', en: 'Sign in' },
};

/** How the hub calls the child, and what its account button reads. */
export function accountGreeting(
  account: { readonly name: string } | null,
  fallbackName: string | undefined,
  lang: Lang,
): { greetingName: string | undefined; accountLabel: string } {
  const name = account?.name.trim();
  return {
    greetingName: name || fallbackName,
    accountLabel: account ? name || TEXTS.myAccount[lang] : TEXTS.signIn[lang],
  };
}
