/*
 * Draws seven characters as layered vector pictures through an `ItemPen`, with coordinates in u
 * around the origin and y pointing down. The pen keeps no list of parts: a later fill simply
 * covers an earlier one, so the order of statements is the depth order, from what lies behind to
 * what lies in front. Shapes laid in one chain share the next `fill` or `outline`, which is how
 * mirrored pairs get their colour in one go. The functions keep no state between calls, and moving
 * a statement can hide or uncover a part.
 */
import { drawEyes, type ItemPen } from './pen.ts';

/** The characters who live in Bexi's world: each has a calling and carries what it needs for it. */

/** A round red bird that holds a letter. */
export function messenger(pen: ItemPen): void {
  const edge = 0x7f1d1d;
  const paper = 0xfef3c7;
  // Laid before the body, so the disc of radius 0.58 hides their lower ends and only the tips
  // stand out above it. The negative turn leans the left one outwards.
  pen.ellipse(-0.1, -0.64, 0.09, 0.19, -28).ellipse(0.1, -0.62, 0.09, 0.18, 24).fill(0xb91c1c);
  pen.disc(0, 0, 0.58).fill(0xdc2626).outline(edge);
  pen.disc(-0.2, -0.14, 0.16).disc(0.2, -0.14, 0.16).fill(0xffffff);
  pen.disc(-0.17, -0.12, 0.085).disc(0.17, -0.12, 0.085).fill(0x1f2937);
  // Both glints sit 0.03 left of and 0.04 above their pupils, not mirrored, so the light seems to
  // come from one side.
  pen.disc(-0.2, -0.16, 0.03).disc(0.14, -0.16, 0.03).fill(0xffffff);
  // Raised brows: it is glad to see you.
  pen.line([-0.36, -0.3], [-0.28, -0.4, -0.14, -0.4]).line([0.36, -0.3], [0.28, -0.4, 0.14, -0.4]);
  // Strokes both brow lines at once; neither shows without this call.
  pen.outline(0x450a0a, 2.5);
  pen.shape([-0.12, 0], [0, -0.08, 0.12, 0], [0.06, 0.14, 0, 0.16], [-0.06, 0.14, -0.12, 0]);
  pen.fill(0xf59e0b);
  pen.box(-0.28, 0.2, 0.56, 0.34, 0.05).fill(paper).outline(edge, 1);
  pen.line([-0.27, 0.22], [0, 0.4], [0.27, 0.22]).outline(edge, 1);
  // Last, so that they reach over the sides of the letter at x -0.28 and 0.28 and seem to hold it.
  pen.ellipse(-0.36, 0.28, 0.1, 0.19, -30).ellipse(0.36, 0.28, 0.1, 0.19, 30).fill(0xb91c1c);
}

/** A grey squirrel with a seedling. */
export function gardener(pen: ItemPen): void {
  const edge = 0x475569;
  // One thick stroke rather than a filled shape. Its width of 6 is in renderer units, not u, and
  // the body drawn next covers where it starts.
  pen.line([0, 0.54], [-0.78, 0.74, -0.8, -0.3], [-0.62, -0.66, -0.36, -0.42]).outline(0x64748b, 6);
  pen.ellipse(0.1, 0.33, 0.35, 0.42).fill(0x94a3b8).outline(edge);
  pen.ellipse(-0.1, -0.6, 0.1, 0.14, -15).fill(0xa8b3c2).outline(edge);
  pen.ellipse(0.12, -0.25, 0.4, 0.36).fill(0xa8b3c2).outline(edge);
  pen.disc(0, -0.32, 0.13).disc(0.3, -0.32, 0.13).fill(0xffffff);
  pen.disc(0.02, -0.3, 0.07).disc(0.29, -0.3, 0.07).fill(0x1f2937);
  // Must come before the muzzle: the box runs from y -0.06 to 0.06 and the muzzle reaches down to
  // -0.02, so about 0.08 u of the teeth shows.
  pen.box(0.12, -0.06, 0.09, 0.12, 0.02).fill(0xffffff).outline(edge, 0.8);
  pen.ellipse(0.16, -0.12, 0.18, 0.1).fill(0xcbd5e1);
  pen.ellipse(0.17, -0.18, 0.06, 0.04).fill(0x1f2937);
  pen.line([0.14, 0.48], [0.14, 0.24]).outline(0x15803d, 1.6);
  pen.ellipse(0.04, 0.22, 0.12, 0.06, 25).ellipse(0.25, 0.2, 0.12, 0.06, -25).fill(0x22c55e);
  // Over the stem at x 0.14, one on each side, so that the seedling looks held.
  pen.disc(0.02, 0.44, 0.09).disc(0.26, 0.44, 0.09).fill(0xa8b3c2).outline(edge, 1);
}

