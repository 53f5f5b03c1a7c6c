import { type BilingualText, makeText } from '../kit/text.ts';

/** No line breaks inside a short piece of code. */
const unbroken = (code: string): string => code.replaceAll(' ', '\u00a0');

/**
 * A text in which backticks mark code. Inside Persian, code runs from left to right; otherwise
 * `5 > 3` would turn round.
 */
export const codeText = (fa: string, en: string): BilingualText =>
  makeText(
    fa.replace(/`([^`]*)`/g, (_, code: string) => `\u2066${unbroken(code)}\u2069`),
    en.replace(/`([^`]*)`/g, (_, code: string) => unbroken(code)),
  );
