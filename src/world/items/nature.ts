/*
 * Paints small pictures of plants, food and other outdoor things, one per call, on the pen it is
 * given. Each function lays shapes, paints them with `fill` or `outline`, then goes on to the next
 * layer, so later layers cover earlier ones and the order of statements is the depth. The
 * functions keep no state between calls. Y grows downward, so negative values lie above the
 * middle.
 */
import type { ItemPen } from './pen.ts';

/** What grows, what can be eaten, and what lies in the open. */

export function carrot(pen: ItemPen): void {
  // Leaves come before the root: its top edge bulges up to y -0.36 and hides their lower ends at
  // -0.28 and -0.3.
  pen
    .shape([-0.3, -0.28], [-0.4, -0.9], [0.02, -0.3])
    .fill(0x16a34a)
    .shape([0.3, -0.28], [0.42, -0.86], [-0.02, -0.3])
    .fill(0x15803d)
    .shape([-0.16, -0.3], [0, -1], [0.16, -0.3])
    .fill(0x22c55e);
  pen
    .shape(
      [-0.55, -0.2],
      [-0.5, -0.42, 0, -0.36],
      [0.5, -0.42, 0.55, -0.2],
      [0.5, 0.4, 0.18, 0.86],
      [0, 1.04, -0.18, 0.86],
      [-0.5, 0.4, -0.55, -0.2],
    )
    .fill(0xfb923c)
    .outline(0xea580c);
  pen.shape([-0.36, -0.2], [-0.18, -0.24], [-0.06, 0.6], [-0.14, 0.6]).fill(0xffffff, 0.18);
  // These three ridges gather in one path and stay unseen until the outline below paints them
  // together.
  pen
    .line([0.5, 0.02], [0.24, 0.06])
    .line([-0.42, 0.26], [-0.2, 0.3])
    .line([0.3, 0.5], [0.12, 0.53]);
  pen.outline(0xea580c, 1.4);
}

export function egg(pen: ItemPen): void {
  pen.ellipse(0, 0, 0.55, 0.75).fill(0xfef9c3).outline(0xca8a04);
  pen.ellipse(-0.18, -0.25, 0.13, 0.22, 18).fill(0xffffff, 0.55);
}

export function flower(pen: ItemPen): void {
  pen.box(-0.063, 0, 0.126, 0.7, 0.06).fill(0x16a34a);
  pen.shape([0, 0.68], [0.3, 0.44, 0.72, 0.46], [0.5, 0.74, 0, 0.68]).fill(0x16a34a);
  // Petals go clockwise from the top, 72 degrees apart: k = 0 lands at (0, -0.45), k = 1 at about
  // (0.43, -0.14). Each reaches inward to 0.13 from the middle, so the centre disc of radius 0.22
  // must come last to cover their inner ends.
  for (let k = 0; k < 5; k++) {
    const angle = (k * 2 * Math.PI) / 5;
    pen
      .disc(0.45 * Math.sin(angle), -0.45 * Math.cos(angle), 0.32)
      .fill(0xec4899)
      .outline(0xbe185d);
  }
  pen.disc(0, 0, 0.22).fill(0xfde047).outline(0xca8a04);
}

export function apple(pen: ItemPen): void {
  const edge = 0x991b1b;
  // Three discs grown together: their outlines lie beneath all of them.
  const discs = () => {
    // The twin is a separate pen on the same graphics, so its two discs join the path of the
    // single disc below. Returning the plain pen keeps later shapes unmirrored.
    pen.twin.disc(0.24, -0.06, 0.67);
    return pen.disc(0, 0.1, 0.72);
  };
  // Outline first, then the same discs again for the fill, which covers the inner half of the
  // stroke and the lines where discs cross. Of the width 2.4, about 1.2 stays in sight.
  discs().outline(edge, 2.4);
  discs().fill(0xef4444);
  pen.line([-0.2, -0.62], [0, -0.44, 0.2, -0.62]).outline(edge);
  pen.ellipse(-0.5, -0.14, 0.12, 0.24, 22).fill(0xffffff, 0.4);
  pen.line([0, -0.48], [0, -0.7, 0.08, -0.8]).outline(0x713f12, 2.4);
  pen
    .shape([0.06, -0.6], [0.2, -0.9, 0.54, -0.82], [0.42, -0.54, 0.06, -0.6])
    .fill(0x22c55e)
    .outline(0x15803d, 1);
}

