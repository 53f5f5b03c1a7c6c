/*
 * Supplies the layers of a pine forest as one Landscape object: two ridges, a row of trees, bushes
 * and a cottage on a mound. Distance is shown by mixing colours toward the sky, more for what
 * stands farther back. The path builders for ridge and skirt leave the painting to their callers
 * or to fill, and pine is exported for use elsewhere too.
 */
import {
  type Brush,
  box,
  disc,
  fill,
  line,
  mix,
  oval,
  scatter,
  shade,
  shape,
  tint,
} from '../brush.ts';
import { VIEW_HEIGHT } from '../view.ts';
import type { Landscape } from './landscape.ts';

/** A soft ridge over the far hills; `lift` is how high it stands, 0 to 1. */
function ridge(
  c: Brush,
  color: string,
  hills: readonly number[],
  [step, width]: readonly [number, number],
  lift: number,
): void {
  // Averages four neighbouring hills to soften them, starting again at the end of the list. With a
  // lift of 0.94 and a mean of 0.5 the ridge lies at about 0.41 of the view's height from above.
  const heightAt = (n: number) => {
    const near = [0, 1, 2, 3].map((on) => hills[(n + on) % hills.length]);
    return VIEW_HEIGHT * (1 - lift * (0.25 + (0.75 * near.reduce((a, b) => a + b)) / near.length));
  };
  const stride = 3;
  fill(c, color, () => {
    c.moveTo(-step, VIEW_HEIGHT);
    c.lineTo(-step, heightAt(0));
    // Goes on beyond the width, so the ridge's right flank falls outside the picture.
    for (let n = 0; n * step < width + stride * step; n += stride) {
      const [x, next] = [n * step, (n + stride) * step];
      // Control points share the height of their nearer end, so the curve is level at the joints
      // and pieces meet without a kink.
      c.bezierCurveTo(
        (x + next) / 2,
        heightAt(n),
        (x + next) / 2,
        heightAt(n + stride),
        next,
        heightAt(n + stride),
      );
    }
    c.lineTo(width + 4 * step, VIEW_HEIGHT);
  });
}

/** One skirt of a pine, its hem dripping. */
function skirt(c: Brush, top: number, foot: number, half: number): void {
  // Goes down the right side, along the hem from right to left and up the left side. For a half of
  // 50 the five lobes are 20 wide each.
  c.moveTo(0, top);
  c.quadraticCurveTo(half * 0.24, top + (foot - top) * 0.62, half, foot);
  const lobes = 5;
  for (let lobe = 0; lobe < lobes; lobe++) {
    const from = half - (2 * half * lobe) / lobes;
    const to = half - (2 * half * (lobe + 1)) / lobes;
    c.quadraticCurveTo((from + to) / 2 + half * 0.06, foot + half * 0.2, to, foot);
  }
  c.quadraticCurveTo(-half * 0.24, top + (foot - top) * 0.62, 0, top);
}

/** The shade of pines; the usual violet would turn their green to grey. */
const UNDER = '#0b4a52';

export function pine(c: Brush, w: number, h: number, color: string, snow?: string): void {
  box(c, -w * 0.06, -h * 0.16, w * 0.12, h * 0.2, 2, shade(color, 0.45));
  const tiers = h > 190 ? 4 : 3;
  // Paints from the lowest tier up, so that each skirt covers the top of the one below.
  for (let tier = tiers - 1; tier >= 0; tier--) {
    // For an h of 180 there are three tiers, with feet at -124.2, -68.4 and -12.6. The skirts are
    // longer than that spacing and so overlap.
    const foot = -h + (h * 0.93 * (tier + 1)) / tiers;
    const top = tier === 0 ? -h : foot - (h * 1.62) / tiers;
    const half = (w / 2) * (0.42 + (0.58 * (tier + 1)) / tiers);
    c.save();
    // The darker copy lies a little lower and shows only as a rim under the hem.
    c.translate(0, half * 0.1);
    fill(c, mix(color, UNDER, 0.3), () => skirt(c, top, foot, half));
    c.restore();
    fill(c, color, () => skirt(c, top, foot, half));
    c.save();
    c.beginPath();
    skirt(c, top, foot, half);
    c.clip();
    shape(c, tint(color, 0.13), [0, top], [-half * 0.42, foot + 20], [-half * 1.2, foot + 20]);
    if (snow) {
      // Snow covers the upper 66 percent of a skirt; the clip trims its straight sides to the
      // tree.
      const reach = foot - (foot - top) * 0.34;
      fill(c, snow, () => {
        c.moveTo(-half, reach);
        c.quadraticCurveTo(-half * 0.3, reach + 9, 0, reach - 3);
        c.quadraticCurveTo(half * 0.3, reach + 9, half, reach);
        c.lineTo(0, top - 4);
      });
    }
    c.restore();
  }
}

