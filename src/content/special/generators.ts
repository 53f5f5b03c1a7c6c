/**
 * Makers of special levels: each turns a size, and for painting levels a colour, into a world with
 * its goal, its task and the program that solves it.
 */

import { drawnMap } from '../../engine/drawn-map.ts';
import { PAINT_COLORS, type PaintColorId } from '../../engine/paint-colors.ts';
import type { GridPos } from '../../engine/world-config.ts';
import type { BilingualText } from '../../kit/text.ts';
import type { Lesson } from '../lesson.ts';
import { sampleSolution } from '../lessons/sample-solution.ts';
import { columnCells, diagonalCells, makeCell, rowCells } from '../lessons/shapes.ts';

/** What all special levels have in common. */
export const SPECIAL_LEVEL_BASE = {
  mode: 'primary',
  chapter: 1,
} as const satisfies Partial<Lesson>;

const persianName = (color: PaintColorId): string =>
  PAINT_COLORS.find(({ id }) => id === color)!.fa;

/** As a program writes it. */
const forward = (steps: number): string => (steps === 1 ? 'forward()' : `forward(${steps})`);

const gemsAt = (cells: readonly GridPos[]) =>
  cells.map((position) => ({ position, item: { type: 'gem' } }));

/** The outermost cells of a square field. */
export const fieldEdge = (size: number): GridPos[] => [
  ...rowCells(0, 0, size - 1),
  ...rowCells(size - 1, 0, size - 1),
  ...columnCells(0, 1, size - 2),
  ...columnCells(size - 1, 1, size - 2),
];

/** Gems in the three other corners of an n by n field. */
export const makeThreeCornersLevel = (
  id: string,
  order: number,
  n: number,
  title: BilingualText,
): Lesson => ({
  ...SPECIAL_LEVEL_BASE,
  id,
  order,
  title,
  description: {
    fa: `سه جواهر در گوشه‌های میدان ${n}×${n}. با تکرار جمعشون کن!`,
    en: `Three gems in the corners of a ${n}×${n} field. Use a repeat!`,
  },
  hint: sampleSolution(`
    repeat 3:
      ${forward(n - 1)}; pick_up(); right()
  `),
  world: {
    width: n,
    height: n,
    robot: { position: makeCell(0, 0), direction: 'east' },
    walls: diagonalCells(1, 1, Math.floor((n - 1) / 2), 2, 2),
    items: gemsAt([makeCell(n - 1, 0), makeCell(n - 1, n - 1), makeCell(0, n - 1)]),
  },
  goal: { kind: 'collectAllItems' },
});

/** The edge of an n by n field to paint. */
export const makeEdgePaintLevel = (
  id: string,
  order: number,
  n: number,
  color: PaintColorId,
  title: BilingualText,
): Lesson => ({
  ...SPECIAL_LEVEL_BASE,
  id,
  order,
  title,
  description: {
    fa: `دور تا دور میدان ${n}×${n} رو ${persianName(color)} کن.`,
    en: `Paint the whole edge of the ${n}×${n} field ${color}.`,
  },
  hint: sampleSolution(`
    repeat 4:
      repeat ${n - 1}:
        paint("${color}"); forward()
      right()
  `),
  world: {
    width: n,
    height: n,
    robot: { position: makeCell(0, 0), direction: 'east' },
    walls: [makeCell(Math.floor(n / 2), Math.floor(n / 2))],
  },
  goal: { kind: 'paintTilesAt', color, positions: fieldEdge(n) },
});

/** A gem n cells away in each direction from the middle. */
export const makeFourGemsLevel = (
  id: string,
  order: number,
  n: number,
  title: BilingualText,
): Lesson => ({
  ...SPECIAL_LEVEL_BASE,
  id,
  order,
  title,
  description: {
    fa: `چهار جواهر در چهار جهت، هر کدام ${n} خانه دورتر.`,
    en: `Four gems in four directions, each ${n} tiles away.`,
  },
  hint: sampleSolution(`
    repeat 4:
      ${forward(n)}; pick_up(); right(); right(); ${forward(n)}; right()
  `),
  world: {
    width: 2 * n + 1,
    height: 2 * n + 1,
    robot: { position: makeCell(n, n), direction: 'north' },
    walls: [
      makeCell(n - 1, n - 1),
      makeCell(n + 1, n + 1),
      makeCell(n - 1, n + 1),
      makeCell(n + 1, n - 1),
    ],
    items: gemsAt([makeCell(n, 0), makeCell(0, n), makeCell(n, 2 * n), makeCell(2 * n, n)]),
  },
  goal: { kind: 'collectAllItems' },
});

