import { drawEyes, drawMuzzle } from './faces.ts';
import type { ItemPen } from './pen.ts';

export function cow(pen: ItemPen): void {
  const dark = 0x1f2937;
  pen.ellipse(0, 0.25, 0.9, 0.6).fill(0xffffff).outline(dark);
  pen.ellipse(-0.6, 0.22, 0.18, 0.27, 12).ellipse(0.52, 0.46, 0.24, 0.18, -25).fill(dark);
  pen.twin.ellipse(0.6, -0.44, 0.21, 0.11, -20).fill(0xffffff).outline(dark);
  pen.ellipse(0, -0.35, 0.55, 0.45).fill(0xffffff).outline(dark);
  pen.twin
    .shape([0.42, -0.6], [0.52, -0.74, 0.4, -0.86], [0.36, -0.74, 0.24, -0.72])
    .fill(0xfde68a)
    .outline(0x78350f, 1);
  drawEyes(pen, 0, -0.42, 0.5, 0.09, dark);
  pen.ellipse(0, -0.1, 0.36, 0.2).fill(0xfecaca).outline(0xbe185d, 1);
  pen.twin.ellipse(0.13, -0.12, 0.04, 0.06).fill(0xbe185d);
}

export function cat(pen: ItemPen): void {
  const fur = 0xfb923c;
  const edge = 0xc2410c;
  const dark = 0x1f2937;
  pen.line([0.5, 0.5], [1.02, 0.56, 0.98, 0, 0.72, 0.02]).outline(0xea580c, 5);
  pen.ellipse(0, 0.2, 0.8, 0.55).fill(fur).outline(edge);
  pen.twin.ellipse(0.2, 0.64, 0.15, 0.09).fill(0xfecaca).outline(edge, 1);
  pen.twin.shape([0.48, -0.38], [0.5, -0.98], [0.06, -0.74]).fill(fur).outline(edge);
  pen.twin.shape([0.43, -0.5], [0.44, -0.88], [0.16, -0.73]).fill(0xfecaca);
  pen.disc(0, -0.3, 0.5).fill(fur).outline(edge);
  // Eyes closed in a smile.
  pen.twin.line([0.32, -0.3], [0.21, -0.46, 0.1, -0.3]).outline(dark, 1.6);
  drawMuzzle(pen, -0.1, dark);
  pen.twin.line([0.3, -0.17], [0.56, -0.22]).line([0.3, -0.1], [0.55, -0.07]).outline(dark, 1);
  pen.ellipse(0, -0.17, 0.07, 0.05).fill(0xfb7185);
}

export function dog(pen: ItemPen): void {
  const edge = 0x92400e;
  pen.line([0.55, 0.3], [0.82, 0.2, 0.74, -0.2]).outline(0xb45309, 5);
  pen.ellipse(0, 0.28, 0.8, 0.55).fill(0xd9a066).outline(edge);
  pen
    .ellipse(-0.3, 0.72, 0.17, 0.09)
    .ellipse(0.1, 0.72, 0.17, 0.09)
    .fill(0xf5e6d3)
    .outline(edge, 1);
  pen.disc(-0.12, -0.28, 0.52).fill(0xe0b07a).outline(edge);
  pen.ellipse(0.34, -0.3, 0.16, 0.36, -14).fill(0xb45309).outline(edge);
  pen.shape([-0.34, 0.06], [-0.34, 0.28, -0.22, 0.28], [-0.1, 0.28, -0.1, 0.06]).fill(0xfb7185);
  pen.ellipse(-0.24, -0.06, 0.28, 0.19).fill(0xf5e6d3);
  drawEyes(pen, -0.22, -0.36, 0.36, 0.085);
  pen.ellipse(-0.25, -0.16, 0.1, 0.07).fill(0x1f2937);
}

export function rabbit(pen: ItemPen): void {
  const edge = 0x64748b;
  pen.disc(0.84, 0.4, 0.2).fill(0xffffff).outline(edge);
  pen.ellipse(0, 0.15, 0.85, 0.7).fill(0xf1f5f9).outline(edge);
  pen.twin.ellipse(0.22, -0.95, 0.13, 0.45).fill(0xf8fafc).outline(edge);
  pen.twin.ellipse(0.22, -0.92, 0.06, 0.32).fill(0xfecaca);
  pen.disc(0, -0.22, 0.55).fill(0xf8fafc).outline(edge);
  pen.twin.ellipse(0.24, 0.76, 0.2, 0.1).fill(0xf8fafc).outline(edge, 1);
  drawEyes(pen, 0, -0.28, 0.44, 0.09, 0x0f172a);
  pen.ellipse(0, -0.13, 0.07, 0.05).fill(0xfb7185);
  drawMuzzle(pen, -0.03, edge);
}

