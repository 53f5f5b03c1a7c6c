import { clampValue } from '../../kit/clamp-number.ts';
import { FOREST_ROWS, TILE } from '../levels/level.ts';

/** How high the view is, in world pixels; its width follows the screen. */
export const VIEW_HEIGHT = 576;

/** How much the view shows above the level's top row and below its lowest one. */
export const OVER = 96;
export const UNDER = 72;

/** What the canvas shows of the level. */
export interface View {
  /** The world point in its upper left corner. */
  x: number;
  y: number;
  /** The height in the world that it keeps in sight: where the player last stood. */
  footing: number;
  /** In world pixels. */
  w: number;
  h: number;
  /** Device pixels to a world pixel. */
  scale: number;
  /** Device pixels to a pixel of the page. */
  ratio: number;
}

/** Wide enough to see a pit's far side before the leap; upright phones show more sky instead. */
const LEAST_WIDTH = 9 * TILE;

/** Fits the view to the canvas size in device pixels, `ratio` of them to a page pixel. */
export function fitView(view: View, across: number, down: number, ratio: number): void {
  const whole = OVER + FOREST_ROWS * TILE + UNDER;
  view.h = Math.min(whole, Math.max(VIEW_HEIGHT, (LEAST_WIDTH * down) / across));
  view.scale = down / view.h;
  view.w = across / view.scale;
  view.ratio = ratio;
}

/** The view of the backdrop, which always fills the picture from top to bottom. */
export function backdropView(view: View): View {
  const closer = view.h / VIEW_HEIGHT;
  return { ...view, w: view.w / closer, h: VIEW_HEIGHT, scale: view.scale * closer };
}

export const newView = (): View => ({
  ...{ x: 0, y: 0, footing: 0 },
  ...{ w: 960, h: VIEW_HEIGHT, scale: 1, ratio: 1 },
});

/** How much larger than the world a text of this size has to be drawn, to be read on a phone. */
export const readableSize = ({ scale, ratio }: View, size: number): number =>
  clampValue((12 * ratio) / (size * scale), 1, 1.5);

/** Whether something at this place is so near that some of it may show. */
export const isInView = (view: View, x: number, margin: number): boolean =>
  x > view.x - margin && x < view.x + view.w + margin;
