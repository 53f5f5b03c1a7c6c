/*
 * Paints standing figures layer by layer: arms first, then clothes over their shoulder ends, then
 * head, hair and face. Arms are thick strokes on a mirrored pen. Smiling faces come from
 * `drawFace`, called last so that nothing covers it.
 */
import { drawFace } from './faces.ts';
import type { ItemPen } from './pen.ts';

/**
 * Arms and faces here share this colour. The neighbours' faces repeat the value themselves, so a
 * change here leaves them as they are.
 */
const SKIN = 0xfcd9b6;

export function child(pen: ItemPen): void {
  pen.twin.line([0.24, 0.14], [0.46, 0.32]).outline(SKIN, 3);
  pen
    .shape(
      [-0.14, -0.04],
      [0.14, -0.04],
      [0.34, 0, 0.36, 0.7],
      [-0.36, 0.7],
      [-0.34, 0, -0.14, -0.04],
    )
    .fill(0x60a5fa)
    .outline(0x1d4ed8);
  pen.disc(0, -0.4, 0.38).fill(SKIN).outline(0xca8a04, 1);
  pen
    .shape(
      [-0.4, -0.38],
      [-0.46, -0.82, 0, -0.82],
      [0.46, -0.82, 0.4, -0.38],
      [0.3, -0.4, 0.26, -0.56],
      [0, -0.5, -0.12, -0.62],
      [-0.3, -0.56, -0.4, -0.38],
    )
    .fill(0x78350f);
  drawFace(pen, -0.37);
}

export function mother(pen: ItemPen): void {
  const hair = 0x422006;
  // Long hair lies behind everything; the fringe of the same colour comes after the head, so the
  // face sits between the two.
  pen.shape([-0.42, 0.04], [-0.52, -0.83, 0, -0.83], [0.52, -0.83, 0.42, 0.04]).fill(hair);
  pen.twin.line([0.16, 0.14], [0.46, 0.34]).outline(SKIN, 3);
  pen
    .shape(
      [-0.14, -0.04],
      [0.14, -0.04],
      [0.26, 0.4, 0.55, 0.8],
      [-0.55, 0.8],
      [-0.26, 0.4, -0.14, -0.04],
    )
    .fill(0xdb2777)
    .outline(0x9d174d);
  pen.disc(0, -0.38, 0.34).fill(SKIN).outline(0xca8a04, 1);
  pen
    .shape(
      [-0.36, -0.34],
      [-0.4, -0.82, 0.02, -0.82],
      [0.4, -0.8, 0.36, -0.34],
      [0.2, -0.42, 0.1, -0.62],
      [-0.1, -0.42, -0.36, -0.34],
    )
    .fill(hair);
  drawFace(pen, -0.36);
}

export function zombie(pen: ItemPen): void {
  const edge = 0x3f6212;
  pen.twin.line([0.3, 0.08], [0.82, 0.02]).outline(0x65a30d, 4);
  // The hem is ragged because its points alternate between y 0.7 and 0.56.
  pen
    .shape(
      [-0.32, -0.1],
      [0.32, -0.1],
      [0.4, 0.7],
      [0.2, 0.56],
      [0, 0.7],
      [-0.2, 0.56],
      [-0.4, 0.7],
    )
    .fill(0x365314)
    .outline(0x1a2e05);
  pen.box(-0.42, -0.9, 0.84, 0.8, 0.26).fill(0x84cc16).outline(edge);
  // The eyes differ in size and height, which `drawEyes` cannot do with its one radius and one y.
  pen.disc(-0.17, -0.55, 0.16).disc(0.19, -0.52, 0.11).fill(0xffffff).outline(edge, 1);
  pen.disc(-0.14, -0.53, 0.065).disc(0.17, -0.51, 0.05).fill(0x1f2937);
  // Mouth and stitches form one path, painted by the outline below.
  pen
    .line([-0.2, -0.25], [0.2, -0.25])
    .line([-0.1, -0.3], [-0.1, -0.2])
    .line([0.1, -0.3], [0.1, -0.2]);
  pen.outline(edge, 1);
}
