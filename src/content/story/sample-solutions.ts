import { toPersianDigits } from '../../kit/digits.ts';
import type { BilingualText } from '../../kit/text.ts';
import { sampleSolution } from '../lessons/sample-solution.ts';

/** A program that solves a scene, as `sampleSolution` takes it, with Persian digits in Persian. */
export function storySolution(program: string): BilingualText {
  const { fa, en } = sampleSolution(program);
  return { fa: toPersianDigits(fa), en };
}
