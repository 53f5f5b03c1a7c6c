/*
 * Holds one painter for each thing a robot can wear. A caller looks a painter up by id and hands
 * it a PixiJS Graphics whose origin is the robot's middle; the painter adds its shapes without
 * clearing earlier ones. Y grows downwards, so -a is the top of the head, and later shapes cover
 * earlier ones, which makes the order of the calls matter.
 */
import type { Graphics } from 'pixi.js';
import type { ACCESSORIES } from '../looks/robot-choices.ts';
import { edgeRect, loneArc, mirroredPoly } from './shapes.ts';
import { TILE_SIZE } from './tile-size.ts';

/**
 * Taken from the list of choices, so a new id there fails the type check until ACCESSORY_PAINTERS
 * has a painter for it.
 */
export type AccessoryId = Exclude<(typeof ACCESSORIES)[number]['id'], 'none'>;

/** The unit of everything the robot wears and rolls on: about half its width. */
export const HALF_WEAR = 0.32 * TILE_SIZE;
/**
 * With tiles of 72 units this is about 23. Multiples of it grow with the tile, while plain offsets
 * such as the 8 in -a - 8 stay fixed.
 */
const a = HALF_WEAR;

const WHITE = 0xffffff;
const GOLD = 0xfde047;

/** Draws the accessory about the robot's middle; some take the antenna's colour. */
type AccessoryPainter = (g: Graphics, antenna: number) => void;

