/*
 * Draws the robot's body in one of several shapes, centred on the origin, with y growing downward.
 * A painter from the record lays down a dark silhouette, a body that leaves a rim of it in sight,
 * and then translucent lights and shades. Texture is separate: traceTexture only adds the outline
 * of the covered area to the path, and its caller decides on the fill. Both work from the same
 * half size and share the point helpers at the end, so a change to a helper reshapes body and
 * texture together.
 */
import type { Graphics } from 'pixi.js';
import type { BODY_SHAPES } from '../looks/robot-choices.ts';
import { edgeRect, starPoints } from './shapes.ts';
import { TILE_SIZE } from './tile-size.ts';

/**
 * The record of painters must have an entry for each id here, while traceTexture has a default for
 * ids without a case.
 */
export type BodyShapeId = (typeof BODY_SHAPES)[number]['id'];

/** Half the robot's body: every length of body and face follows from it. */
export const HALF_BODY = 0.34 * TILE_SIZE;
/**
 * With tiles of 72 units this is 24.48. Lengths given as a share of it scale with the tile; plain
 * numbers, such as the rim of 2, do not.
 */
const h = HALF_BODY;

const WHITE = 0xffffff;

export interface BodyColors {
  body: number;
  /** The colour of outlines and shaded parts. */
  dark: number;
  /** The colour of lit parts. */
  light: number;
}

type BodyPainter = (g: Graphics, colors: BodyColors) => void;