export function cherry(pen: ItemPen): void {
  const edge = 0x991b1b;
  // Both stalks meet at (0.12, -0.72), and their lower ends start inside the cherries, which are
  // painted over them.
  pen
    .line([-0.3, 0.2], [-0.2, -0.4, 0.12, -0.72])
    .line([0.35, 0.3], [0.4, -0.3, 0.12, -0.72])
    .outline(0x15803d, 2);
  pen.shape([0.1, -0.7], [0.3, -0.92, 0.62, -0.7], [0.4, -0.5, 0.1, -0.7]).fill(0x22c55e);
  pen.disc(-0.3, 0.36, 0.34).fill(0xdc2626).outline(edge);
  pen.disc(0.35, 0.45, 0.34).fill(0xef4444).outline(edge);
  pen.disc(-0.41, 0.25, 0.08).disc(0.24, 0.34, 0.08).fill(0xffffff, 0.7);
}

export function acorn(pen: ItemPen): void {
  pen.line([0, -0.3], [0.02, -0.46, 0.08, -0.52]).outline(0x451a03, 2.5);
  pen.ellipse(0, 0.2, 0.42, 0.5).fill(0xd97706).outline(0x92400e);
  pen.ellipse(-0.14, 0.24, 0.07, 0.2, 8).fill(0xffffff, 0.3);
  // The cap goes over the nut, whose top at y -0.3 would otherwise show above the cap's lower
  // edge.
  pen
    .shape([-0.48, 0], [-0.46, -0.4, 0, -0.4], [0.46, -0.4, 0.48, 0], [0, 0.14, -0.48, 0])
    .fill(0x78350f)
    .outline(0x451a03);
}

export function plant(pen: ItemPen): void {
  const edge = 0x15803d;
  pen.line([0, 0.15], [0, -0.5]).outline(edge, 2.5);
  pen
    .shape([0, 0], [-0.5, 0, -0.56, -0.46], [-0.1, -0.44, 0, 0])
    .shape([0, -0.06], [0.5, -0.06, 0.56, -0.52], [0.1, -0.5, 0, -0.06])
    .fill(0x22c55e)
    .outline(edge);
  pen
    .shape([0, -0.34], [-0.34, -0.64, 0, -0.98], [0.34, -0.64, 0, -0.34])
    .fill(0x4ade80)
    .outline(edge);
  pen
    .shape([-0.36, 0.2], [0.36, 0.2], [0.26, 0.72], [-0.26, 0.72])
    .fill(0xc2410c)
    .outline(0x7c2d12);
  // The rim spans y 0.08 to 0.26, so it hides both the pot's top edge at 0.2 and the foot of the
  // stem at 0.15.
  pen.box(-0.44, 0.08, 0.88, 0.18, 0.06).fill(0xea580c).outline(0x7c2d12);
}

export function weed(pen: ItemPen): void {
  const edge = 0x15803d;
  pen.line([0, 0.7], [0, -0.6]).outline(edge, 2);
  pen.twin.shape([0, 0.7], [0.6, 0.26], [0.02, 0.24]).fill(0x22c55e).outline(edge, 1);
  pen.twin.shape([0, 0.3], [0.52, -0.2], [0.02, -0.16]).fill(0x4ade80).outline(edge, 1);
  pen.disc(0, -0.67, 0.22).fill(0xfef08a, 0.9);
}

