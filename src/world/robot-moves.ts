import type { GridWorld } from '../engine/world.ts';
import { cellCenter, type Point } from './camera.ts';
import {
  ANIM_TIMINGS,
  BLOCKED_MS,
  BUMP_MS,
  bounceScale,
  bumpPath,
  easeOutBack,
  easeOutCubic,
  followerPath,
  JUMP_STRETCH,
  jumpPath,
  STICKER_ANIM_TIMINGS,
  shakePath,
  stepPath,
  type Timings,
} from './motion.ts';
import type { WorldStage } from './stage.ts';
import { tryDrawing } from './try-drawing.ts';
import { TweenPlayer, type TweenUpdate } from './tween.ts';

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
