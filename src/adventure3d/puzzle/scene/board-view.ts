import { Matrix4, Vector3 } from 'three';

/** What the camera looks at from the start, and what it turns about. */
export const BOARD_MIDDLE = new Vector3(0, 0.3, 0);
/** From there to the camera. */
export const TOWARDS_CAMERA = new Vector3(6, 6.5, 7.5).normalize();
export const FOV = 42;

const NEAREST = 8;
const FARTHEST = 28;
/** How far the board's frame goes beyond its cells. */
const FRAME = 0.4;
/** The height of a robot with something on its head. */
const TALLEST = 1.5;

interface ViewSize {
  readonly width: number;
  readonly height: number;
  /** What lies over the upper and the lower edge, in the same pixels. */
  readonly above: number;
  readonly below: number;
  /** What lies over either side where the board's corners are. */
  readonly beside?: number;
}

interface BoardView {
  /** From the camera to the board's middle. */
  readonly distance: number;
  /** How many pixels the picture moves to the right and down to show the board in the free part. */
  readonly shift: { readonly x: number; readonly y: number };
}

const spread = (values: readonly number[]) => {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return { size: most - least, middle: (least + most) / 2 };
};

const freeHeight = ({ height, above, below }: ViewSize): number => height - above - below;

/** How many pixels high something is whose height equals its distance. */
const pixelsOf = ({ height }: ViewSize): number => height / 2 / Math.tan((FOV * Math.PI) / 360);

/** How a picture is moved and made smaller (`usePictureShift`). */
interface PicturePlace {
  readonly x: number;
  readonly y: number;
  readonly share: number;
}

/** Brings a picture's middle into the middle of the free part. */
export const placeInView = (view: ViewSize, share = 1): PicturePlace => ({
  x: (view.width * (1 - share)) / 2,
  y: (view.height * (1 - share) + view.above - view.below) / 2,
  share,
});

/** How far the keys reach into the picture from its lower corners. */
export interface HandsSize {
  readonly width: number;
  readonly height: number;
}

/** The height of the keys' lower row, the only one that reaches farther in. */
const LOWER_ROW = 68;

/**
 * The same for a board that is seen straight from above. Without a tilt its corners would reach the
 * touch buttons, so it goes above or between them, wherever it can be larger.
 */
export function placeFromAbove(
  board: { width: number; height: number },
  view: ViewSize,
  distance: number,
  hands: HandsSize,
): PicturePlace {
  const cell = pixelsOf(view) / distance;
  const [across, along] = [board.width, board.height].map((side) => (side + 2 * FRAME) * cell);
  const placeOver = (below: number, width: number) => {
    const free = { ...view, below: Math.max(view.below, below) };
    return placeInView(free, Math.min(1, width / across!, freeHeight(free) / along!));
  };
  const over = placeOver(hands.height, view.width);
  const between = placeOver(LOWER_ROW, view.width - 2 * hands.width);
  return over.share > between.share ? over : between;
}

/**
 * The same for a board that the camera circles at this distance. It looks halfway to the robot, so
 * the opposite corner is 1.5 times as far out.
 */
export function placeAround(
  board: { width: number; height: number },
  view: ViewSize,
  distance: number,
): PicturePlace {
  const reach = 0.75 * Math.hypot(board.width, board.height);
  const across = (2 * reach * pixelsOf(view)) / distance;
  return placeInView(view, Math.min(1, view.width / across));
}

/** The nearest view in which the whole board fits into the free part of the picture. */
export function viewOfBoard(
  board: { width: number; height: number },
  view: ViewSize,
  towardsCamera = TOWARDS_CAMERA,
): BoardView {
  const turned = new Matrix4().lookAt(towardsCamera, new Vector3(), new Vector3(0, 1, 0));
  const right = new Vector3().setFromMatrixColumn(turned, 0);
  const up = new Vector3().setFromMatrixColumn(turned, 1);
  const corners = [-1, 1].flatMap((x) =>
    [-1, 1].flatMap((z) =>
      [0, TALLEST].map((y) => {
        const edge = y === 0 ? FRAME : -0.5;
        const corner = new Vector3(x * (board.width / 2 + edge), y, z * (board.height / 2 + edge));
        return corner.sub(BOARD_MIDDLE);
      }),
    ),
  );
  const free = freeHeight(view);
  const freeWidth = view.width - 2 * (view.beside ?? 0);
  const scale = pixelsOf(view);
  const seenFrom = (distance: number) => {
    const pixels = (side: Vector3) =>
      spread(
        corners.map(
          (corner) => (scale * corner.dot(side)) / (distance - corner.dot(towardsCamera)),
        ),
      );
    return { across: pixels(right), up: pixels(up) };
  };
  let distance = NEAREST;
  let seen = seenFrom(distance);
  while (distance < FARTHEST && (seen.across.size > freeWidth || seen.up.size > free)) {
    distance += 0.1;
    seen = seenFrom(distance);
  }
  // Spare room goes below, where the touch buttons reach higher than `below` says.
  const lift = Math.max(0, free - seen.up.size) / 4;
  const shift = {
    x: -seen.across.middle,
    y: seen.up.middle + (view.above - view.below) / 2 - lift,
  };
  return { distance, shift };
}