/** Draws the outline, the body over it and its accents, about the origin. */
export const BODY_PAINTERS: Readonly<Record<BodyShapeId, BodyPainter>> = {
  classic(g, { body, dark, light }) {
    // The corner radius grows by the same 2 units as the sides, 12 to 14, which keeps the rim even
    // around the corners.
    edgeRect(g, -h - 2, -h - 2, h + 2, h + 2, 14).fill(dark);
    edgeRect(g, -h, -h, h, h, 12).fill(body);
    edgeRect(g, -h + 2, -h + 2, h - 2, -0.15 * h + 2, 10).fill({ color: light, alpha: 0.6 });
    edgeRect(g, -h + 4, -h + 4, h - 4, -0.82 * h + 4, 2).fill({ color: WHITE, alpha: 0.28 });
    drawSideEars(g, dark);
  },

  round(g, { body, dark, light }) {
    g.circle(0, 0, h + 2).fill(dark);
    g.circle(0, 0, h).fill(body);
    g.ellipse(0, -0.32 * h, 0.78 * h, 0.42 * h).fill({ color: light, alpha: 0.55 });
    g.ellipse(-0.25 * h, -0.5 * h, 0.32 * h, 0.18 * h).fill({ color: WHITE, alpha: 0.5 });
  },

  lego(g, { body, dark, light }) {
    edgeRect(g, -h - 2, -h - 2, h + 2, h + 2, 4).fill(dark);
    edgeRect(g, -h, -h, h, h, 3).fill(body);
    edgeRect(g, -h + 2, -h + 2, h - 2, -0.3 * h + 2).fill({ color: light, alpha: 0.5 });
    const seam = 0.05 * h;
    // A dark strip 2 units high with a light one of 1 unit right below it reads as a groove
    // between two bricks.
    edgeRect(g, -h, seam, h, seam + 2).fill({ color: dark, alpha: 0.55 });
    edgeRect(g, -h, seam + 2, h, seam + 3).fill({ color: light, alpha: 0.4 });
    const stud = 0.26 * h;
    for (const x of [-0.6 * h, 0, 0.6 * h]) {
      // The studs' centres lie above the body. With h = 24.48 a stud is 6.36 in radius and centred
      // at -28.94, and its dark neck reaches down to -21.93, past the body's top edge, so no gap
      // shows.
      const y = -h - 0.7 * stud;
      edgeRect(g, x - stud, y, x + stud, y + 1.1 * stud, stud).fill(dark);
      g.circle(x, y, stud).fill(body).stroke({ color: dark, width: 2 });
      g.circle(x, y, 0.6 * stud).stroke({ color: dark, width: 1 });
      g.circle(x - 0.25 * stud, y - 0.25 * stud, 0.32 * stud).fill({ color: light, alpha: 0.75 });
    }
    drawSideEars(g, dark);
  },

  hex(g, { body, dark, light }) {
    // The 2 units are added at the corners; along the straight edges the rim is 2 * cos(30°),
    // about 1.73 wide.
    g.poly(hexagon(h + 2)).fill(dark);
    g.poly(hexagon(h)).fill(body);
    // At y = -0.55 * h the hexagon reaches about 0.78 * h to either side, so the band's 0.7 * h
    // stays inside it.
    const band = [-0.7 * h, -0.55 * h, 0.7 * h, -0.55 * h, 0.6 * h, -0.15 * h, -0.6 * h, -0.15 * h];
    g.poly(band).fill({ color: light, alpha: 0.55 });
  },

  dome(g, { body, dark }) {
    edgeRect(g, -h - 2, -0.1 * h - 2, h + 2, 0.9 * h + 2, 4).fill(dark);
    edgeRect(g, -h, -0.1 * h, h, 0.9 * h, 3).fill(body);
    // The rim goes inward here: the dark half ellipse has the base's width and the body's is 2
    // units smaller. Both end flat at y = 0, so no dark line crosses the body where dome and base
    // meet.
    g.poly(upperHalfEllipse(h, 0.85 * h)).fill(dark);
    g.poly(upperHalfEllipse(h - 2, 0.85 * h - 2)).fill(body);
    g.ellipse(-0.2 * h, -0.5 * h, 0.35 * h, 0.18 * h).fill({ color: WHITE, alpha: 0.5 });
  },

  box(g, { body, dark, light }) {
    edgeRect(g, -h - 2, -h - 2, h + 2, h + 2).fill(dark);
    edgeRect(g, -h, -h, h, h).fill(body);
    const top = [-h, -h, h, -h, h - 6, -h + 8, -h + 6, -h + 8];
    g.poly(top).fill({ color: light, alpha: 0.6 });
    // The shaded side shares its slanted upper edge with the lit top, from the corner to -h + 6,
    // -h + 8; change both lists together.
    const left = [-h, -h, -h + 6, -h + 8, -h + 6, h - 8, -h, h];
    g.poly(left).fill({ color: dark, alpha: 0.3 });
    drawSideEars(g, dark);
  },

  capsule(g, { body, dark, light }) {
    const w = 0.82 * h;
    // A corner radius of half the width turns both ends into half circles.
    edgeRect(g, -w - 2, -h - 2, w + 2, h + 2, w + 2).fill(dark);
    edgeRect(g, -w, -h, w, h, w).fill(body);
    edgeRect(g, -w, -h, w, 0, w).fill({ color: light, alpha: 0.5 });
    const shine = { color: WHITE, alpha: 0.3 };
    edgeRect(g, -0.65 * w, -0.7 * h, -0.35 * w, 0.7 * h, 0.15 * w).fill(shine);
  },

  gem(g, { body, dark, light }) {
    const w = 0.95 * h;
    g.poly(rhombus(w + 2)).fill(dark);
    g.poly(rhombus(w)).fill(body);
    // Crown and shaded side meet at 0, -0.08 * h, the point where the facets of the gem join.
    const crown = [0, -1.05 * h, 0.55 * w, -0.2 * h, 0, -0.08 * h, -0.55 * w, -0.2 * h];
    g.poly(crown).fill({ color: light, alpha: 0.6 });
    const side = [-w, -0.2 * h, 0, -0.08 * h, 0, 1.05 * h];
    g.poly(side).fill({ color: dark, alpha: 0.28 });
    const glint = [-0.25 * w, -0.735 * h, 0.1 * w, -0.04 * h, -0.5 * w, -0.04 * h];
    g.poly(glint).fill({ color: WHITE, alpha: 0.55 });
  },

  shield(g, { body, dark, light }) {
    const w = 0.95 * h;
    const bottom = 1.1 * h;
    g.poly(shieldPoints(w + 2, -h - 2, bottom + 2)).fill(dark);
    g.poly(shieldPoints(w, -h, bottom)).fill(body);
    // The stripe covers 85% of the height and ends at 0.785 * h. The shield is still about 0.22 *
    // h wide to either side there, so the stripe's 0.12 * h does not stick out.
    const stripeEnd = -h + 0.85 * (bottom + h);
    edgeRect(g, -0.12 * h, -h, 0.12 * h, stripeEnd).fill({ color: dark, alpha: 0.25 });
    const band = [-0.85 * w, -0.95 * h, 0.85 * w, -0.95 * h, 0.6 * w, -0.5 * h, -0.6 * w, -0.5 * h];
    g.poly(band).fill({ color: light, alpha: 0.45 });
  },
};

