/*
 * Groups the question cells by chapter and draws one finished question from them. Chapter and slot
 * lead to a cell, the league to that cell's three generators, and the seed to one of the three. No
 * state changes between calls.
 */
import type { LeagueId } from '../../content/leagues/league-id.ts';
import { adding } from './city/adding.ts';
import { ends } from './city/ends.ts';
import { indexes } from './city/indexes.ts';
import { items } from './city/items.ts';
import { lengths } from './city/lengths.ts';
import { loopsOverLists } from './city/loops-over-lists.ts';
import { bugs } from './forest/bugs.ts';
import { conditions } from './forest/conditions.ts';
import { following } from './forest/following.ts';
import { order } from './forest/order.ts';
import { printing } from './forest/printing.ts';
import { shortening } from './forest/shortening.ts';
import { branches } from './mountains/branches.ts';
import { comparisons } from './mountains/comparisons.ts';
import { elif } from './mountains/elif.ts';
import { logic } from './mountains/logic.ts';
import { review } from './mountains/review.ts';
import { wording } from './mountains/wording.ts';
import {
  type ForestQuestion,
  makeQuestion,
  type QuestionCell,
  type QuestionGenerator,
} from './question.ts';
import { loopsWithIf } from './sea/loops-with-if.ts';
import { outputs } from './sea/outputs.ts';
import { repeats } from './sea/repeats.ts';
import { rounds } from './sea/rounds.ts';
import { totals } from './sea/totals.ts';
import { whileLoops } from './sea/while.ts';

/**
 * A cell's position is its slot number, so moving an entry changes the topic that a slot asks
 * about.
 */
export const FOREST_QUESTIONS_CH1 = [order, following, shortening, bugs, printing, conditions];
export const FOREST_QUESTIONS_CH2 = [branches, comparisons, elif, logic, review, wording];
export const FOREST_QUESTIONS_CH3 = [repeats, whileLoops, outputs, rounds, totals, loopsWithIf];

/** By chapter, then by the slot that a gate or a boss names. */
export const FOREST_QUESTIONS: Readonly<Record<number, readonly QuestionCell[]>> = {
  1: FOREST_QUESTIONS_CH1,
  2: FOREST_QUESTIONS_CH2,
  3: FOREST_QUESTIONS_CH3,
  4: [indexes, lengths, adding, items, ends, loopsOverLists],
};

/** The same four inputs always give the same question, its options in the same order. */
export function pickQuestion(
  chapter: number,
  slot: number,
  league: LeagueId,
  seed: number,
): ForestQuestion {
  // Only chapters 1 to 4 have an entry. For another number the cast hides undefined, and the next
  // line throws.
  const cells = FOREST_QUESTIONS[chapter] as readonly QuestionCell[];
  // Slots wrap round: with six cells, slot 7 gives cell 1.
  const generators = (cells[slot % cells.length] as QuestionCell)[league];
  // The seed chooses the generator, fills in its numbers and goes on to makeQuestion. Seed 7 takes
  // the second generator. It must be a whole number from 0 up, since -1 % 3 is -1 and finds no
  // generator.
  return makeQuestion((generators[seed % 3] as QuestionGenerator)(seed), seed);
}
