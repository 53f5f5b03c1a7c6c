/*
 * Paints the characters as layered pictures, each on the pen it is given. What sticks out behind,
 * such as tails, ears or wings, is laid first, then body and head hide its roots, and held things
 * mostly come near the end. Paired parts centred on x = 0 go through `pen.twin`; parts off that
 * axis are placed by hand. Some eyes and smiles come from the shared face helpers, which paint at
 * once, so they must be called after the head.
 */
import { drawEyes, drawFace } from './faces.ts';
import type { ItemPen } from './pen.ts';

/** The characters who live in Bexi's world: each has a job and the things it needs for that. */

/** A plump red bird with a letter in its beak. */
export function messenger(pen: ItemPen): void {
  const edge = 0x7f1d1d;
  const red = 0xdc2626;
  const wing = 0xb91c1c;
  const cream = 0xfef3c7;
  // Two crest tufts and the tail share one fill and outline. They come before the body, which
  // covers their roots: the head reaches up to y -0.6, the tufts start at about -0.54.
  pen
    .shape([-0.14, -0.54], [-0.22, -0.78, 0, -0.82], [0.02, -0.66, 0, -0.52])
    .shape([-0.04, -0.54], [0, -0.72, 0.2, -0.72], [0.18, -0.54, 0.04, -0.46])
    .shape([0.3, 0.04], [0.5, -0.16, 0.58, -0.14], [0.6, 0.1, 0.36, 0.34])
    .fill(wing)
    .outline(edge, 1);
  // Head and body grow together: their outlines lie beneath both.
  const body = () => pen.disc(-0.1, -0.28, 0.32).ellipse(0.06, 0.15, 0.43, 0.41);
  // `body` is called once per paint: the fill covers the inner half of the wide stroke, and with
  // it the line where head and body cross.
  body().outline(edge, 2.4);
  body().fill(red);
  pen.ellipse(-0.08, 0.24, 0.26, 0.29, 12).fill(cream);
  // The wing is only laid here; the next statement fills and outlines it.
  pen.shape(
    [0.02, 0.02],
    [0.3, -0.12, 0.5, 0.08],
    [0.4, 0.4, 0.16, 0.34],
    [0.02, 0.26, 0.02, 0.02],
  );
  pen.fill(wing).outline(edge, 1);
  // A single eye, as the bird is seen from the side: white, pupil and glint are stacked from large
  // to small, so their order matters.
  pen.disc(-0.17, -0.32, 0.14).fill(0xffffff);
  pen.disc(-0.2, -0.31, 0.085).fill(0x1f2937);
  pen.disc(-0.23, -0.34, 0.03).fill(0xffffff);
  pen.line([-0.26, -0.5], [-0.16, -0.55, -0.07, -0.49]).outline(0x450a0a, 1.2);
  pen
    .shape([-0.58, -0.14], [-0.2, -0.08], [-0.24, 0.18], [-0.62, 0.12])
    .fill(cream)
    .outline(edge, 1);
  // The flap of the envelope: a V from the letter's upper corners to a point near its middle.
  pen.line([-0.57, -0.13], [-0.41, 0.05], [-0.21, -0.07]).outline(edge, 1);
  pen
    .shape([-0.38, -0.34], [-0.54, -0.28, -0.56, -0.16], [-0.42, -0.12, -0.34, -0.16])
    .fill(0xf59e0b);
}

