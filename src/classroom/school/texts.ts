/** Texts that the classroom screens share. */

import type { ServiceError } from '../../account/session-request.ts';
import type { LeagueId } from '../../content/leagues/league-id.ts';
import { formatCount } from '../../kit/digits.ts';
import type { BilingualText, Lang } from '../../kit/text.ts';

/** The leagues, in the order in which a teacher chooses from them. */
export const LEAGUE_LABELS: Readonly<Record<LeagueId, BilingualText>> = {
  league1: { fa: 'لیگ ۱ — تازه‌وارد (۵–۸)', en: 'League 1 — Newcomer (5–8)' },
  league2: { fa: 'لیگ ۲ — پرایمری (۹–۱۳)', en: 'League 2 — Primary (9–13)' },
  league3: { fa: 'لیگ ۳ — متوسطه (۱۴–۱۶)', en: 'League 3 — Secondary (14–16)' },
  league4: { fa: 'لیگ ۴ — ادونس', en: 'League 4 — Advanced' },
};

/**
 * The Record type needs an entry for each ServiceError, so a code added there fails the type check
 * until it has a text here.
 */
const ERROR_TEXTS: Readonly<Record<ServiceError, BilingualText>> = {
  'no-class': {
    fa: 'کلاسی با این کد پیدا نشد. کد رو دوباره از معلم بپرس.',
    en: 'No class with that code. Ask your teacher again.',
  },
  'own-class': { fa: 'این کلاس خودته!', en: 'That is your own class!' },
  full: { fa: 'این کلاس پره.', en: 'This class is full.' },
  'not-teacher': {
    fa: 'این حساب نقش معلم نداره. از آکادمی بخواه نقش معلم بده.',
    en: 'This account is not a teacher. Ask the academy.',
  },
  'not-found': { fa: 'پیدا نشد.', en: 'Not found.' },
  'no-user': {
    fa: 'حسابی با این شناسه نیست. اول باید براش اکانت ساخته بشه.',
    en: 'No account with that identifier.',
  },
  limit: { fa: 'به سقف تعداد کلاس رسیدی.', en: 'Class limit reached.' },
  invalid: { fa: 'ورودی نامعتبره.', en: 'Invalid input.' },
  auth: {
    fa: 'نشستت معتبر نیست — دوباره وارد شو.',
    en: 'Your session is not valid — sign in again.',
  },
  network: {
    fa: 'اتصال برقرار نشد — اینترنت رو چک کن.',
    en: 'Could not connect — check the internet.',
  },
};

/**
 * Returns both languages; the caller picks the one to show.
 */
export const classErrorText = (code: ServiceError): BilingualText => ERROR_TEXTS[code];

const MINUTE_MS = 60_000;

/**
 * The texts for minutes, hours and days follow a number and a space; the other two stand alone.
 */
const AGO = {
  never: { fa: 'هیچ‌وقت', en: 'never' },
  now: { fa: 'همین الان', en: 'just now' },
  minutes: { fa: 'دقیقه پیش', en: 'min ago' },
  hours: { fa: 'ساعت پیش', en: 'h ago' },
  days: { fa: 'روز پیش', en: 'd ago' },
};

/** How long ago a time in milliseconds was; 0 or none is never. */
export function formatTimeAgo(time: number | undefined, lang: Lang): string {
  // Without this, 0 would count as a real time and show the days since 1970.
  if (!time) return AGO.never[lang];
  // Rounds down, so 1.5 minutes count as 1. A time one minute ahead of this clock gives -1, which
  // the next check also turns into "just now".
  const minutes = Math.floor((Date.now() - time) / MINUTE_MS);
  // The first number shown is therefore 2 minutes.
  if (minutes < 2) return AGO.now[lang];
  if (minutes < 60) return `${formatCount(minutes, lang)} ${AGO.minutes[lang]}`;
  // Rounding down twice loses nothing: one millisecond short of a day is 1439 minutes, and so 23
  // hours.
  const hours = Math.floor(minutes / 60);
  if (hours < 24) return `${formatCount(hours, lang)} ${AGO.hours[lang]}`;
  // Days are the largest unit, with no upper limit: 47 hours give 1 day, 60 days stay 60.
  return `${formatCount(Math.floor(hours / 24), lang)} ${AGO.days[lang]}`;
}
