import { type Container, Graphics, Matrix, type Texture } from 'pixi.js';
import { chosenTint, lookColor, OWN_BODY } from '../looks/robot-colors.ts';
import type { RobotCustomization } from '../looks/robot-customization.ts';
import { HALF_WEAR } from './accessories.ts';
import { darkenColor, lightenColor } from './mix-colors.ts';
import { BODY_PAINTERS, type BodyColors, HALF_BODY, traceTexture } from './robot-body.ts';
import { drawEye, drawFaceFront, EYE_X, EYE_Y, type RobotFigure } from './robot-face.ts';
import { edgeRect } from './shapes.ts';
import { TILE_SIZE } from './tile-size.ts';

const h = HALF_BODY;
const a = HALF_WEAR;

const WHITE = 0xffffff;
const FACE_SCREEN = { color: 0x0a1a2a, alpha: 0.55 };

/** The pictures the robot wears, as far as they could be decoded. */
export interface WornPictures {
  bodyTexture?: Texture;
  facePhoto?: Texture;
}

/** The robot built from vector shapes, facing north about the origin. */
export function buildStandardRobot(
  picture: Container,
  customization: RobotCustomization,
  worn: WornPictures,
): RobotFigure {
  const body = chosenTint(customization, 'bodyTint') ?? OWN_BODY;
  const colors: BodyColors = {
    body,
    dark: darkenColor(body, 0.35),
    light: lightenColor(body, 0.25),
  };
  const back = makeBatched();
  drawAntenna(back, colors.dark, lookColor(customization, 'antennaTint'));
  back.ellipse(0, h + 4, h, 0.28 * h).fill({ color: 0x000000, alpha: 0.4 });
  const shape = Object.hasOwn(BODY_PAINTERS, customization.bodyShape)
    ? (customization.bodyShape as keyof typeof BODY_PAINTERS)
    : 'classic';
  BODY_PAINTERS[shape](back, colors);
  if (worn.bodyTexture && customization.photoMode !== 'full') {
    traceTexture(back, shape).fill(pictureFill(worn.bodyTexture, 0, 0, h));
  }
  edgeRect(back, -0.72 * h, -0.28 * h, 0.72 * h, 0.57 * h, 7).fill(FACE_SCREEN);
  // The marker that points the way the robot faces.
  back
    .poly([0, -0.72 * h, 0.32 * h, -0.42 * h, -0.32 * h, -0.42 * h])
    .fill({ color: WHITE, alpha: 0.92 });

  const iris = lookColor(customization, 'eyeColor');
  const eyes = (['left', 'right'] as const).map((side) => {
    const eye = new Graphics({ x: side === 'left' ? -EYE_X : EYE_X, y: EYE_Y });
    drawEye(eye, side, customization.expression, iris);
    return eye;
  });

  const front = makeBatched();
  drawFaceFront(front, customization.expression);
  if (worn.facePhoto) drawPhoto(front, worn.facePhoto, customization.photoMode, body);
  drawChestPanel(front, colors.dark);

  picture.addChild(back, ...eyes, front);
  return { eyes };
}

/** PixiJS never lets go of a picture that fills a shape, unless the shape is drawn in a batch. */
function makeBatched(): Graphics {
  const graphics = new Graphics();
  graphics.context.batchMode = 'batch';
  return graphics;
}

function drawAntenna(g: Graphics, stalk: number, bulb: number) {
  // The stalk's foot lies under the body, also under one with a low roof.
  edgeRect(g, -1.5, -h - 12, 1.5, -0.8 * h).fill(stalk);
  g.circle(0, -h - 14, 7).fill({ color: bulb, alpha: 0.4 });
  g.circle(0, -h - 14, 4).fill(bulb);
  g.circle(-1, -h - 15, 1.4).fill({ color: WHITE, alpha: 0.9 });
}

function drawChestPanel(g: Graphics, color: number) {
  edgeRect(g, -0.32 * h, 0.72 * h, 0.32 * h, 0.9 * h, 4).fill(color);
  const lights = [0xfde047, 0x34d399, 0xfb7185];
  lights.forEach((light, index) => {
    g.circle((index - 1) * 0.18 * h, 0.81 * h, 0.05 * h).fill(light);
  });
}

function drawPhoto(
  g: Graphics,
  photo: Texture,
  mode: RobotCustomization['photoMode'],
  body: number,
) {
  const whole = mode === 'full';
  const radius = whole ? 1.05 * h : 0.56 * h;
  const y = whole ? 0 : 0.13 * h;
  if (whole) {
    // The photo hides the heading marker, so the disc has one of its own.
    g.circle(0, 0, radius + 3).fill(body);
    g.poly([0, -radius - 13, 7, -radius - 2, -7, -radius - 2]).fill(WHITE);
  }
  g.circle(0, y, radius).fill(pictureFill(photo, 0, y, radius));
}

/** Fills a shape with a picture whose middle covers the square of this half-size about a point. */
function pictureFill(texture: Texture, x: number, y: number, halfSize: number) {
  const scale = (2 * halfSize) / Math.min(texture.width, texture.height);
  const matrix = new Matrix()
    .scale(scale, scale)
    .translate(x - (texture.width * scale) / 2, y - (texture.height * scale) / 2);
  return { texture, matrix, textureSpace: 'global' } as const;
}

export function drawWheels(g: Graphics, color: number): void {
  // The lighter rim keeps dark wheels in sight on a dark floor.
  const rim = { color: lightenColor(color, 0.25), width: 1.5, alignment: 1 };
  edgeRect(g, -a - 4, a - 2, -a + 6, a + 12, 3)
    .fill(color)
    .stroke(rim);
  edgeRect(g, a - 6, a - 2, a + 4, a + 12, 3)
    .fill(color)
    .stroke(rim);
  g.circle(-a + 1, a + 5, 2).fill({ color: WHITE, alpha: 0.45 });
  g.circle(a - 1, a + 5, 2).fill({ color: WHITE, alpha: 0.45 });
}

/** A second light on the stalk, below the antenna's ball; it swells with a bounce. */
export function drawAntennaOverlay(g: Graphics, color: number): void {
  const unit = (0.95 * TILE_SIZE) / 200;
  const y = -82 * unit;
  const ball = 8 * unit;
  g.circle(0, y, 18 * unit).fill({ color, alpha: 0.45 });
  g.circle(0, y, ball).fill(color);
  g.circle(-0.3 * ball, y - 0.3 * ball, 0.35 * ball).fill({ color: WHITE, alpha: 0.85 });
}
