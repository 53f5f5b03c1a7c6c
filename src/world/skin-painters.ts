/*
 * Six sets of painters append a cell's decoration to a Graphics that the caller hands in, and keep
 * no state between calls. Positions come from the cell's corner and side; variation comes from
 * spatialHash, where different `z` values let one cell make several picks. Shapes pile up in call
 * order, so shadows come first and highlights last. A fill or stroke takes in the path gathered
 * since the last one, so shapes that share a colour are gathered before a single call.
 */
import type { Graphics } from 'pixi.js';

/**
 * The drawings of the world skins. (px, py) is the cell's top left corner, (x, y) its place in the
 * grid and `s` the side of a cell. What varies between cells follows from their place alone, so a
 * cell looks the same at every redraw.
 */

type CellPainter = (g: Graphics, px: number, py: number, x: number, y: number, s: number) => void;

/**
 * Every hook is optional, so a caller has to check that one exists before calling it.
 */
export interface SkinPainters {
  /** Decorates an empty cell, over its floor tile. */
  readonly drawFloor?: CellPainter;
  readonly drawWall?: CellPainter;
  /** Draws over a painted cell; `paint` is its colour id. */
  readonly drawPaint?: (g: Graphics, px: number, py: number, s: number, paint: string) => void;
}

/**
 * A number from 0 to n - 1 that belongs to a cell; another `z` gives the same cell another number.
 * The sum stays exact: it outgrows 32 bits, so no bitwise operation may touch it.
 */
export const spatialHash = (x: number, y: number, n: number, z = 0): number =>
  (73856093 * x + 19349663 * y + 83492791 * z) % n;

const WHITE = 0xffffff;
const BLACK = 0x000000;

/**
 * Indexed by spatialHash(x, y, 3): the list's length and that 3 must change together, and x and y
 * must not be negative, as a negative remainder finds no colour.
 */
const BUILDINGS = [0x475569, 0x3f4a5f, 0x52525b];

/** A street grid with buildings. */
export const CITY: SkinPainters = {
  drawFloor(g, px, py, x, y, s) {
    if (y % 2 === 0) {
      g.roundRect(px + 0.32 * s, py + 0.47 * s, 0.36 * s, 3, 1.5).fill({
        color: 0xfacc15,
        alpha: 0.55,
      });
    } else if (spatialHash(x, y, 5) === 0) {
      // The stripes start at 0.2, 0.42 and 0.64 of the side; the last ends at 0.76.
      for (let k = 0; k < 3; k++) {
        g.rect(px + (0.2 + 0.22 * k) * s, py + 0.3 * s, 0.12 * s, 0.4 * s);
      }
      g.fill({ color: WHITE, alpha: 0.18 });
    }
  },

  drawWall(g, px, py, x, y, s) {
    // The shadow ends 2 below the building, which is drawn over the rest of it.
    g.roundRect(px + 6, py + 10, s - 12, s - 12, 6).fill({ color: BLACK, alpha: 0.45 });
    g.roundRect(px + 4, py + 4, s - 8, s - 8, 6)
      .fill(BUILDINGS[spatialHash(x, y, 3)]!)
      .stroke({ width: 2, color: 0x1e293b });
    g.rect(px + 4, py + 4, s - 8, 6).fill({ color: WHITE, alpha: 0.12 });
    // The windows start 11 from the left and 14 from the top. With s = 64 a column takes 14, of
    // which the window fills 8. A side of 42 or less would leave the windows no height.
    const across = (s - 22) / 3;
    const down = (s - 24) / 3;
    for (let row = 0; row < 3; row++) {
      for (let column = 0; column < 3; column++) {
        // Three in four are lit. In cell (0, 0), column 0 of row 1 sums to 603799200, which 4
        // divides, so it stays dark. As the window's place is added to the cell's, neighbouring
        // cells repeat parts of each other's pattern.
        const lit = spatialHash(x + column, y + row, 4, 7) !== 0;
        g.roundRect(px + 11 + column * across, py + 14 + row * down, across - 6, down - 6, 2).fill(
          lit ? { color: 0xfde68a, alpha: 0.9 } : { color: 0x0f172a, alpha: 0.8 },
        );
      }
    }
  },
};

