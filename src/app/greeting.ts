import type { Lang } from '../kit/text.ts';

const TEXTS = {
  myAccount: { fa: 'حساب کاربری', en: 'My account' },
  signIn: { fa: 'ورود', en: 'Sign in' },
};

/** The name by which the hub greets the child, and the label of its account button. */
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