/** The diagonal of an n by n field to paint. */
export const makeDiagonalLevel = (
  id: string,
  order: number,
  n: number,
  color: PaintColorId,
  title: BilingualText,
): Lesson => ({
  ...SPECIAL_LEVEL_BASE,
  id,
  order,
  title,
  description: {
    fa: `قطر میدان رو ${persianName(color)} کن — مثل پلکان.`,
    en: `Paint the diagonal ${color} — like stairs.`,
  },
  hint: sampleSolution(`
    repeat ${n - 1}:
      paint("${color}"); forward(); right(); forward(); left()
    paint("${color}")
  `),
  world: {
    width: n,
    height: n,
    robot: { position: makeCell(0, 0), direction: 'east' },
    walls: [makeCell(0, n - 1), makeCell(n - 1, 0)],
  },
  goal: { kind: 'paintTilesAt', color, positions: diagonalCells(0, 0, n) },
});

/** One way that runs up, down and up again through a field of n rows. */
export const makeSnakeMazeLevel = (
  id: string,
  order: number,
  n: number,
  title: BilingualText,
): Lesson => ({
  ...SPECIAL_LEVEL_BASE,
  id,
  order,
  title,
  description: { fa: 'ماز مارپیچ — بالا، پایین، بالا!', en: 'Snake maze — up, down, up!' },
  hint: sampleSolution(`
    ${forward(n - 1)}; right(); forward(2); right()
    ${forward(n - 1)}; left(); forward(2); left()
    ${forward(n - 1)}; right(); forward()
  `),
  world: {
    width: 6,
    height: n,
    robot: { position: makeCell(0, n - 1), direction: 'north' },
    walls: [...columnCells(1, 1, n - 1), ...columnCells(3, 0, n - 2), ...columnCells(5, 1, n - 1)],
    targets: [makeCell(5, 0)],
  },
  goal: { kind: 'reachTarget' },
});

/** Two rows of n cells to paint, with a wall between them that is open at its end. */
export const makeTwoRowsLevel = (
  id: string,
  order: number,
  n: number,
  color: PaintColorId,
  title: BilingualText,
): Lesson => ({
  ...SPECIAL_LEVEL_BASE,
  id,
  order,
  title,
  description: {
    fa: `دو ردیف بالا و پایین رو ${persianName(color)} کن؛ از کنار دیوار دور بزن.`,
    en: `Paint the top and bottom rows ${color}; go around the wall.`,
  },
  hint: sampleSolution(`
    repeat ${n - 1}:
      paint("${color}"); forward()
    paint("${color}")
    right(); forward(2); right()
    repeat ${n - 1}:
      paint("${color}"); forward()
    paint("${color}")
  `),
  world: {
    width: n,
    height: 3,
    robot: { position: makeCell(0, 0), direction: 'east' },
    walls: rowCells(1, 0, n - 2),
  },
  goal: {
    kind: 'paintTilesAt',
    color,
    positions: [...rowCells(0, 0, n - 1), ...rowCells(2, 0, n - 1)],
  },
});

/** The way into the middle of a spiral of 7 by 7 cells. */
export const makeSpiralLevel = (id: string, order: number, title: BilingualText): Lesson => ({
  ...SPECIAL_LEVEL_BASE,
  id,
  order,
  title,
  description: { fa: 'حلزون بزرگ! تا وسط بپیچ.', en: 'A big spiral! Wind into the middle.' },
  hint: sampleSolution(`
    forward(6); right(); forward(6); right(); forward(6); right()
    forward(4); right(); forward(4); right()
    forward(2); right(); forward(2)
  `),
  world: drawnMap(`
    >......
    ######.
    .....#.
    .###.#.
    .#*..#.
    .#####.
    .......
  `),
  goal: { kind: 'reachTarget' },
});

/** A gem on every second cell of a road of n steps, with the target at its end. */
export function makeGemLineLevel(
  id: string,
  order: number,
  n: number,
  title: BilingualText,
): Lesson {
  const gems = Math.floor(n / 2);
  return {
    ...SPECIAL_LEVEL_BASE,
    id,
    order,
    title,
    description: {
      fa: 'هر دو خانه یک جواهر! همه رو بردار و به هدف برس.',
      en: 'A gem every two tiles! Grab them all and reach the target.',
    },
    hint: sampleSolution(`
      repeat ${gems}:
        forward(2); pick_up()
      ${n % 2 ? 'forward()' : ''}
    `),
    world: {
      width: n + 1,
      height: 1,
      robot: { position: makeCell(0, 0), direction: 'east' },
      items: gemsAt(diagonalCells(2, 0, gems, 2, 0)),
      targets: [makeCell(n, 0)],
    },
    goal: { kind: 'reachTargetAndCollect' },
  };
}