/** What grows on a field, by its paint. */
const CROPS = new Map([
  ['green', { stem: 0x16a34a, head: 0x86efac }],
  ['yellow', { stem: 0xca8a04, head: 0xfde68a }],
]);

/** Ploughed fields with hay bales; green cells sprout and yellow ones carry wheat. */
export const FARM: SkinPainters = {
  drawFloor(g, px, py, x, y, s) {
    for (let k = 0; k < 3; k++) {
      const fy = py + s * (0.28 + 0.22 * k);
      g.moveTo(px + 8, fy)
        .quadraticCurveTo(px + s / 2, fy + 2.5, px + s - 8, fy)
        .stroke({ width: 2, color: 0x3f2a14, alpha: 0.55 });
      // The same curve 3 lower, thinner and paler, gives the furrow a lit edge.
      g.moveTo(px + 8, fy + 3)
        .quadraticCurveTo(px + s / 2, fy + 5.5, px + s - 8, fy + 3)
        .stroke({ width: 1, color: 0x9a6b3a, alpha: 0.35 });
    }
    if (spatialHash(x, y, 6) === 0) {
      // Separate `z` values keep the two offsets from being equal. Cell (0, 0) gets remainders 1
      // and 2, so its clod lies at (15, 16) from the corner.
      const clodX = px + 14 + spatialHash(x, y, 30, 1);
      const clodY = py + 14 + spatialHash(x, y, 30, 2);
      g.circle(clodX, clodY, 2.2).fill({ color: 0x9a6b3a, alpha: 0.6 });
    }
  },

  drawWall(g, px, py, _x, _y, s) {
    g.roundRect(px + 6, py + 10, s - 12, s - 12, 8).fill({ color: BLACK, alpha: 0.4 });
    g.roundRect(px + 4, py + 6, s - 8, s - 10, 9)
      .fill(0xd6a339)
      .stroke({ width: 2, color: 0x8a5a12 });
    for (let k = 0; k < 4; k++) {
      // Four lines spread evenly from 12 below the top to 10 above the bottom: with s = 64 at 12,
      // 26, 40 and 54.
      const straw = py + 12 + (k * (s - 22)) / 3;
      g.moveTo(px + 8, straw).lineTo(px + s - 8, straw);
    }
    g.stroke({ width: 1.6, color: 0xa2721c, alpha: 0.7 });
    g.rect(px + 0.3 * s, py + 6, 3, s - 10)
      .rect(px + 0.66 * s, py + 6, 3, s - 10)
      .fill({ color: 0x7c2d12, alpha: 0.6 });
    g.rect(px + 6, py + 8, s - 12, 3).fill({ color: 0xfde68a, alpha: 0.45 });
  },

  drawPaint(g, px, py, s, paint) {
    const crop = CROPS.get(paint);
    // Paints without a crop keep their plain look.
    if (!crop) return;
    for (let k = 0; k < 3; k++) {
      const bx = px + s * (0.25 + 0.25 * k);
      const by = py + 0.78 * s;
      // Both blades grow from one root; the second moveTo returns there, or the blades would join
      // tip to root.
      g.moveTo(bx, by)
        .quadraticCurveTo(bx - 5, by - 0.22 * s, bx - 1, by - 0.38 * s)
        .moveTo(bx, by)
        .quadraticCurveTo(bx + 6, by - 0.2 * s, bx + 4, by - 0.34 * s)
        .stroke({ width: 3, color: crop.stem });
      // The heads repeat the end points of the two curves above, so they must move along with
      // them.
      g.circle(bx - 1, by - 0.38 * s, 2.2)
        .circle(bx + 4, by - 0.34 * s, 2)
        .fill(crop.head);
    }
  },
};

const CORALS = [0xf472b6, 0xfb923c, 0xa78bfa];

