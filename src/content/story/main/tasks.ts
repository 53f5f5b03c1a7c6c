import { drawnMap } from '../../../engine/drawn-map.ts';
import type { PaintColorId } from '../../../engine/paint-colors.ts';
import type { WorldConfig } from '../../../engine/world-config.ts';
import { sampleSolution } from '../../lessons/sample-solution.ts';
import type { StoryChallenge } from '../story.ts';

type MapNotes = NonNullable<Parameters<typeof drawnMap>[1]>;

/** What the letters of these drawings stand for, besides the signs of all drawn maps. */
const SIGNS: MapNotes['signs'] = {
  a: 'apple',
  o: 'acorn',
  f: 'flower',
  n: 'coin',
  w: 'wateringCan',
  i: 'milk',
  d: 'ball',
  k: 'bone',
  h: 'fish',
  M: 'moon',
  S: 'snow',
  R: 'red',
  Y: 'yellow',
  // The robot, on a tile that is to be painted.
  '@': 'east',
};

/** A world of the main story. Free floor follows on what is drawn, to the east and to the south. */
export function mainWorld(drawing: string, { signs, ...notes }: MapNotes = {}): WorldConfig {
  const world = drawnMap(drawing, { ...notes, signs: { ...SIGNS, ...signs } });
  return { ...world, width: world.width + 4, height: world.height + 2 };
}

/** The tiles that a drawing marks with `p` or `@`. */
const markedTiles = (drawing: string) =>
  drawnMap(drawing, { signs: { p: 'target', '@': 'target', '*': [] } }).targets ?? [];

/** To paint the marked tiles. */
export const paintTask = (color: PaintColorId, drawing: string) =>
  ({
    world: mainWorld(drawing),
    goal: { kind: 'paintTilesAt', positions: markedTiles(drawing), color },
  }) satisfies StoryChallenge;

/** To paint the marked tiles on the way to where something is awaited. */
export const deliveryTask = (paintColor: PaintColorId, drawing: string, notes: MapNotes) =>
  ({
    world: mainWorld(drawing, notes),
    goal: { kind: 'deliverAndPaint', paintPositions: markedTiles(drawing), paintColor },
  }) satisfies StoryChallenge;

/** To print words. They are Persian for every child, and so is the program that prints them. */
export const wordTask = (starterCode: string, expectedOutput: readonly string[]) =>
  ({ starterCode, expectedOutput }) satisfies StoryChallenge;

/** The names of numbers, in both languages. */
const NAMES = { n: 'n', a: 'a', b: 'b' };

/** To mend a program until it prints the numbers that are wanted, each on a line of its own. */
export const numberTask = (starter: string, wanted: string, solution: string) =>
  ({
    starterCode: sampleSolution(starter, NAMES).fa,
    expectedOutput: wanted.split(' '),
    solution: sampleSolution(solution, NAMES),
  }) satisfies StoryChallenge;
