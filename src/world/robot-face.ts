import type { Graphics } from 'pixi.js';
import { HALF_BODY } from './robot-body.ts';
import { edgeRect, heart } from './shapes.ts';

/** How long a blink takes. */
export const BLINK_SECONDS = 0.13;

/** The eyes blink every 3 to 6 seconds. */
export const nextBlinkAfter = (time: number): number => time + 3 + 3 * Math.random();

/** The parts of a robot's picture that move by themselves. */
export interface RobotFigure {
  /** The eyes are flattened while the robot blinks. */
  eyes: Graphics[];
  /** The pupils follow the pointer and vanish during a blink; only the sticker robot has them. */
  pupils?: Graphics;
}

// The standard robot's face. An id that `EXPRESSIONS` doesn't have shows open eyes and the smile.

const h = HALF_BODY;

const WHITE = 0xffffff;
const INK = 0x0a1a2a;
const BLUSH = 0xfb7185;

/** The eyes stand this far left and right of the middle, and this far below it. */
export const EYE_X = 0.32 * h;
export const EYE_Y = 0.12 * h;

export function drawEye(
  g: Graphics,
  side: 'left' | 'right',
  expression: string,
  iris: number,
): void {
  if (expression === 'love') {
    heart(g, 0, 0, 0.2 * h).fill(0xf43f5e);
  } else if (expression === 'sleepy') {
    closedEye(g, 0.12 * h);
  } else if (expression === 'wink' && side === 'right') {
    closedEye(g, -0.14 * h);
  } else {
    const wonder = expression === 'surprised' ? 1.15 : 1;
    g.circle(0, 0, 0.22 * h * wonder).fill(WHITE);
    g.circle(0, 0, 0.12 * h * wonder).fill(iris);
    g.circle(0, 0, 0.05 * h).fill(0x000000);
    g.circle(-0.05 * h, -0.05 * h, 0.05 * h).fill({ color: WHITE, alpha: 0.95 });
  }
}

/** A lid bent toward `bend`: up for a wink, down for sleep. */
const closedEye = (g: Graphics, bend: number) =>
  g
    .moveTo(-0.18 * h, 0)
    .quadraticCurveTo(0, bend, 0.18 * h, 0)
    .stroke({ color: WHITE, width: 3, cap: 'round' });

/** Everything that lies over the eyes: sunglasses, cheeks and mouth. */
export function drawFaceFront(g: Graphics, expression: string): void {
  if (expression === 'cool') drawSunglasses(g);
  const blush = { color: BLUSH, alpha: expression === 'love' ? 0.8 : 0.5 };
  g.circle(-0.55 * h, 0.4 * h, 0.1 * h).fill(blush);
  g.circle(0.55 * h, 0.4 * h, 0.1 * h).fill(blush);
  drawMouth(g, expression);
}

function drawSunglasses(g: Graphics) {
  const glass = 0x111827;
  const glint = { color: WHITE, alpha: 0.5 };
  // The glasses sit high enough to hide the eyes.
  edgeRect(g, -0.6 * h, -0.12 * h, -0.07 * h, 0.36 * h, 5).fill(glass);
  edgeRect(g, 0.07 * h, -0.12 * h, 0.6 * h, 0.36 * h, 5).fill(glass);
  edgeRect(g, -0.1 * h, 0.07 * h, 0.1 * h, 0.12 * h).fill(glass);
  g.roundRect(-0.54 * h, 0.03 * h, 0.16 * h, 0.06 * h, 2).fill(glint);
  g.roundRect(0.16 * h, 0.03 * h, 0.16 * h, 0.06 * h, 2).fill(glint);
}

function drawMouth(g: Graphics, expression: string) {
  const line = { color: INK, width: 2, cap: 'round' } as const;
  switch (expression) {
    case 'happy':
    case 'love':
      g.moveTo(-0.2 * h, 0.38 * h)
        .quadraticCurveTo(0, 0.7 * h, 0.2 * h, 0.38 * h)
        .closePath()
        .fill(INK);
      g.ellipse(0, 0.52 * h, 0.08 * h, 0.04 * h).fill(BLUSH);
      break;
    case 'surprised':
      g.ellipse(0, 0.47 * h, 0.08 * h, 0.1 * h).fill(INK);
      break;
    case 'sleepy':
      g.moveTo(-0.08 * h, 0.46 * h)
        .lineTo(0.08 * h, 0.46 * h)
        .stroke(line);
      break;
    default:
      g.moveTo(-0.14 * h, 0.4 * h)
        .quadraticCurveTo(0, 0.55 * h, 0.14 * h, 0.4 * h)
        .stroke(line);
  }
}
