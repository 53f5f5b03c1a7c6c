import type { BilingualText } from '../kit/text.ts';

export interface QuizOption extends BilingualText {
  /** Only on the right answer. */
  readonly correct?: true;
  /** What a child hears after choosing it. */
  readonly feedback?: BilingualText;
}

export interface QuizQuestion {
  readonly question: BilingualText;
  readonly options: readonly QuizOption[];
  readonly hint?: BilingualText;
}

export const makeQuizQuestion = (
  fa: string,
  en: string,
  options: readonly (readonly [fa: string, en: string, correct?: boolean])[],
): QuizQuestion => ({
  question: { fa, en },
  options: options.map(([fa, en, correct]) => (correct ? { fa, en, correct } : { fa, en })),
});
