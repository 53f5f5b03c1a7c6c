import { VIEW_HEIGHT } from './landscapes/landscape.ts';

/** What the canvas shows of the level. */
export interface View {
  /** The world point in its upper left corner. */
  x: number;
  y: number;
  /** In world pixels; the height never changes. */
  w: number;
  readonly h: number;
  /** Device pixels to a world pixel. */
  scale: number;
}

export const newView = (): View => ({ x: 0, y: 0, w: 960, h: VIEW_HEIGHT, scale: 1 });

/** Whether something at this place is so near that some of it may show. */
export const isInView = (view: View, x: number, margin: number): boolean =>
  x > view.x - margin && x < view.x + view.w + margin;
