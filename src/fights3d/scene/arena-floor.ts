import type { InstancePlace, Part } from '../../models3d/parts/part.ts';

/** The floor that arenas and duels are fought on. Its top is the ground of their rules. */

export interface FloorColors {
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

/** Round hills behind the boss, half lost in the haze, so that its outline stays clear. */
export const MOUND: readonly Part[] = [{ dome: 1, open: true, color: '#ffffff', airy: true }];

/** How far from a floor's middle the scenery reaches, which no hill may bury. */
const SCENERY = 14.5;

/** The hills, none nearer to the middle of the place than `nearest`. */
export const moundsOf = (color: string, nearest = 15): InstancePlace[] =>
  Array.from({ length: 15 }, (_, index) => {
    const angle = Math.PI * (0.06 + (0.88 * index) / 14);
    const size = 2.4 + 0.9 * ((index * 5) % 4);
    const away = Math.max(nearest + 3.5 * ((index * 7) % 3), SCENERY + size);
    return {
      at: [-Math.cos(angle) * away, -0.3, -Math.sin(angle) * away],
      scale: [size, 0.55 * size, size],
      color,
    };
  });
