import type { Brush } from './brush.ts';

/** Something drawn once and then shown many times, `scale` device pixels to a world pixel. */
export function paintPicture(
  width: number,
  height: number,
  scale: number,
  paint: (c: Brush) => void,
): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width * scale));
  canvas.height = Math.max(1, Math.round(height * scale));
  const c = canvas.getContext('2d');
  if (c) {
    c.scale(scale, scale);
    paint(c);
  }
  return canvas;
}

/** Shows a picture with its upper left corner at `x` and `y`; whole device pixels keep it sharp. */
export function showPicture(
  c: Brush,
  picture: HTMLCanvasElement,
  x: number,
  y: number,
  scale: number,
): void {
  c.save();
  c.setTransform(1, 0, 0, 1, 0, 0);
  c.drawImage(picture, Math.round(x * scale), Math.round(y * scale));
  c.restore();
}