/** A grey squirrel with a seedling. */
export function gardener(pen: ItemPen): void {
  const edge = 0x475569;
  const fur = 0xa8b3c2;
  // The tail is a thick stroke, not a filled figure. Its six-number step is a curve with two
  // control points, and the last step curls the tip. The body painted next hides its lower end.
  pen
    .line([0, 0.54], [-0.68, 0.7, -0.8, 0, -0.54, -0.34], [-0.4, -0.52, -0.26, -0.36])
    .outline(0x64748b, 6);
  pen.line([-0.2, 0.52], [-0.62, 0.52, -0.68, 0, -0.5, -0.3]).outline(0x94a3b8, 1.5);
  pen.ellipse(0.08, 0.38, 0.33, 0.36).fill(0x94a3b8).outline(edge);
  pen.ellipse(0.04, 0.44, 0.18, 0.24).fill(0xcbd5e1);
  // This head is centred on x = 0.08, while `twin` mirrors around 0. The ears are therefore placed
  // one by one, 0.22 to each side, with opposite tilts.
  pen
    .ellipse(-0.14, -0.58, 0.1, 0.15, -12)
    .ellipse(0.3, -0.58, 0.1, 0.15, 12)
    .fill(fur)
    .outline(edge);
  pen.ellipse(0.08, -0.22, 0.43, 0.37).fill(fur).outline(edge);
  pen.disc(-0.08, -0.28, 0.14).disc(0.24, -0.28, 0.14).fill(0xffffff);
  // Pupils land at x -0.06 and 0.22, each 0.02 nearer the middle than its white.
  drawEyes(pen, 0.08, -0.26, 0.28, 0.085);
  // Teeth go before the muzzle, which reaches down to y 0.03 and leaves only their lower part in
  // sight.
  pen.box(0.04, -0.02, 0.09, 0.12, 0.03).fill(0xffffff);
  pen.ellipse(0.08, -0.06, 0.17, 0.09).fill(0xcbd5e1);
  pen.ellipse(0.08, -0.12, 0.06, 0.045).fill(0x1f2937);
  pen.line([0.34, 0.6], [0.34, 0.32]).outline(0x15803d, 1.6);
  pen
    .shape([0.34, 0.36], [0.12, 0.36, 0.14, 0.18], [0.32, 0.16, 0.34, 0.36])
    .shape([0.34, 0.36], [0.34, 0.14, 0.52, 0.12], [0.56, 0.32, 0.34, 0.36])
    .fill(0x22c55e)
    .outline(0x15803d, 0.8);
  // The paw is painted last, over the stem, so that it seems to hold it.
  pen.ellipse(0.3, 0.52, 0.12, 0.08, -15).fill(fur).outline(edge, 1);
}

/** A lion cub behind its drum. */
export function drummer(pen: ItemPen): void {
  const edge = 0xb45309;
  const gold = 0xfbbf24;
  pen.ellipse(0, 0.38, 0.45, 0.36).fill(0xf59e0b).outline(edge);
  // Ears precede the head, which covers their lower inner parts.
  pen.twin.disc(0.37, -0.58, 0.18).fill(gold).outline(edge);
  pen.twin.disc(0.37, -0.58, 0.09).fill(0xd97706);
  pen.ellipse(0, -0.24, 0.5, 0.44).fill(gold).outline(edge);
  // The first tuft of a mane.
  pen
    .shape(
      [-0.2, -0.6],
      [-0.24, -0.8, -0.06, -0.72],
      [0, -0.84, 0.08, -0.72],
      [0.26, -0.78, 0.2, -0.6],
      [0.1, -0.46, 0, -0.54],
      [-0.1, -0.44, -0.2, -0.6],
    )
    .fill(0xd97706);
  pen.ellipse(0, -0.06, 0.22, 0.15).fill(0xfef3c7);
  drawEyes(pen, 0, -0.26, 0.48, 0.085, 0x7c2d12);
  pen.ellipse(0, -0.13, 0.08, 0.055).fill(0xfb7185);
  pen.line([-0.08, -0.02], [-0.04, 0.03, 0, -0.03], [0.04, 0.03, 0.08, -0.02]).outline(0x7c2d12, 1);
  pen.shape([-0.3, 0.36], [0.3, 0.36], [0.26, 0.72], [-0.26, 0.72]).fill(0xfb7185).outline(edge, 1);
  // The drumhead is as wide as the drum's top and centred on that edge, so it hides the straight
  // cut. The sticks follow because their tips rest on it.
  pen.ellipse(0, 0.36, 0.3, 0.1).fill(0xfef3c7).outline(edge, 1);
  pen.twin.line([0.5, 0.2], [0.1, 0.35]).outline(0x7c2d12, 1.6);
}

/** A small fish with diving goggles. */
export function diver(pen: ItemPen): void {
  const edge = 0x075985;
  const yellow = 0xfacc15;
  // Tail and top fin start inside the body's ellipse, which is painted over their roots.
  pen
    .shape(
      [0.4, -0.08],
      [0.6, -0.4, 0.85, -0.42],
      [0.72, -0.08, 0.85, 0.26],
      [0.6, 0.24, 0.4, -0.08],
    )
    .shape([-0.24, -0.38], [-0.06, -0.68, 0.28, -0.58], [0.22, -0.48, 0.28, -0.3])
    .fill(yellow)
    .outline(edge, 1);
  pen.ellipse(-0.06, -0.06, 0.54, 0.44).fill(0x0ea5e9).outline(edge);
  pen.shape(
    [-0.46, 0.14],
    [-0.06, 0.2, 0.34, 0.14],
    [0.16, 0.36, -0.06, 0.36],
    [-0.28, 0.36, -0.46, 0.14],
  );
  pen.fill(0xfde68a);
  // The goggle strap starts under the lens, so the lens must be painted after it; the other end
  // stops at the edge of the body.
  pen.line([-0.2, -0.12], [0.16, -0.2, 0.46, -0.16]).outline(yellow, 1.6);
  pen.disc(-0.28, -0.12, 0.2).fill(0xffffff).outline(yellow, 1.8);
  pen.disc(-0.32, -0.1, 0.1).fill(0x1f2937);
  pen.disc(-0.36, -0.14, 0.035).fill(0xffffff);
  pen.ellipse(-0.52, 0.12, 0.09, 0.06, -25).fill(0xf87171);
  pen.ellipse(0.08, 0.04, 0.14, 0.08, 20).fill(edge, 0.5);
}