export function fish(pen: ItemPen): void {
  const edge = 0x1e3a8a;
  pen
    .shape([0.4, 0], [0.6, -0.3, 0.85, -0.36], [0.72, 0, 0.85, 0.36], [0.6, 0.3, 0.4, 0])
    .fill(0x60a5fa)
    .outline(edge);
  pen
    .shape([-0.3, -0.28], [-0.12, -0.56, 0.24, -0.46], [0.2, -0.3, 0.24, -0.2])
    .fill(0x3b82f6)
    .outline(edge);
  pen.ellipse(-0.1, 0, 0.6, 0.35).fill(0x60a5fa).outline(edge);
  pen.line([-0.16, -0.2], [-0.04, 0, -0.16, 0.2]).outline(edge, 1.3);
  pen.line([-0.66, 0.1], [-0.56, 0.18, -0.46, 0.12]).outline(edge, 1.3);
  pen.disc(-0.42, -0.07, 0.12).fill(0xffffff);
  pen.disc(-0.44, -0.06, 0.065).fill(0x0f172a);
}

export function pigeon(pen: ItemPen): void {
  const edge = 0x64748b;
  pen.shape([0.5, 0.05], [0.95, -0.05], [0.9, 0.3], [0.5, 0.4]).fill(0x94a3b8).outline(edge);
  pen.ellipse(0, 0.2, 0.7, 0.5).fill(0xcbd5e1).outline(edge);
  pen.ellipse(-0.34, 0.06, 0.3, 0.17, 30).fill(0x34d399, 0.5);
  pen.shape([-0.76, -0.36], [-0.98, -0.22], [-0.76, -0.14]).fill(0xf59e0b);
  pen.disc(-0.45, -0.28, 0.34).fill(0xcbd5e1).outline(edge);
  pen
    .shape([-0.2, 0.12], [0.1, -0.2, 0.6, 0.1], [0.72, 0.2, 0.78, 0.34], [0.2, 0.62, -0.2, 0.12])
    .fill(0x94a3b8)
    .outline(edge, 1);
  pen.disc(-0.52, -0.34, 0.085).fill(0x1f2937);
  pen.disc(-0.55, -0.37, 0.03).fill(0xffffff);
}

export function butterfly(pen: ItemPen): void {
  const dark = 0x1f2937;
  const feelers = () => pen.twin.line([0, -0.45], [0.04, -0.76, 0.24, -0.8]);
  // The pink rim keeps the feelers in sight on a dark floor, as it does the body.
  feelers().outline(0xbe185d, 2.6);
  feelers().outline(dark, 1);
  pen.twin.ellipse(0.36, 0.38, 0.32, 0.4, -12).fill(0xfbbf24).outline(0xb45309);
  pen.twin.ellipse(0.44, -0.33, 0.42, 0.5, 22).fill(0xf472b6).outline(0xbe185d);
  pen.twin.disc(0.52, -0.48, 0.13).disc(0.42, 0.48, 0.09).fill(0xffffff, 0.7);
  pen.box(-0.08, -0.55, 0.16, 1.1, 0.08).fill(dark).outline(0xbe185d, 1);
}

interface BearColors {
  readonly body: number;
  readonly head: number;
  readonly innerEar: number;
  readonly muzzle: number;
  readonly nose: number;
  readonly edge: number;
}

function drawBear(pen: ItemPen, { body, head, innerEar, muzzle, nose, edge }: BearColors): void {
  pen.ellipse(0, 0.3, 0.85, 0.6).fill(body).outline(edge);
  pen.twin.ellipse(0.34, 0.74, 0.2, 0.12).fill(head).outline(edge, 1);
  pen.twin.disc(0.42, -0.7, 0.2).fill(head).outline(edge);
  pen.twin.disc(0.42, -0.7, 0.1).fill(innerEar);
  pen.disc(0, -0.35, 0.55).fill(head).outline(edge);
  pen.ellipse(0, -0.16, 0.27, 0.21).fill(muzzle);
  drawEyes(pen, 0, -0.42, 0.46, 0.08);
  pen.ellipse(0, -0.24, 0.1, 0.07).fill(nose);
  drawMuzzle(pen, -0.1, nose);
}

export const bearMom = (pen: ItemPen): void =>
  drawBear(pen, {
    body: 0x9a6a43,
    head: 0xa97a4f,
    innerEar: 0x7c4a26,
    muzzle: 0xf5e6d3,
    nose: 0x3b2415,
    edge: 0x5b3a1f,
  });

