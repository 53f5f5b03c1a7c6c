import { type BilingualText, makeText } from '../kit/text.ts';

/**
 * A text in which backticks mark code. Inside Persian such a piece is kept together and runs from the
 * left; `5 > 3` would else turn round.
 */
export const codeText = (fa: string, en: string): BilingualText =>
  makeText(fa.replace(/`([^`]*)`/g, '\u2066$1\u2069'), en.replaceAll('`', ''));
