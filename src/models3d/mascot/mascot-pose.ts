/** How the robot of the hub's island moves when the child gives it an order. */

/** What the child can ask of the robot. */
export type MascotCommand = 'forward' | 'jump' | 'spin';

export interface MascotSceneProps {
  /** A new id plays the motion once; id 0 is none. */
  readonly action: { readonly id: number; readonly type: MascotCommand };
  /** Redraw all the time; otherwise only when something changes. */
  readonly active: boolean;
  /** Motions end at once. */
  readonly reduced: boolean;
  /** The first picture is drawn. */
  readonly onReady: () => void;
  /** The motion of the last action has ended. */
  readonly onDone: () => void;
  /** The graphics card is lost. Where there has never been one, the scene throws instead. */
  readonly onFail: () => void;
}

interface MascotPose {
  readonly x: number;
  readonly y: number;
  /** Turns about the upright axis, and to the side. */
  readonly yaw: number;
  readonly roll: number;
}

/** How long each motion takes. */
export const ACTION_SECONDS = 1.1;

/** The height of the path, on which the robot stands. */
export const PATH_HEIGHT = 0.26;

const STEP = 0.65;
/** From here on a step leads back to the path's other end. */
const PATH_END = 1;

const JUMP_HEIGHT = 1.15;
const HOP_HEIGHT = 0.15;
const SWAY = 0.05;

export const nextStepX = (x: number): number => (x >= PATH_END ? -PATH_END : x + STEP);

/** The pose after a share of the motion, which starts at `from` and, for a step, ends at `to`. */
export function mascotPose(
  type: MascotCommand,
  share: number,
  from: number,
  to: number,
): MascotPose {
  const part = Math.min(1, Math.max(0, share));
  const eased = part ** 2 * (3 - 2 * part);
  const rest = { x: from, y: PATH_HEIGHT, yaw: 0, roll: 0 };
  if (type === 'forward') {
    if (part === 1) return { ...rest, x: to };
    return {
      x: from + (to - from) * eased,
      y: PATH_HEIGHT + HOP_HEIGHT * Math.abs(Math.sin(2 * Math.PI * part)),
      yaw: 0,
      roll: SWAY * Math.sin(4 * Math.PI * part),
    };
  }
  if (part === 1) return rest;
  return type === 'jump'
    ? { ...rest, y: PATH_HEIGHT + JUMP_HEIGHT * Math.sin(Math.PI * part) }
    : { ...rest, yaw: 2 * Math.PI * eased };
}
