import type { ForestChapterTheme } from '../../chapters.ts';
import type { Brush } from '../brush.ts';
import type { Tree } from '../decor.ts';

/** Mounds of the near layer are half discs. */
interface Mound {
  readonly r: number;
  /** Its number, for whatever differs between them. */
  readonly n: number;
}

/**
 * What lies behind a chapter's levels. Everything is drawn once, so it may be as rich as it likes.
 * Things stand with the middle of their foot at the origin.
 */
export interface Landscape {
  /** One in `every` trees of the decor is drawn, and none closer than `apart` to another. */
  readonly every: number;
  readonly apart: number;
  /** How much of the horizon's colour lies over the feet of the far and of the middle layer. */
  readonly haze: readonly [far: number, mid: number];
  readonly cloud?: string;
  /** What the sky has besides sun and clouds. */
  sky?(c: Brush, theme: ForestChapterTheme, width: number): void;
  /** Draws the far layer from the left edge to `width`, with `step` from one hill to the next. */
  far(
    c: Brush,
    theme: ForestChapterTheme,
    hills: readonly number[],
    step: number,
    width: number,
  ): void;
  mid(c: Brush, theme: ForestChapterTheme, tree: Tree): void;
  near(c: Brush, theme: ForestChapterTheme, mound: Mound): void;
  /** The small surprise among the trees. */
  landmark(c: Brush, theme: ForestChapterTheme): void;
}
