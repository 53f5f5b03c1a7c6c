import { type BilingualText, makeText } from '../../kit/text.ts';

const QUIZ_WORDS = [
  makeText('سلام', 'hi'),
  makeText('بکسی', 'Bexi'),
  makeText('جنگل', 'forest'),
  makeText('کد', 'code'),
  makeText('ستاره', 'star'),
] as const;

export const quizWord = (seed: number): BilingualText =>
  QUIZ_WORDS[seed % QUIZ_WORDS.length] as BilingualText;

export const QUIZ_FRUITS = ['🍎', '🍌', '🍇', '🍓', '🍊'] as const;
