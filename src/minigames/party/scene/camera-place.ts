import { PerspectiveCamera, Vector3 } from 'three';
import type { PartyView } from '../board-view.ts';
import { STAND_HEIGHT } from './board-parts.ts';

export const FIELD_OF_VIEW = 42;

interface Angle {
  /** Between straight down and the way the camera looks, in radians. */
  readonly fromAbove: number;
  readonly fromSide: number;
}

export const ANGLES: Readonly<Record<PartyView, Angle>> = {
  over: { fromAbove: 0.08, fromSide: 0 },
  tilt: { fromAbove: 0.85, fromSide: 0.6 },
  chase: { fromAbove: 1.05, fromSide: 0.6 },
};

export interface Fit {
  /** How far the camera is from what it looks at. */
  readonly away: number;
  /** By how many pixels the picture moves to the right and down. */
  readonly shift: readonly [x: number, y: number];
  /** How large robots are drawn. */
  readonly scale: number;
}

/** Close by, a robot is as wide as its cell; on the whole board it looks over the walls. */
const SMALLEST_SCALE = { over: 1.3, tilt: 1.3, chase: 0.85 } as const;
/** Where cells are tiny, robots grow until they are this wide, but not beyond `LARGEST_SCALE`. */
const SMALLEST_ROBOT_PX = 34;
const LARGEST_SCALE = 2.5;
const ROBOT_HEIGHT = 1.9;
/** In lengths of the board's side. */
const CHASE_AWAY = 0.4025;
/** As a share of the free part of the picture. */
const MARGIN = 0.012;

/** Where the camera stands so that the board fills the picture, whatever its shape. */
export function fitBoard(view: PartyView, size: number, width: number, height: number): Fit {
  const scaleFrom = (away: number) => {
    const pixelsPerCell = height / (2 * Math.tan((FIELD_OF_VIEW * Math.PI) / 360) * away);
    const needed = SMALLEST_ROBOT_PX / pixelsPerCell;
    return Math.min(LARGEST_SCALE, Math.max(SMALLEST_SCALE[view], needed));
  };
  if (view === 'chase') {
    const away = CHASE_AWAY * size;
    return { away, shift: [0, 0], scale: scaleFrom(away) };
  }
  const covered = coveredByBar(view, width, height);
  const frame = (scale: number) =>
    frameBoard(size, STAND_HEIGHT + ROBOT_HEIGHT * scale, ANGLES[view], width, height, covered);
  // Larger robots need a little more room above the board.
  const scale = scaleFrom(frame(SMALLEST_SCALE[view]).away);
  return { ...frame(scale), scale };
}

interface Covered {
  readonly left: number;
  readonly bottom: number;
}

/** The height of the camera bar, and its width where its buttons are in columns; see `play.css`. */
const BAR_HEIGHT_PX = 60;
const COLUMNS_WIDTH_PX = 108;

/** Low, wide pictures have the bar in columns; others have it beside the board, if it fits. */
function coveredByBar(view: PartyView, width: number, height: number): Covered {
  if (height <= 336 && width >= 1.5 * height) return { left: COLUMNS_WIDTH_PX, bottom: 0 };
  // A tilted board leaves the lower corners free.
  const isBeside = view === 'tilt' && width > 640;
  return { left: 0, bottom: isBeside ? 0 : BAR_HEIGHT_PX };
}

/** The board's corners at its foot and at its rim, and the heads of robots that stand there. */
const outline = (size: number, head: number): Vector3[] =>
  [-1, 1].flatMap((x) =>
    [-1, 1].flatMap((z) => [
      new Vector3(x * (size / 2 + 0.5), -0.7, z * (size / 2 + 0.5)),
      new Vector3((x * size) / 2, 1.1, (z * size) / 2),
      new Vector3(x * (size / 2 - 1), head, z * (size / 2 - 1)),
    ]),
  );

/** As near as possible with the whole board inside the free part of the picture. */
function frameBoard(
  size: number,
  head: number,
  { fromAbove, fromSide }: Angle,
  width: number,
  height: number,
  { left, bottom }: Covered,
): Pick<Fit, 'away' | 'shift'> {
  const camera = new PerspectiveCamera(FIELD_OF_VIEW, width / height, 0.1, 1000);
  const corners = outline(size, head);
  const free = { width: width - left, height: height - bottom };
  const boxFrom = (away: number) => {
    camera.position.setFromSphericalCoords(away, fromAbove, fromSide);
    camera.lookAt(0, 0, 0);
    camera.updateMatrixWorld();
    const seen = corners.map((corner) => corner.clone().project(camera));
    const xs = seen.map(({ x }) => ((x + 1) / 2) * width);
    const ys = seen.map(({ y }) => ((1 - y) / 2) * height);
    return [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)] as const;
  };
  const share = 1 - 2 * MARGIN;
  let [near, far] = [0.9 * size, 9 * size];
  for (let step = 0; step < 20; step++) {
    const away = (near + far) / 2;
    const [x1, x2, y1, y2] = boxFrom(away);
    if (x2 - x1 < share * free.width && y2 - y1 < share * free.height) far = away;
    else near = away;
  }
  const [x1, x2, y1, y2] = boxFrom(far);
  return { away: far, shift: [left + (free.width - x1 - x2) / 2, (free.height - y1 - y2) / 2] };
}
