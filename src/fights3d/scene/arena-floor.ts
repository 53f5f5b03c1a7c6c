import type { Part } from '../../models3d/parts/part.ts';

/** The floor that arenas and duels are fought on. Its top is the ground of their rules. */

interface FloorColors {
  readonly frame: string;
  readonly floor: string;
  readonly tiles: string;
}

const ROWS = [-2.5, -0.5, 1.5, 3.5];

const chequer = (color: string): Part[] =>
  ROWS.flatMap((z, row) =>
    [-3, -1, 1, 3].map(
      (x): Part => ({
        box: [1, 0.02, 1],
        at: [x + (row % 2), 0.12, z],
        color,
        rough: 0.85,
      }),
    ),
  );

/** The seams between the planks of a deck. */
const seams = (color: string): Part[] =>
  [-3.6, -2.4, -1.2, 0, 1.2, 2.4, 3.6].map((z) => ({
    box: [10.4, 0.02, 0.08],
    at: [0, 0.12, z],
    color,
    rough: 0.85,
  }));

const floorOf = ({ frame, floor, tiles }: FloorColors, isDeck: boolean): readonly Part[] => [
  { box: [11.2, 0.22, 9], at: [0, -0.06, 0], color: frame, rough: 0.9 },
  { box: [10.6, 0.12, 8.4], at: [0, 0.06, 0], color: floor, rough: 0.85 },
  ...(isDeck ? seams(tiles) : chequer(tiles)),
];

const floors = new Map<FloorColors, readonly Part[]>();
const decks = new Map<FloorColors, readonly Part[]>();

/** The parts of a floor, made once for each set of colours. */
export function arenaFloor(colors: FloorColors, isDeck = false): readonly Part[] {
  const made = isDeck ? decks : floors;
  const floor = made.get(colors) ?? floorOf(colors, isDeck);
  made.set(colors, floor);
  return floor;
}
