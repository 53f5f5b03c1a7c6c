import { drawnMap } from '../../../engine/drawn-map.ts';
import type { PaintColorId } from '../../../engine/paint-colors.ts';
import type { BilingualText } from '../../../kit/text.ts';
import { type OwnWords, sampleSolution } from '../../lessons/sample-solution.ts';
import type { StoryChallenge } from '../story.ts';
import { type MapNotes, mainWorld } from './world.ts';

/** The tiles that a drawing marks with `p` or `@`. */
const markedTiles = (drawing: string) =>
  drawnMap(drawing, { signs: { p: 'target', '@': 'target', '*': [] } }).targets ?? [];

/** A task to paint the marked tiles. */
export const paintTask = (color: PaintColorId, drawing: string) =>
  ({
    world: mainWorld(drawing),
    goal: { kind: 'paintTilesAt', positions: markedTiles(drawing), color },
  }) satisfies StoryChallenge;

/** A task to paint the marked tiles while bringing something to its place. */
export const deliveryTask = (paintColor: PaintColorId, drawing: string, notes: MapNotes) =>
  ({
    world: mainWorld(drawing, notes),
    goal: { kind: 'deliverAndPaint', paintPositions: markedTiles(drawing), paintColor },
  }) satisfies StoryChallenge;

/** What the editor holds at first, written as `sampleSolution` takes it. */
export function beginWith(program: string, own?: OwnWords) {
  const { fa, en } = sampleSolution(program, own);
  return { starterCode: fa, inEnglish: { starterCode: en } } satisfies StoryChallenge;
}

/** A task to print words, one a line. The program that the child gets does it already. */
export function wordTask(program: string, lines: readonly BilingualText[]) {
  const words = Object.fromEntries(lines.map(({ fa, en }) => [en, fa]));
  const { starterCode, inEnglish } = beginWith(program, words);
  return {
    starterCode,
    expectedOutput: lines.map(({ fa }) => fa),
    inEnglish: { ...inEnglish, expectedOutput: lines.map(({ en }) => en) },
  } satisfies StoryChallenge;
}

/** The names of numbers, in both languages. */
const NAMES = { n: 'n', a: 'a', b: 'b' };

/** A task to mend a program until it prints the wanted numbers, one a line. */
export const numberTask = (starter: string, wanted: string, solution: string) =>
  ({
    ...beginWith(starter, NAMES),
    expectedOutput: wanted.split(' '),
    solution: sampleSolution(solution, NAMES),
  }) satisfies StoryChallenge;
