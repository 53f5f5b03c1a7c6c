import { expect, test } from 'vitest';
import { makeQuizQuestion } from './quiz.ts';

test('only right answers are marked', () => {
  const { options } = makeQuizQuestion('؟', '?', [
    ['بله', 'yes', true],
    ['نه', 'no', false],
    ['شاید', 'maybe'],
  ]);
  expect(options).toStrictEqual([
    { fa: 'بله', en: 'yes', correct: true },
    { fa: 'نه', en: 'no' },
    { fa: 'شاید', en: 'maybe' },
  ]);
});
