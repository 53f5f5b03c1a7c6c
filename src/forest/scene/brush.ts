import { hexToInt, intToHex } from '../../looks/hex-color.ts';
import { lerpColor } from '../../world/mix-colors.ts';

/** The forest's drawing tools. They fill or stroke each shape at once, in the given colour. */
export type Brush = CanvasRenderingContext2D;
export type Point = readonly [x: number, y: number];
/** Adds an outline to the path that has just begun. */
type Outline = (c: Brush) => void;

/** Shades go towards a violet night, never towards black: black makes a colour look dirty. */
const NIGHT = 0x1a1446;

/** A colour part of the way to another one; both are written #rrggbb. */
export const mix = (from: string, to: string, part: number): string =>
  intToHex(lerpColor(hexToInt(from), hexToInt(to), part));
export const shade = (color: string, part: number): string =>
  intToHex(lerpColor(hexToInt(color), NIGHT, part));
export const tint = (color: string, part: number): string => mix(color, '#ffffff', part);

/** Adds an opacity to a colour: 0 is invisible, 1 is solid. */
export const sheer = (color: string, opacity: number): string =>
  color +
  Math.round(255 * opacity)
    .toString(16)
    .padStart(2, '0');

/** A random-looking number from 0 to 1 that is always the same for the same place. */
export function scatter(a: number, b = 0): number {
  const far = Math.sin(a * 127.1 + b * 311.7) * 43758.5453;
  return far - Math.floor(far);
}

export function fill(c: Brush, paint: string | CanvasGradient, outline: Outline): void {
  c.fillStyle = paint;
  c.beginPath();
  outline(c);
  c.fill();
}

export function stroke(c: Brush, width: number, color: string, outline: Outline): void {
  c.lineWidth = width;
  c.strokeStyle = color;
  c.lineCap = 'round';
  c.lineJoin = 'round';
  c.beginPath();
  outline(c);
  c.stroke();
}

const along =
  ([first, ...rest]: readonly Point[]): Outline =>
  (c) => {
    c.moveTo(...first);
    for (const point of rest) c.lineTo(...point);
  };

export const line = (c: Brush, width: number, color: string, ...points: Point[]): void =>
  stroke(c, width, color, along(points));

export const shape = (c: Brush, paint: string | CanvasGradient, ...points: Point[]): void =>
  fill(c, paint, along(points));

export const oval = (c: Brush, x: number, y: number, rx: number, ry: number, color: string): void =>
  fill(c, color, () => c.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI));

export const disc = (c: Brush, x: number, y: number, r: number, color: string): void =>
  oval(c, x, y, r, r, color);

export const box = (
  c: Brush,
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  paint: string | CanvasGradient,
): void => fill(c, paint, () => c.roundRect(x, y, w, h, r));

/** A gradient from one height to another, its colours at equal distances or where `at` says. */
export function fade(
  c: Brush,
  top: number,
  bottom: number,
  ...colors: (string | readonly [at: number, color: string])[]
): CanvasGradient {
  const gradient = c.createLinearGradient(0, top, 0, bottom);
  colors.forEach((color, index) => {
    if (typeof color === 'string') gradient.addColorStop(index / (colors.length - 1), color);
    else gradient.addColorStop(...color);
  });
  return gradient;
}

/** Light that fades out in so many steps that its rim can't be seen. */
export function glow(c: Brush, x: number, y: number, r: number, color: string, part = 1): void {
  const light = c.createRadialGradient(x, y, 0, x, y, r);
  [1, 0.62, 0.3, 0.09, 0].forEach((left, index) => {
    light.addColorStop(index / 4, sheer(color, left * part));
  });
  c.fillStyle = light;
  c.fillRect(x - r, y - r, 2 * r, 2 * r);
}

/**
 * A body in three tones. The dark rim lies a little lower than the body, so that it is thin above
 * and thick below. The plain colour covers the shade, but lies higher and leaves a crescent of it.
 */
export function body(c: Brush, color: string, outline: Outline, rim = 3, crescent = 4): void {
  c.save();
  c.translate(0, rim * 0.4);
  stroke(c, rim, shade(color, 0.5), outline);
  c.restore();
  c.save();
  fill(c, shade(color, 0.26), outline);
  c.clip();
  c.translate(1, -crescent);
  fill(c, color, outline);
  c.restore();
}

/** Draws with the origin somewhere else; `facing` -1 mirrors, `angle` is in radians. */
export function placed(
  c: Brush,
  x: number,
  y: number,
  draw: () => void,
  { facing = 1, angle = 0, size = 1 } = {},
): void {
  c.save();
  c.translate(x, y);
  if (angle) c.rotate(angle);
  if (facing !== 1 || size !== 1) c.scale(facing * size, size);
  draw();
  c.restore();
}

const FONTS = '"Vazirmatn", "Vazir", system-ui, sans-serif';
export const fontOf = (size: number): string => `bold ${size}px ${FONTS}`;

/** One line of text around a point. */
export function write(
  c: Brush,
  text: string,
  x: number,
  y: number,
  size: number,
  color: string,
  edge?: string,
): void {
  c.font = fontOf(size);
  c.textAlign = 'center';
  c.textBaseline = 'middle';
  if (edge) {
    c.lineWidth = 4;
    c.lineJoin = 'round';
    c.strokeStyle = edge;
    c.strokeText(text, x, y);
  }
  c.fillStyle = color;
  c.fillText(text, x, y);
}
