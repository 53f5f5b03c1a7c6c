import { nextRandom } from '../next-random.ts';

/** One thing of the middle layer: a pine, a mountain, an island or a tower. */
export interface Tree {
  readonly x: number;
  readonly h: number;
  readonly w: number;
  /** Varies the look within its kind, 0 to 1. */
  readonly k: number;
}

interface Decor {
  /** Heights of the far layer, 0.35 to 0.85. */
  readonly hills: readonly number[];
  readonly trees: readonly Tree[];
}

/** What stands behind a level: the same at every run. */
export function makeDecor(chapter: number, index: number): Decor {
  let seed = chapter * 97 + index * 13;
  const draw = () => {
    seed = nextRandom(seed);
    return (seed % 10000) / 10000;
  };
  return {
    hills: Array.from({ length: 64 }, () => 0.35 + 0.5 * draw()),
    trees: Array.from({ length: 160 }, (_, place) => ({
      x: 140 * place + 90 * draw(),
      h: 120 + 160 * draw(),
      w: 50 + 60 * draw(),
      k: draw(),
    })),
  };
}
