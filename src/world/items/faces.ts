import type { ItemPen } from './pen.ts';

/** Two dark eyes with a glint each, `apart` u from each other around x. */
export function drawEyes(
  pen: ItemPen,
  x: number,
  y: number,
  apart: number,
  radius: number,
  color = 0x1f2937,
): void {
  const left = x - apart / 2;
  const right = x + apart / 2;
  pen.disc(left, y, radius).disc(right, y, radius).fill(color);
  const glint = 0.35 * radius;
  pen
    .disc(left - glint, y - glint, glint)
    .disc(right - glint, y - glint, glint)
    .fill(0xffffff);
}

/** The two small arcs under a nose. */
export function drawMuzzle(pen: ItemPen, y: number, color: number): void {
  const sag = y + 0.08;
  pen.line([-0.1, y], [-0.05, sag, 0, y], [0.05, sag, 0.1, y]).outline(color);
}

/** Eyes and a smile on a head around (0, y). */
export function drawFace(pen: ItemPen, y: number): void {
  drawEyes(pen, 0, y, 0.3, 0.06);
  pen.line([-0.12, y + 0.12], [0, y + 0.22, 0.12, y + 0.12]).outline(0x92400e, 1);
}