export const polarBear = (pen: ItemPen): void =>
  drawBear(pen, {
    body: 0xf1f5f9,
    head: 0xf8fafc,
    innerEar: 0xe2e8f0,
    muzzle: 0xe2e8f0,
    nose: 0x1f2937,
    edge: 0x94a3b8,
  });

export function panda(pen: ItemPen): void {
  const black = 0x1f2937;
  const white = 0xf8fafc;
  const edge = 0x334155;
  pen.ellipse(0, 0.3, 0.85, 0.6).fill(white).outline(edge);
  pen.twin.ellipse(0.58, 0.28, 0.2, 0.3, -25).fill(black);
  pen.twin.ellipse(0.32, 0.72, 0.2, 0.12).fill(black);
  // The pale rim keeps the ears in sight on a dark floor.
  pen.twin.disc(0.42, -0.7, 0.2).fill(black).outline(0x94a3b8, 1);
  pen.disc(-0.44, -0.72, 0.08).disc(0.4, -0.72, 0.08).fill(0x94a3b8, 0.5);
  pen.disc(0, -0.35, 0.55).fill(white).outline(edge);
  pen.twin.ellipse(0.23, -0.38, 0.14, 0.18, -20).fill(black);
  pen.twin.disc(0.21, -0.41, 0.055).fill(0xffffff);
  pen.ellipse(0, -0.18, 0.09, 0.06).fill(black);
  drawMuzzle(pen, -0.06, black);
}

/** Young animals are their parents, only smaller. */
const CUB = 0.72;

export const bearCub = (pen: ItemPen): void => bearMom(pen.smaller(CUB));
export const pandaCub = (pen: ItemPen): void => panda(pen.smaller(CUB));

export function frog(pen: ItemPen): void {
  const skin = 0x22c55e;
  const edge = 0x15803d;
  pen.twin.ellipse(0.55, 0.66, 0.3, 0.14).fill(0x16a34a);
  pen.ellipse(0, 0.25, 0.75, 0.55).fill(skin).outline(edge);
  pen.twin.disc(0.32, -0.48, 0.22).fill(skin).outline(edge);
  pen.ellipse(0, -0.12, 0.6, 0.45).fill(skin).outline(edge);
  pen.twin.disc(0.32, -0.47, 0.15).fill(0xffffff);
  pen.twin.disc(0.3, -0.46, 0.08).fill(0x0f172a);
  pen.line([-0.3, -0.06], [0, 0.22, 0.3, -0.06]).outline(edge, 1.8);
  pen.twin.disc(0.43, -0.06, 0.08).fill(0x86efac);
}

export function chick(pen: ItemPen): void {
  const edge = 0xca8a04;
  pen
    .line([-0.14, 0.6], [-0.14, 0.76], [-0.04, 0.76])
    .line([0.14, 0.6], [0.14, 0.76], [0.24, 0.76]);
  pen.outline(0xf97316, 2);
  pen.ellipse(0, 0.2, 0.6, 0.5).fill(0xfde047).outline(edge);
  pen.shape([0.36, -0.42], [0.62, -0.28], [0.36, -0.16]).fill(0xf97316);
  pen.disc(0, -0.3, 0.42).fill(0xfde047).outline(edge);
  pen.ellipse(-0.2, 0.24, 0.26, 0.17, 25).fill(0xfacc15).outline(edge, 1);
  pen.disc(0.16, -0.36, 0.085).fill(0x1f2937);
  pen.disc(0.13, -0.39, 0.03).fill(0xffffff);
}

export function piranha(pen: ItemPen): void {
  const edge = 0x7f1d1d;
  pen.shape([0.45, 0], [0.9, -0.42], [0.78, 0], [0.9, 0.42]).fill(0xb91c1c).outline(edge);
  pen.disc(0, 0, 0.6).fill(0xdc2626).outline(edge);
  pen.shape([-0.6, -0.02], [-0.2, 0.02, -0.02, 0.16], [-0.2, 0.36, -0.5, 0.34]).fill(edge);
  pen
    .shape([-0.56, -0.02], [-0.46, 0.14], [-0.38, 0])
    .shape([-0.36, 0.01], [-0.26, 0.16], [-0.18, 0.06])
    .shape([-0.48, 0.34], [-0.4, 0.2], [-0.32, 0.33])
    .shape([-0.3, 0.33], [-0.22, 0.2], [-0.15, 0.26])
    .fill(0xffffff);
  pen.disc(-0.16, -0.24, 0.15).fill(0xfef08a);
  pen.disc(-0.19, -0.22, 0.07).fill(0x1f2937);
}