export const ACCESSORY_PAINTERS: Readonly<Record<AccessoryId, AccessoryPainter>> = {
  cap(g) {
    edgeRect(g, -0.8 * a, -a - 8, 0.8 * a, -a, 3).fill(0xef4444);
    // The peak runs from the middle to 0.9 * a, past the cap's side at 0.8 * a, so the cap points
    // to the right.
    edgeRect(g, 0, -a - 4, 0.9 * a, -a).fill(0xb91c1c);
    g.circle(0, -a - 4, 2).fill(GOLD);
  },

  crown(g) {
    const low = -a - 2;
    const high = -a - 12;
    g.poly([-0.6 * a, low, -0.3 * a, high, 0, low, 0.3 * a, high, 0.6 * a, low])
      .fill(GOLD)
      .stroke({ color: 0xb45309, width: 1.5 });
    g.circle(-0.3 * a, -a - 4, 2).fill(0xef4444);
    g.circle(0.3 * a, -a - 4, 2).fill(0x22c55e);
    g.circle(0, -a - 8, 2).fill(0x3b82f6);
  },

  wizard(g) {
    g.poly([0, -a - 22, -0.6 * a, -a - 2, 0.6 * a, -a - 2])
      .fill(0x7c3aed)
      .stroke({ color: 0x4c1d95, width: 1.5 });
    g.circle(-0.2 * a, -a - 12, 1.6).fill(GOLD);
    g.circle(0.2 * a, -a - 16, 1.4).fill(GOLD);
  },

  bow(g, antenna) {
    mirroredPoly(g, [-0.55 * a, 0.62 * a, -0.05 * a, 0.81 * a, -0.55 * a, a]).fill(antenna);
    // The knot's radius of 0.08 * a covers the gap between the wings, whose inner tips end 0.05 *
    // a from the middle.
    g.circle(0, 0.81 * a, 0.08 * a).fill(WHITE);
  },

  sunglasses(g) {
    const glass = 0x111827;
    const glint = { color: WHITE, alpha: 0.45 };
    // The glasses sit high enough to hide the eyes.
    g.roundRect(-0.62 * a, -0.13 * a, 0.56 * a, 0.52 * a, 5).fill(glass);
    g.roundRect(0.06 * a, -0.13 * a, 0.56 * a, 0.52 * a, 5).fill(glass);
    // The bridge reaches 0.18 * a to each side and the lenses begin at 0.06 * a, so they overlap
    // and leave no gap at the rounded corners.
    g.rect(-0.18 * a, 0.075 * a, 0.36 * a, 3).fill(glass);
    g.rect(-0.62 * a - 4, 0.06 * a, 4, 3).fill(glass);
    g.rect(0.62 * a, 0.06 * a, 4, 3).fill(glass);
    g.rect(-0.55 * a, 0.054 * a, 0.12 * a, 0.07 * a).fill(glint);
    g.rect(0.25 * a, 0.054 * a, 0.12 * a, 0.07 * a).fill(glint);
  },

  scarf(g) {
    edgeRect(g, -0.7 * a, 0.78 * a, 0.7 * a, a, 4).fill(0xdc2626);
    edgeRect(g, -0.3 * a, 0.95 * a, -0.1 * a, 1.3 * a, 2).fill(0xb91c1c);
  },

  headphones(g, antenna) {
    const shell = 0x1f2937;
    // From π to 0 the arc runs clockwise, which is over the head because y points down. Its ends
    // lie at 0.95 * a, where the ear cups drawn next hide them.
    loneArc(g, 0, 0, 0.95 * a, Math.PI, 0).stroke({ color: shell, width: 4 });
    g.roundRect(-1.12 * a, -0.25 * a, 0.3 * a, 0.55 * a, 5).fill(shell);
    g.roundRect(0.82 * a, -0.25 * a, 0.3 * a, 0.55 * a, 5).fill(shell);
    g.roundRect(-1.06 * a, -0.16 * a, 0.18 * a, 0.37 * a, 4).fill(antenna);
    g.roundRect(0.88 * a, -0.16 * a, 0.18 * a, 0.37 * a, 4).fill(antenna);
  },

  flower(g) {
    const x = 0.55 * a;
    const y = -a - 4;
    for (let petal = 0; petal < 6; petal++) {
      // Six steps of 60 degrees make a full turn. Only the petals' centres go round; the ellipses
      // themselves stay level.
      const angle = (petal * Math.PI) / 3;
      g.ellipse(x + 5 * Math.cos(angle), y + 5 * Math.sin(angle), 3.4, 2.2).fill(WHITE);
    }
    g.circle(x, y, 3).fill(0xfbbf24);
  },

  party(g) {
    g.poly([0, -a - 20, -0.5 * a, -a - 1, 0.5 * a, -a - 1]).fill(0xec4899);
    // The tip must follow the cone's slope: 10 of the cone's 19 units down, its half width is 10 /
    // 19 * 0.5 * a, or about 0.26 * a. The band's upper corners depend on the slope in the same
    // way.
    g.poly([0, -a - 20, -0.26 * a, -a - 10, 0.26 * a, -a - 10]).fill(GOLD);
    const band = [-0.38 * a, -a - 5, 0.38 * a, -a - 5, 0.5 * a, -a - 1, -0.5 * a, -a - 1];
    g.poly(band).fill(0x22d3ee);
    g.circle(0, -a - 21, 3).fill(GOLD);
  },

  halo(g) {
    const y = -a - 12;
    g.ellipse(0, y, 0.55 * a, 0.16 * a).stroke({ color: GOLD, width: 4 });
    // The same ellipse again, thinner and lighter, leaves a gold rim on both sides; drawn first,
    // it would vanish under the wide stroke.
    g.ellipse(0, y, 0.55 * a, 0.16 * a).stroke({ color: 0xfff7cc, width: 1.5 });
    g.ellipse(0, y, 0.72 * a, 0.26 * a).fill({ color: GOLD, alpha: 0.15 });
  },

  ninja(g) {
    const cloth = 0x111827;
    edgeRect(g, -0.95 * a, -0.45 * a, 0.95 * a, -0.19 * a, 3).fill(cloth);
    const stripe = { color: 0xef4444, alpha: 0.9 };
    edgeRect(g, -0.95 * a, -0.42 * a, 0.95 * a, -0.36 * a, 2).fill(stripe);
    // Both loose ends start at 0.9 * a, inside the cloth's edge at 0.95 * a, so they look tied on.
    g.poly([0.9 * a, -0.38 * a, 1.35 * a, -0.55 * a, 1.2 * a, -0.3 * a]).fill(cloth);
    g.poly([0.9 * a, -0.3 * a, 1.4 * a, -0.18 * a, 1.15 * a, -0.05 * a]).fill(cloth);
  },

  viking(g) {
    const rim = 0x64748b;
    loneArc(g, 0, -a + 2, 0.78 * a, Math.PI, 0)
      .closePath()
      .fill(0x94a3b8);
    // Covers the flat lower edge of the dome, which lies at -a + 2.
    edgeRect(g, -0.78 * a, -a + 1, 0.78 * a, -a + 5).fill(rim);
    g.rect(-1.5, -1.76 * a + 2, 3, 0.3 * a).fill(rim);
    mirroredPoly(g, [-0.7 * a, -a, -1.05 * a, -a - 12, -0.5 * a, -a - 4]).fill(0xf8fafc);
  },
};
