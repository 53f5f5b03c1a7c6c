/** Shown while the account is not approved yet. */
export const WAITING = {
  fa: 'حسابت ساخته شده و منتظر تأییده. وقتی تأیید بشه، این‌جا باز می‌شه.',
  en: 'Your account is waiting for approval. This opens as soon as it is approved.',
};
