/*
 * Paints objects and tools, each from a few layers laid back to front on the given pen. Three of
 * them also take the world's decor: it gives their main colour, and its `sticker` flag picks
 * strong ink outlines or faint white ones. The others use fixed colours and need only the pen.
 * Handles, hoses and legs are laid early, so that the bodies painted later hide their ends.
 */
import type { WorldDecor } from '../world-decor.ts';
import type { ItemPen } from './pen.ts';

/** What people make and use. Ball, box and gem take the theme's colours, and its outlines. */

export function ball(pen: ItemPen, { theme, sticker, ink }: WorldDecor): void {
  pen.disc(0, 0, 1).fill(theme.itemBall);
  // The outline must directly follow the fill to go round the ball; only then is the highlight
  // laid, as a path of its own. Both branches keep this order.
  if (sticker) pen.outline(ink, 2.5).disc(-0.3, -0.3, 0.22).fill(0xffffff, 0.6);
  else pen.outline(0xffffff, 2, 0.5).disc(-0.3, -0.3, 0.25).fill(0xffffff, 0.4);
}

export function box(pen: ItemPen, { theme, sticker, ink }: WorldDecor): void {
  // The corner radius is in item units, on a box 2 wide: sticker boxes are rounder.
  const corner = sticker ? 0.44 : 0.315;
  pen.box(-1, -1, 2, 2, corner).fill(theme.itemBox);
  if (sticker) pen.outline(ink, 2.5).box(-1, -0.3, 2, 0.158).fill(ink, 0.35);
  else pen.outline(0xffffff, 2, 0.4).box(-1, -0.3, 2, 0.126).fill(0xffffff, 0.3);
}

export function gem(pen: ItemPen, { theme, sticker, ink }: WorldDecor): void {
  pen.shape([0, -1], [1, 0], [0, 1], [-1, 0]).fill(theme.itemGem);
  // Each branch outlines the diamond before it lays the bright facet, or the stroke would not go
  // round the diamond alone.
  if (sticker) {
    pen.outline(ink, 2.5);
    pen.shape([0, -0.75], [0.3, -0.2], [0, 0], [-0.3, -0.2]).fill(0xffffff, 0.5);
  } else {
    pen.outline(0xffffff, 2, 0.7);
    pen.shape([0, -0.8], [0.3, -0.25], [0, 0], [-0.3, -0.25]).fill(0xffffff, 0.45);
  }
}

export function basket(pen: ItemPen): void {
  const edge = 0x451a03;
  // The lighter rim keeps the handle in sight on a dark floor.
  const handle = () => pen.line([-0.75, -0.05], [0, -0.95, 0.75, -0.05]);
  // The same curve is stroked twice: width 4.6 under width 3 leaves a rim of 0.8 on each side.
  handle().outline(0xc2410c, 4.6);
  handle().outline(edge, 3);
  pen
    .shape([-0.85, 0], [0.85, 0], [0.76, 0.85, 0.5, 0.85], [-0.5, 0.85], [-0.76, 0.85, -0.85, 0])
    .fill(0x92400e)
    .outline(edge);
  pen
    .line([-0.78, 0.36], [0, 0.48, 0.78, 0.36])
    .line([-0.7, 0.6], [0, 0.72, 0.7, 0.6])
    .outline(0xc2410c, 1.6);
  // The opening covers the flat top of the basket and both ends of the handle, so it comes last.
  pen.ellipse(0, 0, 0.85, 0.18).fill(0xc2410c).outline(edge);
}

export function vase(pen: ItemPen): void {
  const dark = 0x0c4a6e;
  // The outline runs clockwise from the upper left, and the left half repeats the right with x
  // negated. A change to one side needs the same change on the other.
  pen
    .shape(
      [-0.22, -0.86],
      [0.22, -0.86],
      [0.16, -0.5, 0.24, -0.42],
      [0.66, -0.24, 0.66, 0.24],
      [0.62, 0.76, 0.28, 0.88],
      [-0.28, 0.88],
      [-0.62, 0.76, -0.66, 0.24],
      [-0.66, -0.24, -0.24, -0.42],
      [-0.16, -0.5, -0.22, -0.86],
    )
    .fill(0x38bdf8)
    .outline(dark);
  pen.box(-0.24, -0.54, 0.48, 0.13, 0.05).fill(0xfde047);
  pen.ellipse(-0.34, 0.12, 0.1, 0.28, 10).fill(0xffffff, 0.35);
  // Opening and foot hide the straight cuts at the top and bottom of the body.
  pen.ellipse(0, -0.86, 0.28, 0.07).fill(dark);
  pen.box(-0.32, 0.84, 0.64, 0.13, 0.05).fill(dark);
}

