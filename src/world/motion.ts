import { DIRECTION_DELTA } from '../engine/directions.ts';
import type { Direction } from '../engine/world-config.ts';
import type { Point } from './camera.ts';
import { TILE_SIZE } from './colors.ts';

/**
 * The paths of the robot's animations: its place at the progress `eased`, from 0 at the start to 1
 * at the end.
 */

/** How long the animations take: milliseconds at run speed 1. */
export interface Timings {
  readonly moveMs: number;
  readonly turnMs: number;
  readonly bounceMs: number;
}

export const ANIM_TIMINGS: Timings = { moveMs: 280, turnMs: 200, bounceMs: 220 };
export const STICKER_ANIM_TIMINGS: Timings = { moveMs: 360, turnMs: 300, bounceMs: 320 };

/** A jump takes this much longer than a step. */
export const JUMP_STRETCH = 1.4;
export const BLOCKED_MS = 220;
export const BUMP_MS = 280;

/** How far the animations reach, in renderer units. */
const JUMP_HEIGHT = 0.7 * TILE_SIZE;
const FOLLOWER_HOP = 7;
const SHAKE_WIDTH = 7;
const BUMP_REACH = 0.35 * TILE_SIZE;
const BUMP_SHUDDER = 2;
/** How much larger a bounce makes the robot. */
const BOUNCE_SWELL = 0.18;

export const easeOutCubic = (progress: number): number => 1 - (1 - progress) ** 3;

/** Swings a little past the end and settles on it: the sticker robot's way of moving. */
export const easeOutBack = (progress: number): number =>
  1 + 2.25 * (progress - 1) ** 3 + 1.25 * (progress - 1) ** 2;

const between = (start: number, end: number, eased: number) => start + (end - start) * eased;

const arc = (height: number, eased: number) => height * Math.sin(Math.PI * eased);

export const stepPath = (start: Point, end: Point, eased: number): Point => ({
  x: between(start.x, end.x, eased),
  y: between(start.y, end.y, eased),
});

export const jumpPath = (start: Point, end: Point, eased: number): Point => ({
  x: between(start.x, end.x, eased),
  y: between(start.y, end.y, eased) - arc(JUMP_HEIGHT, eased),
});

/** The companion comes along in a little hop. */
export const followerPath = (start: Point, end: Point, eased: number): Point => ({
  x: between(start.x, end.x, eased),
  y: between(start.y, end.y, eased) - arc(FOLLOWER_HOP, eased),
});

export const bounceScale = (eased: number): number => 1 + arc(BOUNCE_SWELL, eased);

/** A dying shake from side to side, whatever the heading. */
export const shakePath = (start: Point, eased: number): Point => ({
  x: start.x + SHAKE_WIDTH * Math.sin(5 * Math.PI * eased) * (1 - eased),
  y: start.y,
});

/** A lunge toward what is in the way, a shudder at its deepest point, and back. */
export function bumpPath(
  start: Point,
  direction: Direction,
  side: 'forward' | 'backward',
  eased: number,
): Point {
  const delta = DIRECTION_DELTA[direction];
  const reach = side === 'forward' ? BUMP_REACH : -BUMP_REACH;
  const depth = eased < 0.5 ? eased / 0.5 : 1 - (eased - 0.5) / 0.5;
  const atTheWall = eased > 0.45 && eased < 0.58;
  const shudder = atTheWall ? BUMP_SHUDDER * Math.sin((eased - 0.45) * 30 * Math.PI) : 0;
  return {
    x: start.x + (reach * delta.x + shudder) * depth,
    y: start.y + reach * delta.y * depth,
  };
}
