import type { Part } from '../../../models3d/parts/part.ts';
import { ISLAND_BOULDERS } from '../layout.ts';

const { r, h } = ISLAND_BOULDERS[0]!;
const HEIGHT = 0.9 * h;
const NARROWER = 0.74;
/** How far the flat sides lean inwards. */
const LEAN = -Math.atan(((1 - NARROWER) * r) / HEIGHT);

/** A dark jagged line down one of the edges. */
const crack = (around: number, top: number, color: string): Part => ({
  parts: [0, 1, 2].map((piece) => {
    const y = top - 0.42 * piece;
    const out = r * (1 - (1 - NARROWER) * (y / HEIGHT));
    return {
      box: [0.1 - 0.015 * piece, 0.52, 0.1],
      at: [piece % 2 ? 0.07 : -0.07, y, out],
      turn: [LEAN, 0, piece % 2 ? -0.5 : 0.5],
    } as const;
  }),
  turn: [0, around, 0],
  color,
});

/** The angle from one of the seven edges to the next; the first faces the front. */
const EDGE = (2 * Math.PI) / 7;

const boulder = (color: string, cap: string, cracks: number): readonly Part[] => [
  {
    parts: [
      { tube: [NARROWER * r, r, HEIGHT], sides: 7, at: [0, HEIGHT / 2, 0], color },
      { stone: 0.98 * r, at: [0, HEIGHT - 0.08, 0], scale: [0.8, 0.42, 0.8], color: cap },
      { stone: 0.42 * r, at: [0.95 * r, 0.14, 0.5 * r], turn: [0.3, 0.5, 0], color: cap },
      ...[crack(0, 1.9, '#3b3540'), crack(EDGE, 1.5, '#3b3540')].slice(0, cracks),
    ],
    flat: true,
    grounded: true,
  },
];

/** The boulder by the number of arrows it still withstands. */
export const BOULDER_BY_HP: Readonly<Record<number, readonly Part[]>> = {
  3: boulder('#7c7f88', '#9a9da8', 0),
  2: boulder('#8b7f78', '#a89c94', 1),
  1: boulder('#9c7b6a', '#b99786', 2),
};
