import type { Graphics } from 'pixi.js';

/** The parts of a robot's picture that move by themselves. */
export interface RobotFigure {
  /** The eyes are flattened while the robot blinks. */
  eyes: Graphics[];
  /** The pupils follow the pointer and vanish during a blink; only the sticker robot has them. */
  pupils?: Graphics;
}