/** A lion cub behind its drum. */
export function drummer(pen: ItemPen): void {
  const edge = 0xb45309;
  const gold = 0xfbbf24;
  pen.ellipse(0, 0.36, 0.42, 0.38).fill(0xf59e0b).outline(edge);
  pen.disc(-0.36, -0.58, 0.18).disc(0.36, -0.58, 0.18).fill(gold).outline(edge);
  pen.disc(-0.36, -0.58, 0.09).disc(0.36, -0.58, 0.09).fill(0xd97706);
  pen.ellipse(0, -0.24, 0.5, 0.44).fill(gold).outline(edge);
  pen.ellipse(0, -0.07, 0.22, 0.16).fill(0xfef3c7);
  drawEyes(pen, 0, -0.28, 0.46, 0.08, 0x7c2d12);
  pen.ellipse(0, -0.14, 0.08, 0.055).fill(0xfb7185);
  pen.shape([-0.16, -0.66], [-0.06, -0.48], [0, -0.6], [0.06, -0.48], [0.16, -0.66]).fill(0xd97706);
  pen.box(-0.28, 0.34, 0.56, 0.36, 0.05).fill(0xfb7185).outline(edge, 1);
  // Centred on the upper edge of the box and as wide as it, which turns the flat box into a drum
  // seen from slightly above.
  pen.ellipse(0, 0.34, 0.28, 0.09).fill(0xfef3c7).outline(edge, 1);
  // Both sticks end at y 0.3, inside the ellipse of the drum's skin, and need to be drawn after
  // it.
  pen.line([-0.44, 0.12], [-0.12, 0.3]).line([0.44, 0.12], [0.12, 0.3]).outline(0x7c2d12, 1.8);
}

/** A small fish with goggles. */
export function diver(pen: ItemPen): void {
  const edge = 0x075985;
  // Starts at x 0.4, inside the body's right edge at 0.48, so the body covers the joint.
  pen.shape([0.4, -0.1], [0.85, -0.42], [0.74, -0.1], [0.85, 0.22]).fill(0xfacc15).outline(edge, 1);
  pen
    .shape([-0.24, -0.36], [-0.06, -0.66, 0.3, -0.56], [0.26, -0.36])
    .fill(0xfacc15)
    .outline(edge, 1);
  pen.ellipse(-0.06, -0.06, 0.54, 0.42).fill(0x0ea5e9).outline(edge);
  // The control point at y 0.52 lies below the body, but the curve only goes halfway to it: 0.25 *
  // 0.14 + 0.5 * 0.52 + 0.25 * 0.14 = 0.33, within the body's lower edge at 0.36.
  pen.shape([-0.4, 0.14], [-0.06, 0.22, 0.3, 0.14], [-0.04, 0.52, -0.4, 0.14]).fill(0xfde68a);
  // The strap begins under the lens, which is drawn next and hides its end.
  pen.line([-0.2, -0.14], [0.16, -0.2, 0.45, -0.18]).outline(edge, 2);
  pen.disc(-0.3, -0.12, 0.19).fill(0xffffff).outline(edge, 2);
  pen.disc(-0.34, -0.1, 0.09).fill(0x1f2937);
  pen.disc(-0.37, -0.14, 0.035).fill(0xffffff);
  pen.ellipse(-0.52, 0.12, 0.08, 0.06, -25).fill(0xf87171);
}

