import { toAsciiDigits } from '../kit/digits.ts';
import type { BilingualText } from '../kit/text.ts';
import type { AccountError } from './account-calls.ts';
import { MOBILE_NUMBER, SHORTEST_IDENTIFIER, SHORTEST_PASSWORD } from './sign-up-rules.ts';

export type LoginMode = 'login' | 'signup';

/** What the child, or a parent, has typed. */
export interface LoginForm {
  name: string;
  phone: string;
  /** A mobile number or a user name. */
  identifier: string;
  password: string;
}

export const EMPTY_FORM: LoginForm = { name: '', phone: '', identifier: '', password: '' };

/** Only the digits, as ASCII, whatever keyboard they were typed on. */
export const phoneDigits = (phone: string): string => toAsciiDigits(phone).replace(/\D/g, '');

export const isPhone = (phone: string): boolean => MOBILE_NUMBER.test(phoneDigits(phone));

/** Whether a new account can have this identifier. */
export const isIdentifier = (identifier: string): boolean =>
  identifier.trim().length >= SHORTEST_IDENTIFIER;

export const isPassword = (password: string): boolean => password.length >= SHORTEST_PASSWORD;

export function canSend(
  mode: LoginMode,
  { name, phone, identifier, password }: LoginForm,
): boolean {
  return mode === 'login'
    ? identifier.trim() !== '' && password !== ''
    : name.trim() !== '' && isPhone(phone) && isIdentifier(identifier) && isPassword(password);
}

const ERROR_TEXTS: Partial<Record<AccountError, BilingualText>> = {
  phone: {
    fa: 'شماره موبایل درست نیست — مثل ۰۹۱۲۳۴۵۶۷۸۹.',
    en: 'Enter a valid mobile number, like 09123456789.',
  },
  duplicate: {
    fa: 'این شماره/نام کاربری قبلاً اکانت دارد — از «ورود» وارد شو.',
    en: 'That account already exists — use Log in.',
  },
  device: {
    fa: 'این اکانت روی دستگاه دیگری فعال است. برای انتقال با پشتیبانی تماس بگیر.',
    en: 'This account is active on another device. Contact support to move it.',
  },
  disabled: { fa: 'این اکانت غیرفعال شده است.', en: 'This account is disabled.' },
  rate: { fa: 'تلاش زیاد! چند لحظه صبر کن.', en: 'Too many attempts, wait a moment.' },
  network: {
    fa: 'اتصال برقرار نشد — اینترنت را چک کن.',
    en: 'Could not connect — check your internet.',
  },
  storage: {
    fa: 'این دستگاه نمی‌تواند ورودت را نگه دارد — از حالت ناشناس بیرون بیا یا کمی جا باز کن.',
    en: 'This device can’t keep you signed in — leave private mode or free some space.',
  },
};

/** A tip for a child whose account is still open elsewhere, such as at school. */
export const OTHER_DEVICE_HINT: BilingualText = {
  fa: 'یا بازی را آن‌جا ببند و نیم ساعت بعد این‌جا وارد شو.',
  en: 'Or close the game there and log in here half an hour later.',
};

const INVALID_TEXTS: Record<LoginMode, BilingualText> = {
  signup: {
    fa: 'اطلاعات درست نیست: اسم، شماره یا نام کاربری (حداقل ۳ حرف) و رمز (حداقل ۴ حرف).',
    en: 'Check your name, phone/username (3+ chars) and password (4+ chars).',
  },
  login: { fa: 'شماره/نام کاربری یا رمز اشتباه است.', en: 'Wrong account or password.' },
};

export const loginErrorText = (error: AccountError, mode: LoginMode): BilingualText =>
  ERROR_TEXTS[error] ?? INVALID_TEXTS[mode];
