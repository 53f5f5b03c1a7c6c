import type { Graphics } from 'pixi.js';

/** The parts of a robot's picture that move by themselves. */
export interface RobotFigure {
  /** Flattened while it blinks. */
  eyes: Graphics[];
  /** Follow the pointer and vanish while it blinks; the standard look has none. */
  pupils?: Graphics;
}