export function nest(pen: ItemPen): void {
  pen
    .shape([-0.95, -0.1], [-0.86, 0.85, 0, 0.85], [0.86, 0.85, 0.95, -0.1])
    .fill(0x92400e)
    .outline(0x5b270a);
  pen
    .line([-0.78, 0.3], [0, 0.56, 0.7, 0.34])
    .line([-0.62, 0.5], [0, 0.78, 0.6, 0.5])
    .outline(0xc2410c);
  // Centred on the bowl's straight top edge and just as wide, this ellipse turns the flat cut into
  // a round opening.
  pen.ellipse(0, -0.1, 0.95, 0.3).fill(0x7c2d12).outline(0x5b270a);
  pen.ellipse(0, -0.08, 0.72, 0.18).fill(0x451a03);
}

export function rock(pen: ItemPen): void {
  pen
    .shape(
      [-0.8, 0.3],
      [-0.86, -0.2, -0.4, -0.42],
      [0, -0.84, 0.44, -0.46],
      [0.92, -0.2, 0.85, 0.3],
      [0.8, 0.5, 0.4, 0.5],
      [-0.5, 0.5],
      [-0.78, 0.5, -0.8, 0.3],
    )
    .fill(0x94a3b8)
    .outline(0x475569, 2);
  pen
    .line([0.2, -0.5], [0.1, -0.2], [0.3, 0.05])
    .line([0.1, -0.2], [-0.1, -0.05])
    .outline(0x64748b);
  pen.ellipse(-0.38, -0.12, 0.2, 0.12, -30).fill(0xe2e8f0, 0.5);
}

export function shell(pen: ItemPen): void {
  pen
    .shape(
      [-0.12, 0.56],
      [-0.6, 0.3, -0.66, -0.1],
      [-0.58, -0.34, -0.38, -0.3],
      [-0.28, -0.55, -0.08, -0.46],
      [0, -0.6, 0.08, -0.46],
      [0.28, -0.55, 0.38, -0.3],
      [0.58, -0.34, 0.66, -0.1],
      [0.6, 0.3, 0.12, 0.56],
    )
    .fill(0xfde8d0)
    .outline(0xd6a06a);
  pen.ellipse(0, -0.08, 0.42, 0.26).fill(0xfda4af, 0.3);
  // The ribs fan out from the hinge and end lower towards the sides, as the scalloped edge does: x
  // = 0 ends at y -0.36, x = 0.5 at -0.235. The single outline after the loop paints all five.
  for (const x of [-0.5, -0.25, 0, 0.25, 0.5]) pen.line([0, 0.52], [x, -0.36 + 0.5 * x * x]);
  pen.outline(0xd6a06a, 1.2);
  pen.disc(0, 0.52, 0.1).fill(0xd6a06a);
}

export function fire(pen: ItemPen): void {
  pen
    .shape(
      [0, 0.7],
      [-0.5, 0.7, -0.46, 0.16],
      [-0.4, -0.2, -0.2, -0.3],
      [-0.16, -0.1, -0.06, -0.14],
      [-0.14, -0.6, 0.06, -0.85],
      [0.1, -0.5, 0.32, -0.24],
      [0.74, 0.4, 0, 0.7],
    )
    .fill(0xf97316)
    .outline(0xea580c);
  pen
    .shape([0, 0.6], [-0.34, 0.5, -0.2, 0.14], [-0.02, 0.1, 0.04, -0.22], [0.4, 0.3, 0, 0.6])
    .fill(0xfde047);
}

export function moon(pen: ItemPen): void {
  pen.disc(0, 0, 0.85).fill(0xfde68a).outline(0xd97706);
  pen.disc(-0.46, -0.46, 0.13).disc(0.52, -0.36, 0.1).disc(0.42, 0.52, 0.14).fill(0xfcd34d, 0.85);
  pen.twin.line([0.14, -0.08], [0.3, 0.08, 0.46, -0.08]).outline(0xb45309, 2);
  pen.line([-0.24, 0.28], [0, 0.5, 0.24, 0.28]).outline(0xb45309, 2);
}

export function star(pen: ItemPen): void {
  pen.star(0, 0, 5, 0.85, 0.38).fill(0xfde047).outline(0xd97706);
  pen.disc(-0.14, -0.2, 0.1).fill(0xffffff, 0.7);
}
