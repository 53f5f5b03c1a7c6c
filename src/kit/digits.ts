import type { Lang } from './text.ts';

const PERSIAN_ZERO = 0x06f0;
const ARABIC_ZERO = 0x0660;

/** Writes a number or text with Persian digits; every other character stays as it is. */
export const toPersianDigits = (value: number | string): string =>
  String(value).replace(/[0-9]/g, (digit) => String.fromCharCode(PERSIAN_ZERO + Number(digit)));

/** Reads Persian and Arabic-Indic digits as the ASCII digits of the same value. */
export const toAsciiDigits = (text: string): string =>
  text.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => {
    const code = digit.charCodeAt(0);
    return String(code - (code >= PERSIAN_ZERO ? PERSIAN_ZERO : ARABIC_ZERO));
  });

/** A number with a decimal point as each language writes it. */
export const formatDecimal = (number: string, lang: Lang): string =>
  lang === 'fa' ? toPersianDigits(number).replace('.', '\u066b') : number;

const faFormat = new Intl.NumberFormat('fa-IR');

/** A larger count for Persian text: Persian digits in groups of three. */
export const formatFaNumber = (value: number): string => faFormat.format(value);

/** A count as each language writes it. */
export const formatCount = (count: number, lang: Lang): string =>
  lang === 'fa' ? formatFaNumber(count) : `${count}`;