/** Traces the part of a body that its texture covers; the caller fills it. */
export function traceTexture(g: Graphics, shape: BodyShapeId): Graphics {
  // Each area is a little smaller than its body, so an edge of the body stays in sight. Classic,
  // lego and box share the default.
  switch (shape) {
    case 'round':
      return g.circle(0, 0, 0.94 * h);
    case 'hex':
      return g.poly(hexagon(0.92 * h));
    case 'dome':
      // Half ellipse and rectangle meet at y = 0 without overlapping, and both belong to the path
      // that the caller fills.
      return edgeRect(g.poly(upperHalfEllipse(0.9 * h, 0.76 * h)), -0.9 * h, 0, 0.9 * h, 0.8 * h);
    case 'capsule':
      return edgeRect(g, -0.74 * h, -0.92 * h, 0.74 * h, 0.92 * h, 0.74 * h);
    case 'gem':
      return g.poly(rhombus(0.86 * h, 0.95 * h));
    case 'shield':
      return g.poly(shieldPoints(0.87 * h, -0.92 * h, h));
    default:
      return edgeRect(g, -0.9 * h, -0.9 * h, 0.9 * h, 0.9 * h, 0.3 * h);
  }
}

/** A hexagon with corners straight above and below the middle. */
const hexagon = (radius: number): number[] => starPoints(0, 0, 6, () => radius, Math.PI / 6);

/** A rhombus that is widest a little above the middle. */
const rhombus = (side: number, end = 1.05 * h): number[] => [
  ...[0, -end, side, -0.2 * h],
  ...[0, end, -side, -0.2 * h],
];

/** The points of a half ellipse from its left end over the top to the right end. */
function upperHalfEllipse(radiusX: number, radiusY: number): number[] {
  const steps = 30;
  return Array.from({ length: steps + 1 }, (_, step) => {
    // The angle runs from -180 degrees to 0, where the sine is negative and so points up: step 15
    // of 30 gives the top, 0, -radiusY.
    const angle = -Math.PI + (step * Math.PI) / steps;
    return [radiusX * Math.cos(angle), radiusY * Math.sin(angle)];
  }).flat();
}

// biome-ignore format: one corner a line
const shieldPoints = (side: number, top: number, bottom: number): number[] => [
  -side,        top + 0.18 * h,
  -side,        top,
  -0.55 * side, top - 0.08 * h,
  0,            top - 0.05 * h,
  0.55 * side,  top - 0.08 * h,
  side,         top,
  side,         top + 0.18 * h,
  0.85 * side,  top + 0.95 * h,
  0,            bottom,
  -0.85 * side, top + 0.95 * h,
];

function drawSideEars(g: Graphics, color: number) {
  // The side of -1 or 1 mirrors the ear. It starts at the body's straight edge and ends 5 units
  // out, 3 beyond the rim.
  for (const side of [-1, 1]) {
    const edge = side * h;
    const tip = side * (h + 5);
    g.poly([edge, -0.2 * h, tip, -0.12 * h, tip, 0.12 * h, edge, 0.2 * h]).fill(color);
  }
}