/** A farmhand in a sun hat with a sunflower. */
export function farmhand(pen: ItemPen): void {
  const edge = 0xb45309;
  const brown = 0x92400e;
  const yellow = 0xfacc15;
  pen.box(-0.36, -0.02, 0.72, 0.62, 0.2).fill(yellow).outline(edge);
  pen.twin
    .shape(
      [0.19, 0],
      [0.35, 0.02, 0.35, 0.18],
      [0.35, 0.4],
      [0.35, 0.58, 0.16, 0.58],
      [0.08, 0.3, 0.19, 0],
    )
    .fill(brown);
  pen.disc(0, 0.34, 0.06).fill(0xfef08a);
  pen.disc(0, -0.24, 0.34).fill(0xfcd9b6).outline(edge, 1);
  drawFace(pen, -0.26);
  // The hat covers the top of the head, so it follows the face. Its brim ends at y -0.35, just
  // above the eyes, whose tops are at -0.32.
  pen.box(-0.28, -0.9, 0.56, 0.46, 0.24).fill(edge);
  pen.ellipse(0, -0.48, 0.42, 0.13).fill(brown);
  // Six petals lie 60 degrees apart on a circle of 0.1 around (0.18, -0.6). They stay unpainted
  // until the fill after the loop; the disc laid after that fill starts a new path, so only the
  // heart turns brown.
  for (let k = 0; k < 6; k++) {
    const angle = (k * Math.PI) / 3;
    pen.disc(0.18 + 0.1 * Math.cos(angle), -0.6 + 0.1 * Math.sin(angle), 0.06);
  }
  pen.fill(yellow).disc(0.18, -0.6, 0.07).fill(brown);
}

/** A pilot in a round suit with a ladybird's wings. */
export function pilot(pen: ItemPen): void {
  const edge = 0x64748b;
  // The twin mirrors the tilt as well as the place: -30 degrees on the right becomes 30 on the
  // left.
  pen.twin.ellipse(0.52, 0.14, 0.25, 0.36, -30).fill(0xef4444);
  // `disc` returns the pen it was called on, so both discs are mirrored and four spots appear.
  pen.twin.disc(0.6, 0.02, 0.07).disc(0.54, 0.28, 0.06).fill(0xffffff);
  pen.box(-0.36, -0.04, 0.72, 0.64, 0.26).fill(0xf8fafc).outline(edge);
  pen.box(-0.35, 0.32, 0.7, 0.11).fill(0x84cc16);
  pen.disc(-0.1, 0.2, 0.055).fill(0xef4444);
  pen.disc(0.1, 0.2, 0.055).fill(0x3b82f6);
  pen.twin.line([0.14, -0.6], [0.24, -0.72]).outline(0x7c3aed, 1.4);
  pen.twin.disc(0.26, -0.72, 0.07).fill(0xef4444);
  pen.disc(0, -0.28, 0.38).fill(0x7c3aed);
  // The face is smaller than the helmet and sits 0.04 lower, which leaves a rim of 0.13 above and
  // 0.05 below.
  pen.disc(0, -0.24, 0.29).fill(0xfcd9b6);
  drawFace(pen, -0.27);
}

/** A round green face, mostly snout, with leaves for ears. */
export function vur(pen: ItemPen): void {
  const edge = 0x4d7c0f;
  const dark = 0x365314;
  // Leaves go first, as their roots at (0.28, -0.48) lie within the head's radius of 0.62.
  pen.twin
    .shape([0.28, -0.48], [0.34, -0.72, 0.6, -0.66], [0.6, -0.42, 0.28, -0.48])
    .fill(0x65a30d)
    .outline(edge, 1);
  pen.disc(0, 0, 0.62).fill(0x84cc16).outline(edge);
  pen.twin.disc(0.22, -0.26, 0.15).fill(0xffffff);
  drawEyes(pen, 0, -0.24, 0.4, 0.085);
  pen.ellipse(0, 0.2, 0.46, 0.26).fill(0x65a30d);
  pen.twin.ellipse(0.2, 0.08, 0.05, 0.035).fill(dark);
  pen.line([-0.24, 0.24], [0, 0.42, 0.24, 0.24]).outline(dark, 1.2);
}
