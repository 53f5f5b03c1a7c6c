import { expect, test } from 'vitest';
import { canSend, type LoginForm, phoneDigits } from './login-form.ts';

const SOUND = { name: 'سارا', phone: '۰۹۱۲ ۳۴۵ ۶۷۸۹', identifier: 'sara', password: ' pass' };

test.each<[Partial<LoginForm>, boolean, boolean]>([
  [{}, true, true],
  [{ phone: '٠٩١٢-٣٤٥-٦٧٨٩' }, true, true],
  [{ phone: '9123456789' }, false, true],
  [{ phone: '08123456789' }, false, true],
  [{ name: ' ' }, false, true],
  [{ identifier: ' sa ' }, false, true],
  [{ password: 'abc' }, false, true],
  [{ identifier: 'x', password: ' ' }, false, true],
  [{ identifier: ' ' }, false, false],
  [{ password: '' }, false, false],
])('with %j a child can sign up: %s, and sign in: %s', (changes, signup, login) => {
  const form = { ...SOUND, ...changes };
  expect([canSend('signup', form), canSend('login', form)]).toEqual([signup, login]);
});

test('a mobile number is sent in plain digits', () => {
  expect(phoneDigits(SOUND.phone)).toBe('09123456789');
});