export function bone(pen: ItemPen): void {
  const edge = 0xca8a04;
  const cream = 0xfef9c3;
  // The chain stays on the twin pen, so two discs give four knobs, and the pen returned paints all
  // of them.
  const knobs = () => pen.twin.disc(0.55, -0.3, 0.24).disc(0.55, 0.3, 0.24);
  // The outlines lie beneath all fills, so that bar and knobs grow together.
  pen.box(-0.6, -0.2, 1.2, 0.4).outline(edge, 3);
  knobs().outline(edge, 3);
  pen.box(-0.6, -0.2, 1.2, 0.4).fill(cream);
  knobs().fill(cream);
  pen.box(-0.42, -0.12, 0.84, 0.09, 0.045).fill(0xffffff);
}

export function wateringCan(pen: ItemPen): void {
  const edge = 0x0369a1;
  // The handle's ends at y -0.12 lie just below the can's top at -0.15, so the can painted later
  // hides them. The same holds for the root of the spout.
  pen.line([-0.4, -0.12], [-0.3, -0.62, 0.2, -0.54], [0.3, -0.3, 0.24, -0.12]).outline(edge, 3);
  pen.shape([0.3, 0.3], [0.3, 0.02], [0.74, -0.4], [0.86, -0.28]).fill(0x0ea5e9).outline(edge);
  // Turned 45 degrees to lie along the slanted end of the spout.
  pen.ellipse(0.82, -0.36, 0.2, 0.09, 45).fill(0x7dd3fc).outline(edge, 1);
  pen.box(-0.55, -0.15, 0.95, 0.7, 0.12).fill(0x38bdf8).outline(edge);
  pen.box(-0.42, -0.02, 0.1, 0.4, 0.05).fill(0xffffff, 0.35);
  // The drops reach x 1.12, a little beyond the usual 1 u.
  pen.disc(1.02, -0.1, 0.07).disc(1.05, 0.14, 0.07).fill(0xbae6fd);
}

export function milk(pen: ItemPen): void {
  const edge = 0x94a3b8;
  pen.shape([-0.4, -0.35], [-0.2, -0.62], [0.2, -0.62], [0.4, -0.35]).fill(0xf1f5f9).outline(edge);
  pen.box(-0.4, -0.35, 0.8, 1.15, 0.06).fill(0xf8fafc).outline(edge);
  // The cap reaches down to y -0.6 and so overlaps the bottle's upper edge at -0.62.
  pen.box(-0.16, -0.78, 0.32, 0.18, 0.05).fill(0x3b82f6).outline(0x1d4ed8, 1);
  pen.disc(0, 0.24, 0.24).fill(0x60a5fa, 0.7);
  pen.box(-0.31, -0.24, 0.09, 0.9, 0.045).fill(0xffffff, 0.9);
}

export function firstAidKit(pen: ItemPen): void {
  const edge = 0x94a3b8;
  pen.line([-0.25, -0.48], [-0.25, -0.58], [0.25, -0.58], [0.25, -0.48]).outline(0xcbd5e1, 3);
  pen.box(-0.7, -0.5, 1.4, 1, 0.14).fill(0xf8fafc).outline(edge);
  pen.line([-0.68, -0.24], [0.68, -0.24]).outline(edge, 1);
  // Both bars are centred on (0, 0.1) and 0.56 long, and one fill joins them into an even cross.
  pen.box(-0.1, -0.18, 0.2, 0.56).box(-0.28, 0, 0.56, 0.2).fill(0xdc2626);
}

export function fireExtinguisher(pen: ItemPen): void {
  const dark = 0x334155;
  // A pale rim keeps the dark parts in sight on a dark floor.
  const rim = 0x94a3b8;
  // The hose starts behind the valve, which is painted later and hides that end. It is stroked
  // twice, which leaves 0.7 of the pale rim on each side.
  const hose = () => pen.line([0.1, -0.52], [0.6, -0.52, 0.6, -0.1], [0.6, 0.2, 0.56, 0.3]);
  hose().outline(rim, 4.4);
  hose().outline(0x1f2937, 3);
  pen.box(-0.4, -0.35, 0.8, 1.1, 0.26).fill(0xdc2626).outline(0x991b1b);
  pen.box(-0.14, -0.6, 0.28, 0.26).fill(dark).outline(rim, 0.8);
  pen
    .box(-0.36, -0.82, 0.56, 0.13, 0.06)
    .box(-0.32, -0.64, 0.46, 0.12, 0.05)
    .fill(dark)
    .outline(rim, 0.8);
  pen.box(-0.24, 0.02, 0.48, 0.38, 0.06).fill(0xffffff, 0.85);
  pen.disc(0, 0.21, 0.1).fill(0xdc2626);
}

