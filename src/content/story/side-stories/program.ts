import type { BilingualText } from '../../../kit/text.ts';
import { type OwnWords, sampleSolution } from '../../lessons/sample-solution.ts';

/** Words of the journeys' programs that no lesson has. */
const WORDS: OwnWords = {
  n: 'n',
  front_is_item: 'جلو_نشونه',
  left_is_item: 'چپ_نشونه',
  right_is_item: 'راست_نشونه',
  or: 'یا',
};

/**
 * A program in both languages, written once in English words; `own` gives the Persian for the names
 * that it defines. Digits stay as they are.
 */
export const journeyProgram = (program: string, own: OwnWords = {}): BilingualText =>
  sampleSolution(program, { ...WORDS, ...own });

/** What the editor holds at first, for both languages; it ends with a line break. */
export function starter(program: string): string {
  return `${sampleSolution(program).en}\n`;
}