const SMOKE = [
  [20, -92, 5],
  [26, -106, 7],
  [24, -124, 9],
] as const;

export const FOREST: Landscape = {
  every: 1,
  apart: 46,
  haze: [0.4, 0.36],
  cloud: '#f3faff',
  far(c, { far, sky }, hills, step, width) {
    ridge(c, mix(far, sky[1], 0.72), hills, [step, width], 0.94);
    // The nearer ridge starts 20 hills on, so it doesn't repeat the one behind. The list must hold
    // more than 20, or there is nothing left to average.
    ridge(c, mix(far, sky[1], 0.45), hills.slice(20), [step * 0.8, width], 0.72);
  },
  mid(c, { mid, sky }, { w, h, k }) {
    // Some stand farther back.
    const back = k < 0.5 ? 0.4 : 0.06;
    // These trees also have a k of at least 0.5, so they always stand in the nearer row.
    if (k > 0.9) {
      // A round tree among the pines.
      const color = mix(mid, sky[1], back);
      box(c, -5, -h * 0.4, 10, h * 0.45, 3, shade(color, 0.35));
      for (const [x, y, r] of [
        [0.34, 0.46, 0.4],
        [-0.36, 0.44, 0.42],
        [0.02, 0.68, 0.5],
      ]) {
        // The darker disc is 3 larger, which gives the puff a rim against those painted before it.
        disc(c, x * w, -y * h, r * w + 3, shade(color, 0.2));
        disc(c, x * w - 3, -y * h - 4, r * w, color);
        oval(
          c,
          x * w - r * w * 0.36,
          -y * h - r * w * 0.5,
          r * w * 0.34,
          r * w * 0.2,
          tint(color, 0.16),
        );
      }
      return;
    }
    pine(c, w * 1.16, 1.2 * h, mix(mid, sky[1], back));
    // Undergrowth at its foot.
    const shrub = mix(mid, sky[1], back * 0.6);
    for (const [x, y, r] of [
      [-0.5, 14, 0.3],
      [0.16, 10, 0.42],
      [0.62, 16, 0.28],
    ]) {
      // Drawn after the pine to hide the foot of its trunk; a larger k lifts the shrubs by up to
      // 20.
      disc(c, x * w, -y - 20 * k, (r + 0.1) * w, shrub);
    }
  },
  near(c, { near }, { r, n }) {
    const bumps = [
      [-0.62, 0.62, 0.42],
      [0.6, 0.6, 0.44],
      [0, 0.72, 0.6],
    ];
    // Values are shares of r: at 100 the middle bump has its centre at -48 and a radius of 60.
    for (const [x, y, size] of bumps) disc(c, x * r, -y * r + size * r * 0.4, size * r, near);
    fill(c, near, () => c.ellipse(0, 0, r * 1.15, r * 0.78, 0, Math.PI, 0));
    for (let leaf = 0; leaf < 9; leaf++) {
      const [a, b] = [scatter(n, leaf), scatter(leaf, n)];
      c.save();
      // Leaves stay lower toward the sides, where the bush is lower: at most 0.7 r up in the
      // middle, but 0.4 r at the far left.
      c.translate((a - 0.5) * 1.7 * r, -r * (0.1 + 0.6 * b * (1 - Math.abs(a - 0.5))));
      c.rotate(b * 2 - 1);
      oval(c, 0, 0, 8, 3.6, tint(near, 0.13));
      c.restore();
    }
  },
  landmark(c, { near }) {
    // The mound's top is at -32, just where the walls of the house begin.
    fill(c, mix(near, '#4f9a5e', 0.5), () => c.ellipse(0, 8, 112, 40, 0, Math.PI, 0));
    // Moved up by 22, the lowest puff ends at -109, just above the chimney's cap at -107.
    for (const [x, y, r] of SMOKE) disc(c, x, y - 22, r, 'rgba(255,255,255,.5)');
    box(c, 14, -104, 11, 30, 2, '#b4533f');
    box(c, 12, -107, 15, 6, 2, '#d97662');
    shape(c, '#f2dfc0', [-30, -32], [-30, -72], [30, -72], [30, -32]);
    // Darkens the right part of the wall; the roof is lit the same way, from the left.
    shape(c, '#d4b4a4', [12, -32], [12, -72], [30, -72], [30, -32]);
    shape(c, '#c3463c', [-42, -66], [0, -112], [42, -66]);
    shape(c, '#e2655a', [-42, -66], [0, -112], [12, -66]);
    box(c, -20, -58, 15, 15, 3, '#ffd966');
    line(c, 1.8, '#a8743f', [-12.5, -58], [-12.5, -43]);
    line(c, 1.8, '#a8743f', [-20, -50.5], [-5, -50.5]);
    fill(c, '#2f8f83', () => c.roundRect(3, -54, 14, 24, [7, 7, 0, 0]));
  },
};
