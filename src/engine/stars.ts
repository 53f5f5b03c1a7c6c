import type { BilingualText } from '../kit/text.ts';
import { countInstructions } from './judge.ts';
import { parseProgram } from './parser.ts';
import { ProgramTextError } from './program-errors.ts';
import { completeBareCommands } from './python-style.ts';

/** Rates a solution by its length compared with the lesson's sample solution. */

export type Stars = 1 | 2 | 3;

/** As short as the sample earns three stars; up to about this many times its size earns two. */
const TWO_STARS_UP_TO = 1.5;

/** The statements of a program, nested ones included: `repeat 4 { forward left }` has 3. */
export const programSize = countInstructions;

/** The size of a lesson's sample solution, its `hint`; nothing when the lesson has none. */
export function referenceProgramSize(hint: BilingualText | undefined): number | undefined {
  const samples = [hint?.fa ?? '', hint?.en ?? ''].filter((text) => text !== '');
  for (const sample of samples) {
    const size = sizeOfText(sample);
    if (size > 0) return size;
  }
  // Neither is a program, so the size is the number of lines written in the first one.
  return samples[0]?.split('\n').filter((line) => line.trim()).length || undefined;
}

/** The size of a program text; 0 for a text that is no program, such as a hint in prose. */
function sizeOfText(text: string): number {
  try {
    return programSize(parseProgram(completeBareCommands(text)));
  } catch (error) {
    if (error instanceof ProgramTextError) return 0;
    throw error;
  }
}

/** The stars for a program of this size; without a sample to compare with, all three. */
export function starRating(size: number, reference: number | undefined): Stars {
  if (reference === undefined || size <= reference) return 3;
  return size <= Math.ceil(reference * TWO_STARS_UP_TO) + 1 ? 2 : 1;
}

/** The rating in three characters: the stars earned, then the empty ones. */
export function starText(stars: number): string {
  const earned = Math.min(3, Math.max(0, stars));
  return '⭐'.repeat(earned) + '☆'.repeat(3 - earned);
}
