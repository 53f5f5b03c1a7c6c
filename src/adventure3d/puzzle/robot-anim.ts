import type { GridWorld } from '../../engine/world.ts';
import type { Direction, GridPos } from '../../engine/world-config.ts';
import type { WorldRenderer } from '../../engine/world-renderer.ts';

/** How long the robot takes for a step of a program: at the usual speed, and at the least. */
export const STEP_MS = 420;
export const SHORTEST_STEP_MS = 15;
/** The same by hand, and when Bexi shows the way. */
export const DIRECT_STEP_MS = 340;
export const DEMO_STEP_MS = 650;
/** The hop with which it takes something, puts it down or paints. */
const BOUNCE_MS = 520;
/** How long it leans back from what it ran into. */
const RECOIL_MS = 300;
/** How long a run waits when something stops a step, and when the robot can't do what it is told. */
const BUMP_MS = 340;
const BLOCKED_MS = 240;

/**
 * How the robot of a puzzle moves. A run only writes down what begins when; the scene reads it in
 * every frame. Times are those of `performance.now()`.
 */
export interface PuzzleRobotAnim {
  /** The cells between which the robot moves; `tx`, `tz` is where it belongs. */
  fromX: number;
  fromZ: number;
  tx: number;
  tz: number;
  /** 0 until the first move. */
  moveStart: number;
  moveDur: number;
  fromRot: number;
  rotY: number;
  rotStart: number;
  rotDur: number;
  bounce: number;
  recoil: number;
  /** Where on the board it landed last, and when. */
  landAt: { x: number; z: number; t: number };
  itemsVersion: number;
}

/** At 0 a model looks towards us, which is south on the board. */
export const DIRECTION_YAW: Readonly<Record<Direction, number>> = {
  south: 0,
  east: Math.PI / 2,
  north: Math.PI,
  west: -Math.PI / 2,
};

export const initialRobotAnim = (x: number, y: number, yaw: number): PuzzleRobotAnim => ({
  fromX: x,
  fromZ: y,
  tx: x,
  tz: y,
  moveStart: 0,
  moveDur: 1,
  fromRot: yaw,
  rotY: yaw,
  rotStart: 0,
  rotDur: 1,
  bounce: 0,
  recoil: 0,
  landAt: { x: 0, z: 0, t: 0 },
  itemsVersion: 0,
});

export const easeInOutQuad = (t: number): number =>
  t < 0.5 ? 2 * t ** 2 : 1 - (2 - 2 * t) ** 2 / 2;

/** Goes a little too far and comes back. */
export const easeOutBack = (t: number): number => 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2;

/** How much of something that began at `start` is over at `now`, from 0 to 1. */
export const shareOf = (start: number, duration: number, now: number): number =>
  Math.min(1, Math.max(0, (now - start) / Math.max(1, duration)));

const between = (from: number, to: number, share: number): number => from + (to - from) * share;

/** Where in the scene the robot is, and whether it is on its way. */
export function robotBoardPosition(anim: PuzzleRobotAnim, half: GridPos, now = performance.now()) {
  const share = shareOf(anim.moveStart, anim.moveDur, now);
  const eased = easeInOutQuad(share);
  return {
    x: between(anim.fromX, anim.tx, eased) - half.x,
    z: between(anim.fromZ, anim.tz, eased) - half.y,
    moving: share < 1 && (anim.fromX !== anim.tx || anim.fromZ !== anim.tz),
    share,
  };
}

/** How the robot stands in the scene at `now`; `time` is the scene's clock in seconds. */
export function robotPose(anim: PuzzleRobotAnim, half: GridPos, now: number, time: number) {
  const { x, z, moving, share } = robotBoardPosition(anim, half, now);
  const hop = moving ? Math.sin(share * Math.PI) : 0;
  const bounce = shareOf(anim.bounce, BOUNCE_MS, now);
  const lift = Math.sin(bounce * Math.PI);
  const recoil = Math.sin(shareOf(anim.recoil, RECOIL_MS, now) * Math.PI);
  const isStill = !moving && bounce === 1;
  // The short way round.
  const turn = Math.atan2(Math.sin(anim.rotY - anim.fromRot), Math.cos(anim.rotY - anim.fromRot));
  const squash = moving ? Math.max(0, 1 - 6 * Math.min(share, 1 - share)) : 0;
  const stretch = moving ? hop : lift;
  return {
    x,
    z,
    isMoving: moving,
    height: 0.42 * hop + 0.5 * lift + (isStill ? 0.02 * Math.sin(2.2 * time) : 0),
    yaw: anim.fromRot + turn * easeOutBack(shareOf(anim.rotStart, anim.rotDur, now)),
    spin: 2 * Math.PI * lift,
    stretch: 1 + 0.22 * stretch - 0.2 * squash,
    width: 1 - 0.14 * stretch + 0.16 * squash,
    tilt: 0.12 * recoil - 0.2 * hop,
    roll: 0.03 * hop * Math.sin(6 * time),
  };
}

const wait = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The renderer for the runs of a puzzle. `step` returns how many milliseconds a move takes, and is
 * called for each one; `onChange` is called when items or tiles have changed.
 */
export function makeRendererAdapter(
  world: GridWorld,
  anim: PuzzleRobotAnim,
  step: () => number,
  onChange: (what: 'items' | 'tiles') => void,
): WorldRenderer {
  const move = (x: number, y: number): Promise<void> => {
    const duration = step();
    anim.fromX = anim.tx;
    anim.fromZ = anim.tz;
    anim.tx = x;
    anim.tz = y;
    anim.moveStart = performance.now();
    anim.moveDur = duration;
    return wait(duration);
  };
  return {
    animateMove: move,
    animateJump: move,
    animateTurn() {
      const duration = step();
      anim.fromRot = anim.rotY;
      anim.rotY = DIRECTION_YAW[world.robot.direction];
      anim.rotStart = performance.now();
      anim.rotDur = 0.6 * duration;
      return wait(0.7 * duration);
    },
    animateBounce() {
      anim.bounce = performance.now();
      return wait(BOUNCE_MS);
    },
    animateBump() {
      anim.recoil = performance.now();
      return wait(BUMP_MS);
    },
    animateBlocked() {
      anim.recoil = performance.now();
      return wait(BLOCKED_MS);
    },
    refreshItems() {
      anim.itemsVersion++;
      onChange('items');
    },
    refreshTiles() {
      onChange('tiles');
    },
    spawnSparkle() {},
  };
}