/** Open water with reefs. */
export const OCEAN: SkinPainters = {
  drawFloor(g, px, py, x, y, s) {
    // The remainder less 1 is -1, 0 or 1, which shifts the wave 4 up, not at all, or 4 down.
    const wy = py + 0.4 * s + 4 * (spatialHash(x, y, 3) - 1);
    // The first half bends up and the second down, meeting at the middle of the cell.
    g.moveTo(px + 10, wy)
      .quadraticCurveTo(px + 0.3 * s, wy - 5, px + 0.5 * s, wy)
      .quadraticCurveTo(px + 0.7 * s, wy + 5, px + s - 10, wy)
      .stroke({ width: 1.6, color: 0x67e8f9, alpha: 0.35 });
    if (spatialHash(x, y, 4) === 0) {
      const bubbleX = px + 16 + spatialHash(x, y, 36, 3);
      const bubbleY = py + 18 + spatialHash(x, y, 30, 4);
      g.circle(bubbleX, bubbleY, 1.8).fill({ color: WHITE, alpha: 0.5 });
    }
  },

  drawWall(g, px, py, x, y, s) {
    const cx = px + s / 2;
    const coral = CORALS[spatialHash(x, y, 3, 5)]!;
    g.ellipse(cx, py + s - 9, 0.36 * s, 0.1 * s).fill({ color: BLACK, alpha: 0.3 });
    g.circle(cx, py + 0.6 * s, 0.3 * s).fill(0x334155);
    g.circle(cx - 0.22 * s, py + 0.66 * s, 0.2 * s)
      .circle(cx + 0.22 * s, py + 0.66 * s, 0.2 * s)
      .fill(0x3f4c63);
    // `lean` mirrors the outer branches and keeps the middle one upright. They root at 0.62 of the
    // side, on the rock, and end at 0.24, above its top at 0.3.
    for (const lean of [-1, 0, 1]) {
      const bx = cx + 0.18 * s * lean;
      const tipX = bx + 8 * lean;
      const tipY = py + 0.24 * s;
      g.moveTo(bx, py + 0.62 * s)
        .quadraticCurveTo(bx + 4 * lean, py + 0.4 * s, tipX, tipY)
        .stroke({ width: 4, color: coral });
      g.circle(tipX, tipY, 3).fill(coral);
    }
  },
};

/** A star field with asteroids. */
export const SPACE: SkinPainters = {
  drawFloor(g, px, py, x, y, s) {
    const stars = spatialHash(x, y, 3) + 1;
    for (let k = 0; k < stars; k++) {
      // Offsets stay below s - 16, so centres keep 8 away from the edges; the side must exceed 16.
      // With k at most 2, the `z` ranges from 10, 20, 30 and 40 never meet. Radii are 0.8, 1.3 or
      // 1.8.
      g.circle(
        px + 8 + spatialHash(x, y, s - 16, 10 + k),
        py + 8 + spatialHash(x, y, s - 16, 20 + k),
        0.8 + 0.5 * spatialHash(x, y, 3, 30 + k),
      ).fill({ color: WHITE, alpha: 0.35 + 0.1 * spatialHash(x, y, 5, 40 + k) });
    }
    if (spatialHash(x, y, 11) === 0) {
      g.circle(px + s / 2, py + s / 2, 0.32 * s).fill({ color: 0x7c3aed, alpha: 0.08 });
    }
  },

  drawWall(g, px, py, _x, _y, s) {
    const cx = px + s / 2;
    const cy = py + s / 2;
    // biome-ignore format: corner by corner
    g.poly([
      px + 12, cy + 4,
      px + 16, py + 14,
      cx - 2, py + 9,
      cx + 14, py + 13,
      px + s - 10, cy - 6,
      px + s - 14, py + s - 14,
      cx + 2, py + s - 9,
      px + 16, py + s - 16,
    ])
      .fill(0x6b7280)
      .stroke({ width: 2, color: 0x374151 });
    g.circle(cx - 8, cy - 4, 5)
      .circle(cx + 9, cy + 6, 4)
      .circle(cx + 4, cy - 10, 2.5)
      .fill({ color: 0x4b5563, alpha: 0.9 });
    // Traced again by itself, because a stroke chained to the fill above would outline all three
    // craters.
    g.circle(cx - 8, cy - 4, 5).stroke({ width: 1, color: 0x9ca3af, alpha: 0.5 });
  },
};

