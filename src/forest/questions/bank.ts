import type { LeagueId } from '../../content/leagues/league-id.ts';
import { makeText } from '../../kit/text.ts';
import {
  type ForestQuestion,
  makeQuestion,
  type QuestionCell,
  type QuestionGenerator,
} from './question.ts';

const first: QuestionGenerator = () => ({
  q: makeText(
    'بکسی ۵ قدم می‌ره جلو، بعد ۲ قدم عقب. حالا چند قدم از جای اولش دوره؟',
    'Bexi goes 5 steps forward, then 2 back. How far is she from the start?',
  ),
  ok: makeText('۳', '3'),
  wrong: [makeText('۷', '7'), makeText('۵', '5'), makeText('۲', '2')],
  hint: makeText('هر قدم عقب، یه قدم جلو رو پاک می‌کنه.', 'Each step back undoes one step forward.'),
});
const cell: QuestionCell = {
  league1: [first, first, first],
  league2: [first, first, first],
  league3: [first, first, first],
  league4: [first, first, first],
};
const chapter = [cell, cell, cell, cell, cell, cell];

/** By chapter, then by the slot that a gate or a boss names. */
export const FOREST_QUESTIONS: Readonly<Record<number, readonly QuestionCell[]>> = {
  1: chapter,
  2: chapter,
  3: chapter,
  4: chapter,
};

/** The same four inputs always give the same question, its options in the same order. */
export function pickQuestion(
  chapter: number,
  slot: number,
  league: LeagueId,
  seed: number,
): ForestQuestion {
  const cells = FOREST_QUESTIONS[chapter] as readonly QuestionCell[];
  const generators = (cells[slot % cells.length] as QuestionCell)[league];
  return makeQuestion((generators[seed % 3] as QuestionGenerator)(seed), seed);
}
