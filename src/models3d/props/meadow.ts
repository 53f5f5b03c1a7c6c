import type { InstancePlace, Triple } from '../parts/part.ts';

/** A full turn, cut by the golden ratio: things that are this angle apart never line up. */
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

/** The meadow lies below the ground of what stands in its middle. */
export const MEADOW_HEIGHT = -0.14;

const TUFT_COLORS = ['#57b668', '#46a358', '#6cc47b'] as const;

/** Tufts fill the ring from `inner` almost to `radius` evenly, as seeds do a sunflower. */
export const tuftPlaces = (radius: number, inner: number, count: number): InstancePlace[] =>
  Array.from({ length: count }, (_, index) => {
    const distance = inner + (radius - inner - 2) * Math.sqrt((index + 0.5) / count);
    const angle = index * GOLDEN_ANGLE;
    return {
      at: [distance * Math.cos(angle), -0.02, distance * Math.sin(angle)],
      turn: [0, angle, 0],
      scale: 0.45 + 0.12 * (index % 5),
      color: TUFT_COLORS[index % 3]!,
    };
  });

interface TreePlace {
  readonly at: Triple;
  readonly scale: number;
  /** Which of the `TREES` it is. */
  readonly variant: number;
}

/** Trees stand on four rings, the first of them at `nearest`. */
export const treePlaces = (radius: number, nearest: number, count: number): TreePlace[] =>
  Array.from({ length: count }, (_, index) => {
    const distance = nearest + ((radius - nearest - 4.5) * (index % 4)) / 4;
    const angle = 1.7 * index * GOLDEN_ANGLE;
    return {
      at: [distance * Math.cos(angle), MEADOW_HEIGHT, distance * Math.sin(angle)],
      scale: 1.1 + 0.25 * (index % 3),
      variant: index % 3,
    };
  });
