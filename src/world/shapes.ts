import type { Graphics } from 'pixi.js';

/** A rectangle given by its edges, with rounded corners when `corner` is above 0. */
export const edgeRect = (
  g: Graphics,
  left: number,
  top: number,
  right: number,
  bottom: number,
  corner = 0,
): Graphics =>
  corner > 0
    ? g.roundRect(left, top, right - left, bottom - top, corner)
    : g.rect(left, top, right - left, bottom - top);

/** A polygon and its mirror image about the vertical axis. */
export const mirroredPoly = (g: Graphics, points: number[]): Graphics =>
  g.poly(points).poly(points.map((value, index) => (index % 2 === 0 ? -value : value)));

/** An arc by itself: PixiJS would draw a line to it from where the last path ended. */
export const loneArc = (
  g: Graphics,
  x: number,
  y: number,
  radius: number,
  start: number,
  end: number,
): Graphics =>
  g
    .moveTo(x + radius * Math.cos(start), y + radius * Math.sin(start))
    .arc(x, y, radius, start, end);

/** A heart about a point; it reaches nearly `size` up and down. */
export const heart = (g: Graphics, x: number, y: number, size: number): Graphics => {
  const at = (u: number, v: number): [number, number] => [x + u * size, y + v * size];
  return g
    .moveTo(...at(0, 0.9))
    .bezierCurveTo(...at(-1.4, -0.1), ...at(-0.6, -1.2), ...at(0, -0.45))
    .bezierCurveTo(...at(0.6, -1.2), ...at(1.4, -0.1), ...at(0, 0.9))
    .closePath();
};

/** The corners of a star (or, with two equal radii, of a polygon) about a point. */
export const starPoints = (
  x: number,
  y: number,
  corners: number,
  radiusOf: (corner: number) => number,
  firstAngle: number,
): number[] =>
  Array.from({ length: corners }, (_, corner) => {
    const angle = firstAngle + (corner * 2 * Math.PI) / corners;
    const radius = radiusOf(corner);
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  }).flat();
