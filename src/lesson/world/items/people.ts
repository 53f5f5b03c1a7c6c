/*
 * Draws three human-like figures with an `ItemPen`, each painted from back to front so that later
 * parts cover earlier ones. Two of them share a skin colour and finish with `drawFace`, which has
 * to follow the head and hair or it would be painted over. The third builds its own uneven face.
 */
import { drawEyes, type ItemPen } from './pen.ts';

/** People, and the neighbours who live in Bexi's world. */

const SKIN = 0xfcd9b6;

/** Eyes and a smile on a head around (0, y). */
function drawFace(pen: ItemPen, y: number): void {
  // Everything hangs on `y`: for -0.36 the mouth's corners lie at -0.23 and its control point at
  // -0.12.
  drawEyes(pen, 0, y, 0.28, 0.055);
  pen.line([-0.12, y + 0.13], [0, y + 0.24, 0.12, y + 0.13]).outline(0x92400e, 1.3);
}

export function child(pen: ItemPen): void {
  // Before the clothes, which cover the shoulder ends of the arms.
  pen.line([-0.22, 0.08], [-0.46, 0.3]).line([0.22, 0.08], [0.46, 0.3]).outline(SKIN, 3);
  pen
    .shape([-0.2, -0.05], [0.2, -0.05], [0.36, 0, 0.36, 0.7], [-0.36, 0.7], [-0.36, 0, -0.2, -0.05])
    .fill(0x60a5fa)
    .outline(0x1d4ed8);
  pen.disc(0, -0.4, 0.36).fill(SKIN).outline(0xca8a04, 1);
  pen
    .shape(
      [-0.38, -0.4],
      [-0.44, -0.82, 0, -0.82],
      [0.44, -0.82, 0.38, -0.4],
      [0.2, -0.62, -0.38, -0.4],
    )
    .fill(0x78350f);
  drawFace(pen, -0.36);
}

export function mother(pen: ItemPen): void {
  const hair = 0x422006;
  // The hair behind the head, wider than the face at 0.42 against 0.33; the fringe comes after the
  // head.
  pen.ellipse(0, -0.36, 0.42, 0.46).fill(hair);
  pen.line([-0.14, 0.12], [-0.46, 0.32]).line([0.14, 0.12], [0.46, 0.32]).outline(SKIN, 3);
  pen
    .shape(
      [-0.12, -0.04],
      [0.12, -0.04],
      [0.24, 0.4, 0.55, 0.8],
      [-0.55, 0.8],
      [-0.24, 0.4, -0.12, -0.04],
    )
    .fill(0xdb2777)
    .outline(0x9d174d);
  pen.disc(0, -0.38, 0.33).fill(SKIN).outline(0xca8a04, 1);
  pen
    .shape(
      [-0.34, -0.42],
      [-0.32, -0.83, 0.04, -0.82],
      [0.36, -0.8, 0.34, -0.42],
      [0.14, -0.5, 0.06, -0.66],
      [-0.1, -0.48, -0.34, -0.42],
    )
    .fill(hair);
  drawFace(pen, -0.35);
}

export function zombie(pen: ItemPen): void {
  const edge = 0x3f6212;
  pen.line([-0.3, 0.08], [-0.82, 0.02]).line([0.3, 0.08], [0.82, 0.02]).outline(0x65a30d, 4);
  pen
    .shape(
      [-0.34, -0.1],
      [0.34, -0.1],
      [0.38, 0.7],
      [0.2, 0.58],
      [0, 0.7],
      [-0.2, 0.58],
      [-0.38, 0.7],
    )
    .fill(0x365314)
    .outline(0x1a2e05);
  pen.box(-0.4, -0.9, 0.8, 0.78, 0.24).fill(0x84cc16).outline(edge);
  // Drawn by hand because `drawEyes` gives both eyes one radius.
  pen.disc(-0.17, -0.55, 0.15).disc(0.18, -0.52, 0.1).fill(0xffffff).outline(edge, 1);
  pen.disc(-0.15, -0.53, 0.06).disc(0.17, -0.51, 0.045).fill(0x1f2937);
  pen.line([-0.2, -0.26], [0.2, -0.26]).outline(edge, 1.5);
  // Lays three stitches across the mouth; the outline after the loop strokes them together.
  for (const x of [-0.12, 0, 0.12]) pen.line([x, -0.32], [x, -0.2]);
  pen.outline(edge, 1.2);
}
