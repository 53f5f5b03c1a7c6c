import { expect, test } from 'vitest';
import { formatFaNumber, toAsciiDigits, toPersianDigits } from './digits.ts';

test('numbers are written with Persian digits, the rest untouched', () => {
  expect(toPersianDigits(2)).toBe('۲');
  expect(toPersianDigits('-12:05.5')).toBe('-۱۲:۰۵.۵');
  expect(formatFaNumber(1234)).toBe('۱٬۲۳۴');
});

test('typed digits of all three scripts are read alike', () => {
  expect(toAsciiDigits('۱۲٣٤5 الف')).toBe('12345 الف');
});
