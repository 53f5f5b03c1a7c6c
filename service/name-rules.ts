/** Which names a child can sign up with. */
import { isBlank } from './clean-text.ts';

export const LONGEST_NAME = 40;
/** Short enough that no phone number fits in. */
const MOST_DIGITS = 6;

/** A whole sentence in one character. Unicode's normal form spells out others, but not this one. */
const BISMILLAH = ['\ufdfd', 'بسم الله الرحمن الرحیم'] as const;

/** An address where a stranger could be found: "@bexi_1", "t.me/bexi", "bexi.ir". */
const ADDRESS = /@|\w\.(com|net|org|ir|me|io|gg|ly|be)\b/i;

/**
 * All children see a name, so it must show something, but no phone number or address. Some
 * characters stand for a digit, others for several words: what they stand for counts.
 */
export function isName(name: string): boolean {
  const plain = name.normalize('NFKC').replaceAll(...BISMILLAH);
  if (isBlank(plain) || plain.length > LONGEST_NAME || ADDRESS.test(plain)) return false;
  const digits = plain.match(/\p{N}/gu) ?? [];
  return digits.length <= MOST_DIGITS;
}
