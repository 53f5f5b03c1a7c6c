import { toPersianDigits } from '../../kit/digits.ts';
import { type BilingualText, makeText } from '../../kit/text.ts';

/** "Level 3 — The bakery corner". */
export const levelTitle = (number: number, fa: string, en: string): BilingualText =>
  makeText(`مرحله ${toPersianDigits(number)} — ${fa}`, `Level ${number} — ${en}`);
