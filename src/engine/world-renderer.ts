export type SparkleColor = 'gold' | 'teal' | 'orange';

/**
 * The view of a run. The world has already changed when an operation is called; the view shows it.
 * An animation returns a promise, and the run waits for it. A view that shows nothing returns
 * nothing, and the run goes on at once.
 */
export interface WorldRenderer {
  /** Brings the robot to its new cell. */
  animateMove(x: number, y: number): Promise<void> | void;
  animateJump(x: number, y: number): Promise<void> | void;
  animateTurn(side: 'left' | 'right'): Promise<void> | void;
  /** The little hop when the robot picks up, puts down or defuses. */
  animateBounce(): Promise<void> | void;
  /** The lunge against what stops a movement. */
  animateBump(side: 'forward' | 'backward'): Promise<void> | void;
  /** The shake when the robot cannot do what it was told. */
  animateBlocked(): Promise<void> | void;
  refreshTiles(): void;
  refreshItems(): void;
  spawnSparkle(color: SparkleColor): void;
}

/** Shows nothing: for runs of which only the outcome counts. */
export const NULL_RENDERER: WorldRenderer = {
  animateMove() {},
  animateJump() {},
  animateTurn() {},
  animateBounce() {},
  animateBump() {},
  animateBlocked() {},
  refreshTiles() {},
  refreshItems() {},
  spawnSparkle() {},
};