/** In a sun hat with an ear of wheat. */
export function farmhand(pen: ItemPen): void {
  const edge = 0xb45309;
  const brown = 0x92400e;
  pen.box(-0.36, -0.02, 0.72, 0.62, 0.16).fill(0xfacc15).outline(edge);
  pen
    .shape([-0.35, 0.1], [-0.3, -0.02, -0.2, -0.02], [-0.1, 0.3, -0.16, 0.59], [-0.34, 0.59])
    .fill(brown);
  // The left panel with the sign of every x turned; change both together to keep them even.
  pen
    .shape([0.35, 0.1], [0.3, -0.02, 0.2, -0.02], [0.1, 0.3, 0.16, 0.59], [0.34, 0.59])
    .fill(brown);
  pen.disc(0, 0.28, 0.06).fill(0xfef08a);
  pen.disc(0, -0.26, 0.31).fill(0xfcd9b6).outline(edge, 1);
  drawEyes(pen, 0, -0.26, 0.26, 0.055);
  pen.line([-0.12, -0.14], [0, -0.04, 0.12, -0.14]).outline(brown, 1.3);
  pen.shape([-0.26, -0.46], [-0.24, -0.9, 0, -0.88], [0.24, -0.9, 0.26, -0.46]).fill(edge);
  // After the crown, since it covers the straight seam at y -0.46 where the crown closes.
  pen.ellipse(0, -0.47, 0.42, 0.11).fill(brown);
}

/** In a round suit with a ladybird's wings. */
export function pilot(pen: ItemPen): void {
  const edge = 0x64748b;
  pen.ellipse(-0.5, 0.12, 0.26, 0.36, 30).ellipse(0.5, 0.12, 0.26, 0.36, -30).fill(0xef4444);
  // Only lays the four spots; the fill that follows paints them together.
  pen.disc(-0.58, 0, 0.07).disc(-0.52, 0.26, 0.06).disc(0.58, 0, 0.07).disc(0.52, 0.26, 0.06);
  pen.fill(0xffffff);
  pen.box(-0.36, -0.04, 0.72, 0.64, 0.24).fill(0xf8fafc).outline(edge);
  pen.box(-0.35, 0.3, 0.7, 0.12).fill(0x84cc16);
  pen.disc(-0.1, 0.18, 0.06).fill(0xef4444);
  pen.disc(0.1, 0.18, 0.06).fill(0x3b82f6);
  pen.disc(0, -0.34, 0.41).fill(0x7c3aed);
  // Smaller and set 0.04 lower than the hood, so 0.16 u of the hood shows above the face and 0.08
  // u below.
  pen.disc(0, -0.3, 0.29).fill(0xfcd9b6);
  drawEyes(pen, 0, -0.32, 0.26, 0.055);
  pen.line([-0.11, -0.2], [0, -0.1, 0.11, -0.2]).outline(0x92400e, 1.3);
}

/** A round green face with leaves for ears. */
export function vur(pen: ItemPen): void {
  const edge = 0x4d7c0f;
  pen
    .shape([-0.44, -0.4], [-0.6, -0.62, -0.42, -0.69], [-0.14, -0.66, -0.16, -0.5])
    .shape([0.44, -0.4], [0.6, -0.62, 0.42, -0.69], [0.14, -0.66, 0.16, -0.5])
    .fill(0x84cc16)
    .outline(edge);
  // Hides the inner ends of the leaves, which lie within its radius of 0.62.
  pen.disc(0, 0, 0.62).fill(0x84cc16).outline(edge);
  pen.disc(-0.26, -0.18, 0.14).disc(0.26, -0.18, 0.14).fill(0xffffff);
  pen.disc(-0.24, -0.16, 0.075).disc(0.24, -0.16, 0.075).fill(0x1f2937);
  pen.ellipse(0, 0.1, 0.24, 0.17).fill(0x65a30d);
  pen.ellipse(-0.08, 0.1, 0.035, 0.06).ellipse(0.08, 0.1, 0.035, 0.06).fill(0x365314);
  pen.line([-0.2, 0.34], [0, 0.48, 0.2, 0.34]).outline(0x365314, 1.5);
}
