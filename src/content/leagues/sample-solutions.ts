import { toPersianDigits } from '../../kit/digits.ts';
import type { BilingualText } from '../../kit/text.ts';
import { type OwnWords, sampleSolution } from '../lessons/sample-solution.ts';

/**
 * The sample solutions of the leagues, each written in English for `sampleSolution`. How the
 * Persian program is written changes from league to league.
 */

/** Leagues 1 and 2: the digits of the keyboard in both languages. */
export const leagueSolution = (program: string, own?: OwnWords): BilingualText =>
  sampleSolution(program, { elif: 'وگرنه اگر', ...own });

/** League 3: Persian digits; `for … in range(4):` is «تکرار(۴):», `repeat 4:` is «تکرار ۴:». */
export function league3Solution(program: string, own?: OwnWords): BilingualText {
  const { fa, en } = leagueSolution(program, own);
  return { fa: toPersianDigits(fa), en };
}

/** League 4: the same, but `repeat 4:` is «تکرار(۴):»; before a brace, the count stays bare. */
export function league4Solution(program: string, own?: OwnWords): BilingualText {
  const { fa, en } = league3Solution(program, own);
  return { fa: fa.replace(/تکرار ([۰-۹]+):/g, 'تکرار($1):'), en };
}

/** A starting program that leaves the child an empty line to go on with. */
export const withNewLine = ({ fa, en }: BilingualText): BilingualText => ({
  fa: `${fa}\n`,
  en: `${en}\n`,
});
