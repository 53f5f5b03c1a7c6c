import { DIRECTION_DELTA } from '../engine/directions.ts';
import type { GridWorld } from '../engine/world.ts';
import type { Direction } from '../engine/world-config.ts';
import { cellCenter, type Point } from './camera.ts';
import type { WorldStage } from './stage.ts';
import { TILE_SIZE } from './tile-size.ts';
import { tryDrawing } from './try-drawing.ts';
import { TweenPlayer, type TweenUpdate } from './tween.ts';

/** How long the robot's animations take: milliseconds at run speed 1. */
interface Timings {
  readonly moveMs: number;
  readonly turnMs: number;
  readonly bounceMs: number;
}

const ANIM_TIMINGS: Timings = { moveMs: 280, turnMs: 200, bounceMs: 220 };
const STICKER_ANIM_TIMINGS: Timings = { moveMs: 360, turnMs: 300, bounceMs: 320 };

/** A jump takes this much longer than a step. */
const JUMP_STRETCH = 1.4;
const BLOCKED_MS = 220;
const BUMP_MS = 280;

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

// The paths: where the robot is at the progress `eased`, from 0 at the start to 1 at the end.

const stepPath = (start: Point, end: Point, eased: number): Point => ({
  x: between(start.x, end.x, eased),
  y: between(start.y, end.y, eased),
});

export const jumpPath = (start: Point, end: Point, eased: number): Point => ({
  x: between(start.x, end.x, eased),
  y: between(start.y, end.y, eased) - arc(JUMP_HEIGHT, eased),
});

/** The companion comes along in a little hop. */
const followerPath = (start: Point, end: Point, eased: number): Point => ({
  x: between(start.x, end.x, eased),
  y: between(start.y, end.y, eased) - arc(FOLLOWER_HOP, eased),
});

const bounceScale = (eased: number): number => 1 + arc(BOUNCE_SWELL, eased);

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

/**
 * The animations that a run waits for, one at a time: each ends exactly when its promise resolves.
 * The world has already changed when an animation begins.
 */
export class RobotMoves {
  /** The run speed: every duration is divided by it. */
  speed = 1;
  private readonly timings: Timings;
  private readonly tweens: TweenPlayer;

  constructor(
    private readonly stage: WorldStage,
    sticker: boolean,
  ) {
    this.timings = sticker ? STICKER_ANIM_TIMINGS : ANIM_TIMINGS;
    this.tweens = new TweenPlayer(sticker ? easeOutBack : easeOutCubic);
  }

  /** Leaves a mark of the trail where the robot comes from. */
  move(world: GridWorld, cell: Point, trail: string): Promise<void> {
    return this.play(this.timings.moveMs, () => {
      const { position } = this.stage.robot.pivot;
      tryDrawing('trail', () => this.stage.trail.drop(trail, position, performance.now()));
      return this.walk(world, cell, stepPath);
    });
  }

  jump(world: GridWorld, cell: Point): Promise<void> {
    const duration = this.timings.moveMs * JUMP_STRETCH;
    return this.play(duration, () => this.walk(world, cell, jumpPath));
  }

  turn(side: 'left' | 'right'): Promise<void> {
    const { robot } = this.stage;
    return this.play(this.timings.turnMs, () => {
      const start = robot.angle;
      const turn = side === 'right' ? Math.PI / 2 : -Math.PI / 2;
      return (eased) => {
        robot.angle = start + turn * eased;
      };
    });
  }

  bounce(): Promise<void> {
    return this.play(this.timings.bounceMs, () => (eased) => {
      this.stage.robot.swell(bounceScale(eased));
    });
  }

  shake(): Promise<void> {
    return this.play(BLOCKED_MS, () => this.follow(shakePath));
  }

  bump(world: GridWorld, side: 'forward' | 'backward'): Promise<void> {
    const { direction } = world.robot;
    return this.play(BUMP_MS, () =>
      this.follow((start, eased) => bumpPath(start, direction, side, eased)),
    );
  }

  /** Takes the robot along a path to its new cell, and its companion to the one it has left. */
  private walk(world: GridWorld, cell: Point, path: typeof stepPath): TweenUpdate {
    const end = cellCenter(cell);
    const moveRobot = this.follow((start, eased) => path(start, end, eased));
    const { follower } = this.stage;
    if (!follower || !world.follower) return moveRobot;
    const from = { x: follower.x, y: follower.y };
    const to = cellCenter(world.follower.position);
    return (eased) => {
      moveRobot(eased);
      // If the items are redrawn on the way, the companion gets a new sprite.
      this.stage.follower?.position.copyFrom(followerPath(from, to, eased));
    };
  }

  /** Moves the robot along a path that begins where it stands. */
  private follow(path: (start: Point, eased: number) => Point): TweenUpdate {
    const { position } = this.stage.robot.pivot;
    const start = { x: position.x, y: position.y };
    return (eased) => position.copyFrom(path(start, eased));
  }

  /** `prepare` reads where things are, after the animation before has been finished. */
  private play(durationMs: number, prepare: () => TweenUpdate): Promise<void> {
    this.tweens.finish();
    return this.tweens.play(durationMs / this.speed, prepare(), performance.now());
  }

  step(now: number): void {
    this.tweens.step(now);
  }

  finish(): void {
    this.tweens.finish();
  }

  abandon(): void {
    this.tweens.abandon();
  }
}
