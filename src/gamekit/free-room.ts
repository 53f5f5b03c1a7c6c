import { clampValue } from '../kit/clamp-number.ts';

/** A part of the window, in pixels from its upper left corner. */
export interface Box {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

/** The part of a scene's picture that has to be seen. */
export interface PictureCore {
  /** Where it begins and ends, as shares of the picture's height; above and below may be covered. */
  readonly from: number;
  readonly to: number;
  /** The greatest height for a width of 1: in a slimmer picture the sides would be lost. */
  readonly slim: number;
}

/** Where a picture as large as the window goes, and at which share of its size it is drawn. */
export interface PicturePlace {
  readonly x: number;
  readonly y: number;
  readonly scale: number;
}

/** Nobody could make anything out in a smaller picture. */
const SMALLEST_SCALE = 0.2;

/** Every rectangle between the edges of window and panels that no panel reaches into. */
function* freeBoxes(width: number, height: number, panels: readonly Box[]): Generator<Box> {
  for (const top of [0, ...panels.map((panel) => panel.bottom)])
    for (const bottom of [height, ...panels.map((panel) => panel.top)]) {
      if (bottom <= top) continue;
      const reaching = panels.filter((panel) => panel.top < bottom && panel.bottom > top);
      for (const left of [0, ...reaching.map((panel) => panel.right)])
        for (const right of [width, ...reaching.map((panel) => panel.left)]) {
          if (right <= left) continue;
          if (reaching.every((panel) => panel.right <= left || panel.left >= right))
            yield { left, top, right, bottom };
        }
    }
}

/**
 * Puts a picture where the panels leave it the most room, and no farther from its own place than
 * necessary. Undefined if there is too little room.
 */
export function placePicture(
  width: number,
  height: number,
  panels: readonly Box[],
  { from, to, slim }: PictureCore,
): PicturePlace | undefined {
  let best: PicturePlace | undefined;
  let most = 0;
  for (const { left, top, right, bottom } of freeBoxes(width, height, panels)) {
    const tallest = Math.min((bottom - top) / (to - from), slim * (right - left));
    const scale = Math.min(1, tallest / height);
    if (scale < SMALLEST_SCALE) continue;
    const high = scale * height;
    const side = high / slim / 2;
    const middle = clampValue(width / 2, left + side, right - side);
    const [highest, lowest] = [top - from * high, bottom - to * high];
    // A slightly larger picture isn't worth moving to the window's side.
    const worth = scale * (1 - Math.abs(middle - width / 2) / width);
    if (worth <= most) continue;
    most = worth;
    best = {
      x: middle - (scale * width) / 2,
      y: scale < 1 ? (highest + lowest) / 2 : clampValue(0, highest, lowest),
      scale,
    };
  }
  return best;
}
