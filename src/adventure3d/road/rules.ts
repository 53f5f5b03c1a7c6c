import { easedShare } from '../../gamekit/frame-steps.ts';
import { pushOf } from '../../gamekit/held-flags.ts';
import { clampValue } from '../../kit/clamp-number.ts';
import { LATER_CHAPTER_LEVELS } from '../levels/all-levels.ts';
import { BRIDGES, CHAPTER_SEGMENTS, chapterRegionAt } from '../levels/chapters.ts';
import type { AdventureLevel } from '../levels/level.ts';

/** The robot's walk along the road: plain records, stepped many times a second. */

export const WALK_FLAGS = ['up', 'down', 'left', 'right', 'jump', 'enter'] as const;
export type WalkFlag = (typeof WALK_FLAGS)[number];
type WalkInput = Readonly<Record<WalkFlag, boolean>>;

export type WalkEvent =
  /** Stopped by a river, or by a bridge that a boss still holds. */
  | { readonly kind: 'boss' | 'water'; readonly bridge: number }
  /** The robot has entered its furthest region on this walk. */
  | { readonly kind: 'region'; readonly region: number };

export interface Walker {
  x: number;
  z: number;
  vx: number;
  vz: number;
  /** Where it looks, in radians; 0 is towards the child. */
  facing: number;
  height: number;
  vy: number;
  /** The furthest region so far. */
  region: number;
  /** Seconds until it may complain again of being stopped. */
  quiet: number;
}

/** How far the robot may walk. */
export const JOURNEY_BOUNDS = {
  x: 7.4,
  zNear: 4.5,
  zFar: CHAPTER_SEGMENTS.at(-1)!.zEnd - 5,
} as const;

const SPEED = 6;
const JUMP_SPEED = 9;
const GRAVITY = 24;
/** How far from a bridge's middle the river holds the robot, and how far from its axis the rails. */
const RIVER = 3;
const RAIL = 1.5;
/** How long the robot says nothing more about being stopped. */
const QUIET_SECONDS = 1.6;
/** How near to the middle of a pad the robot stands on it. */
const PAD_REACH = 1.9;

/** Any slower counts as standing. */
export const isWalking = ({ vx, vz }: Walker): boolean => Math.hypot(vx, vz) > 0.4;

export const startWalk = ({ x, z }: { readonly x: number; readonly z: number }): Walker => ({
  x,
  z,
  vx: 0,
  vz: 0,
  // Onwards, along the road.
  facing: Math.PI,
  height: 0,
  vy: 0,
  region: chapterRegionAt(z),
  quiet: 0,
});

/** Moves the walker on and returns what has happened on the way. */
export function stepWalk(
  walker: Walker,
  input: WalkInput,
  dt: number,
  bridgeOpen: readonly boolean[],
): WalkEvent[] {
  const events: WalkEvent[] = [];
  const grip = easedShare(0.16, dt);
  walker.vx += (pushOf(input.left, input.right) * SPEED - walker.vx) * grip;
  walker.vz += (pushOf(input.up, input.down) * SPEED - walker.vz) * grip;
  const before = { x: walker.x, z: walker.z };
  walker.x = clampValue(walker.x + walker.vx * dt, -JOURNEY_BOUNDS.x, JOURNEY_BOUNDS.x);
  walker.z = clampValue(walker.z + walker.vz * dt, JOURNEY_BOUNDS.zFar, JOURNEY_BOUNDS.zNear);
  walker.quiet = Math.max(0, walker.quiet - dt);

  const stopped = holdAtRiver(walker, before, bridgeOpen);
  if (stopped && walker.quiet === 0) {
    walker.quiet = QUIET_SECONDS;
    events.push(stopped);
  }
  turn(walker, dt);
  jump(walker, input.jump, dt);
  const region = chapterRegionAt(walker.z);
  if (region > walker.region) {
    walker.region = region;
    events.push({ kind: 'region', region });
  }
  return events;
}

/** Over the water the robot stays on the deck of an open bridge, or on the bank from which it came. */
function holdAtRiver(
  walker: Walker,
  before: { readonly x: number; readonly z: number },
  bridgeOpen: readonly boolean[],
): WalkEvent | undefined {
  // A robot on the bank, where the river stops it, isn't in the water.
  const isOver = (z: number, bridge: { readonly z: number }) =>
    Math.abs(z - bridge.z) < RIVER - 1e-6;
  const bridge = BRIDGES.findIndex((each) => isOver(walker.z, each));
  if (bridge < 0) return undefined;
  const middle = BRIDGES[bridge]!.z;
  const wasOnDeck = isOver(before.z, BRIDGES[bridge]!);
  if (bridgeOpen[bridge] && (wasOnDeck || Math.abs(walker.x) <= RAIL)) {
    walker.x = clampValue(walker.x, -RAIL, RAIL);
    return undefined;
  }
  walker.z = middle + (before.z > middle ? RIVER : -RIVER);
  walker.vz = 0;
  const isAtBridge = Math.abs(walker.x) <= RAIL;
  return { kind: isAtBridge && !bridgeOpen[bridge] ? 'boss' : 'water', bridge };
}

function turn(walker: Walker, dt: number): void {
  if (!isWalking(walker)) return;
  const aside = Math.atan2(walker.vx, walker.vz) - walker.facing;
  // The shorter way round.
  walker.facing += Math.atan2(Math.sin(aside), Math.cos(aside)) * easedShare(0.25, dt);
}

function jump(walker: Walker, isAsked: boolean, dt: number): void {
  if (isAsked && walker.height === 0) walker.vy = JUMP_SPEED;
  walker.vy -= GRAVITY * dt;
  walker.height = Math.max(0, walker.height + walker.vy * dt);
  if (walker.height === 0) walker.vy = 0;
}

/** The level on whose pad the walker stands; between two, the nearer one. */
export function levelAt(
  { x, z }: Pick<Walker, 'x' | 'z'>,
  levels: readonly AdventureLevel[],
): AdventureLevel | undefined {
  let nearest: AdventureLevel | undefined;
  let distance = PAD_REACH;
  for (const level of levels) {
    const away = Math.hypot(level.node.x - x, level.node.z - z);
    if (away < distance) [nearest, distance] = [level, away];
  }
  return nearest;
}

/** Whoever crosses the first bridge plays the new world's first level at once, unless it is done. */
export function levelBehindBridge(
  startRegion: number,
  region: number,
  done: ReadonlySet<string>,
): AdventureLevel | undefined {
  const first = LATER_CHAPTER_LEVELS[0]!;
  return startRegion === 0 && region === 1 && !done.has(first.id) ? first : undefined;
}