export function shovel(pen: ItemPen): void {
  const edge = 0x5b270a;
  pen.box(-0.08, -0.84, 0.16, 1.1).fill(0x92400e).outline(edge, 1);
  pen.box(-0.26, -0.98, 0.52, 0.18, 0.08).fill(0x78350f).outline(edge, 1);
  // The blade overlaps the shaft, which runs down to y 0.26, by 0.1.
  pen
    .shape([-0.34, 0.16], [0.34, 0.16], [0.46, 0.66, 0, 0.98], [-0.46, 0.66, -0.34, 0.16])
    .fill(0xcbd5e1)
    .outline(0x64748b);
  pen.line([0, 0.3], [0, 0.6]).outline(0x64748b, 1.2);
}

export function candy(pen: ItemPen): void {
  // The wrapper ends start at x 0.4, inside the sweet's radius of 0.55, so the disc must follow to
  // cover the points.
  pen.twin.shape([0.4, 0], [0.9, -0.4], [0.78, 0], [0.9, 0.4]).fill(0xf472b6).outline(0xbe185d);
  pen.disc(0, 0, 0.55).fill(0xfb7185).outline(0xbe185d);
  // The swirl is an open path, painted by the wide outline below and never filled.
  pen.line(
    [-0.3, 0.1],
    [-0.3, -0.32, 0.08, -0.3],
    [0.36, -0.22, 0.26, 0.08],
    [0.12, 0.3, -0.04, 0.12],
  );
  pen.outline(0xfecdd3, 2.5);
  pen.disc(-0.26, -0.28, 0.09).fill(0xffffff, 0.8);
}

export function table(pen: ItemPen): void {
  const edge = 0x5b270a;
  // The inner legs are darker and end at y 0.52, the outer ones at 0.7, so the inner pair seems to
  // stand farther back. The top covers the upper ends of both pairs.
  pen.twin.box(0.38, -0.1, 0.14, 0.62).fill(0x7c2d12).outline(edge, 1);
  pen.twin.box(0.59, -0.1, 0.17, 0.8).fill(0x92400e).outline(edge, 1);
  pen.box(-0.85, -0.35, 1.7, 0.3, 0.06).fill(0xb45309).outline(edge);
  pen.box(-0.76, -0.29, 1.52, 0.07, 0.03).fill(0xfcd34d, 0.5);
}

export function medal(pen: ItemPen): void {
  // The two ribbons cross, blue over red, and their lower ends vanish behind the disc, whose top
  // is at y -0.35.
  pen.shape([-0.48, -0.9], [-0.14, -0.9], [0.12, -0.2], [-0.2, -0.1]).fill(0xef4444);
  pen.shape([0.48, -0.9], [0.14, -0.9], [-0.12, -0.2], [0.2, -0.1]).fill(0x3b82f6);
  pen.disc(0, 0.2, 0.55).fill(0xfacc15).outline(0xb45309);
  pen.disc(0, 0.2, 0.36).fill(0xfde047);
  pen.star(0, 0.2, 5, 0.26, 0.11).fill(0xb45309);
}

export function coin(pen: ItemPen): void {
  pen.disc(0, 0, 0.55).fill(0xfacc15).outline(0xb45309);
  // Outlined without a fill, so this is just a ring on the face of the coin.
  pen.disc(0, 0, 0.4).outline(0xd97706);
  pen.star(0, 0, 5, 0.26, 0.11).fill(0xd97706);
  pen.disc(-0.26, -0.28, 0.08).fill(0xffffff, 0.8);
}

export function bomb(pen: ItemPen): void {
  // The neck goes first: the round body starts at y -0.4 and covers its lower end at -0.32.
  pen.box(-0.13, -0.52, 0.26, 0.2, 0.04).fill(0x4b5563);
  pen.disc(0, 0.15, 0.55).fill(0x1f2937).outline(0x030712);
  pen.ellipse(-0.22, -0.08, 0.17, 0.11, -40).fill(0xffffff, 0.4);
  pen.line([-0.3, 0.48], [0, 0.68, 0.3, 0.48]).outline(0x9ca3af, 1, 0.7);
  pen.line([0, -0.52], [0.06, -0.74, 0.28, -0.62]).outline(0x9ca3af, 2);
  // The spark covers the tip of the fuse, and the smaller, paler disc on top makes its core.
  pen.disc(0.34, -0.62, 0.14).fill(0xfbbf24);
  pen.disc(0.34, -0.62, 0.07).fill(0xfef3c7);
}