/** A forest floor with bushes. */
export const FOREST: SkinPainters = {
  drawFloor(g, px, py, x, y, s) {
    // The hash's factors are odd, so this follows the parity of x + y: two tufts where it is even,
    // three where it is odd.
    const tufts = 2 + spatialHash(x, y, 2);
    for (let k = 0; k < tufts; k++) {
      const gx = px + 10 + spatialHash(x, y, s - 20, 50 + k);
      const gy = py + 14 + spatialHash(x, y, s - 24, 60 + k);
      g.moveTo(gx - 3, gy + 6)
        .lineTo(gx, gy)
        .lineTo(gx + 3, gy + 6);
    }
    // One stroke serves all tufts; each began with its own moveTo, so no line links them.
    g.stroke({ width: 1.5, color: 0x86efac, alpha: 0.45 });
    if (spatialHash(x, y, 9) === 0) {
      const flowerX = px + 12 + spatialHash(x, y, 40, 70);
      const flowerY = py + 12 + spatialHash(x, y, 40, 71);
      g.circle(flowerX, flowerY, 2.5).fill({ color: 0xfbbf24, alpha: 0.7 });
    }
  },

  drawWall(g, px, py, x, y, s) {
    const cx = px + s / 2;
    const cy = py + s / 2;
    g.ellipse(cx, py + s - 9, 0.34 * s, 0.1 * s).fill({ color: BLACK, alpha: 0.3 });
    // The foliage goes from dark to light, the brightest leaves last and highest.
    g.circle(cx, cy + 4, 0.3 * s).fill(0x14532d);
    g.circle(cx - 0.2 * s, cy + 2, 0.22 * s)
      .circle(cx + 0.2 * s, cy + 2, 0.22 * s)
      .fill(0x166534);
    g.circle(cx, cy - 0.1 * s, 0.24 * s).fill(0x15803d);
    g.circle(cx - 0.1 * s, cy - 0.16 * s, 0.07 * s).fill({ color: 0x86efac, alpha: 0.6 });
    // With an odd `z` the sum is even just where x + y is odd, so berries alternate like a
    // chessboard: none at (0, 0), some at (1, 0).
    if (spatialHash(x, y, 2, 9) === 0) {
      g.circle(cx + 0.12 * s, cy + 0.02 * s, 3)
        .circle(cx - 0.18 * s, cy + 0.14 * s, 2.5)
        .fill(0xef4444);
    }
  },
};

/** A snowfield with snow mounds. */
export const SNOW: SkinPainters = {
  drawFloor(g, px, py, x, y, s) {
    // Takes `z` for the column and `z + 1` for the row, so calls must step by two: 80 and 82 use
    // up 80 to 83, and the drift line below goes on with 84.
    const flake = (z: number, radius: number, alpha: number) =>
      g
        .circle(
          px + 10 + spatialHash(x, y, s - 20, z),
          py + 10 + spatialHash(x, y, s - 20, z + 1),
          radius,
        )
        .fill({ color: WHITE, alpha });
    flake(80, 1.6, 0.85);
    flake(82, 1.2, 0.7);
    if (spatialHash(x, y, 5) === 0) {
      const ty = py + 18 + spatialHash(x, y, 30, 84);
      g.moveTo(px + 14, ty)
        .lineTo(px + 28, ty + 6)
        .lineTo(px + 40, ty + 2)
        .stroke({ width: 1, color: WHITE, alpha: 0.35 });
    }
  },

  drawWall(g, px, py, _x, _y, s) {
    const cx = px + s / 2;
    g.roundRect(px + 3, py + 3, s - 6, s - 6, 8).fill(0xdbeafe);
    g.circle(cx - 0.2 * s, py + 0.58 * s, 0.24 * s)
      .circle(cx + 0.22 * s, py + 0.6 * s, 0.2 * s)
      .fill(WHITE);
    g.circle(cx, py + 0.42 * s, 0.28 * s).fill(0xf8fbff);
    // The block's outline is repeated after the mounds, so that they can't cover it.
    g.roundRect(px + 3, py + 3, s - 6, s - 6, 8).stroke({
      width: 1.5,
      color: 0x93c5fd,
      alpha: 0.8,
    });
    g.circle(px + 10, py + 12, 1.6).fill({ color: WHITE, alpha: 0.9 });
  },
};
