import { toAsciiDigits } from '../src/kit/digits.ts';

/** An identifier as it is compared: whatever keyboard wrote the digits, and in small letters. */
export const foldIdentifier = (identifier: string): string =>
  toAsciiDigits(identifier.normalize('NFKC').trim()).toLowerCase();

/** A text on one line without characters that show nothing or turn the writing direction. */
export const cleanLine = (text: string): string =>
  text
    .replace(/[\p{Cc}\u2028-\u202e\u2066-\u2069]+/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim();
