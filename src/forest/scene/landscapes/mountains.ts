import {
  type Brush,
  box,
  disc,
  fill,
  glow,
  line,
  mix,
  oval,
  type Point,
  scatter,
  shade,
  shape,
  tint,
} from '../brush.ts';
import { VIEW_HEIGHT } from '../view.ts';
import { pine } from './forest.ts';
import type { Landscape } from './landscape.ts';

/** A peak in two facets, the lower edge of its snow torn. */
function peak(c: Brush, half: number, h: number, color: string, snow: string, k: number): void {
  const lean = (k - 0.5) * half * 0.3;
  const top: Point = [lean, -h];
  const sideAt = (side: number, down: number): Point => [
    lean + (side * half - lean) * down,
    -h * (1 - down),
  ];
  shape(c, color, [-half, 0], top, [half, 0]);
  // The shaded side ends in a crooked ridge.
  const ridge: Point[] = [0.22, 0.45, 0.7, 1].map((down, index) => [
    lean + half * ((index % 2 ? 0.02 : 0.16) + 0.04 * down),
    -h * (1 - down),
  ]);
  shape(c, shade(color, 0.17), top, ...ridge, [half, 0]);
  const reach = 0.3 + 0.1 * k;
  const [left, right] = [sideAt(-1, reach), sideAt(1, reach)];
  const across = (part: number, drop: number): Point => [
    left[0] + (right[0] - left[0]) * part,
    left[1] + drop * h,
  ];
  shape(
    c,
    snow,
    top,
    left,
    across(0.14, -0.06),
    across(0.28, 0.04),
    across(0.42, -0.07),
    across(0.56, 0.07),
    across(0.7, -0.05),
    across(0.86, 0.03),
    right,
  );
  shape(
    c,
    mix(snow, color, 0.36),
    top,
    ridge[0],
    across(0.56, 0.07),
    across(0.7, -0.05),
    across(0.86, 0.03),
    right,
  );
}

export const MOUNTAINS: Landscape = {
  every: 5,
  apart: 150,
  haze: [0.5, 0.6],
  cloud: '#d3dff5',
  far(c, { far, sky }, hills, step, width) {
    const stride = 3;
    for (let n = -stride; n * step < width + 3 * step; n += stride) {
      const v = hills[(n + 64) % hills.length];
      c.save();
      c.translate(n * step, VIEW_HEIGHT);
      const color = mix(far, sky[0], 0.22 + 0.1 * (v % 0.1) * 10);
      peak(c, step * 3.4, VIEW_HEIGHT * (0.5 + 0.3 * v), color, mix(far, '#ffffff', 0.55), v);
      c.restore();
    }
  },
  mid(c, { mid }, { w, h, k }) {
    peak(c, w / 2 + 62, 1.4 * h * 0.92, shade(mid, 0.08 * k), '#f8fafc', k);
  },
  near(c, { near, groundTop }, { r, n }) {
    const tree = shade(near, 0.22);
    for (const [x, size] of [
      [-0.62, 0.78],
      [0.5, 1.04],
      [0.02, 0.62],
    ]) {
      c.save();
      c.translate(x * r, -r * 0.2);
      pine(c, 46 * size, 104 * size, mix(tree, near, scatter(n, size) * 0.4), '#eef4ff');
      c.restore();
    }
    const drift = mix(groundTop, near, 0.28);
    fill(c, drift, () => c.ellipse(0, 8, r * 1.3, r * 0.44, 0, Math.PI, 0));
    fill(c, tint(drift, 0.5), () => {
      c.ellipse(0, 8, r * 1.3, r * 0.44, 0, Math.PI, 1.7 * Math.PI);
      c.ellipse(6, 16, r * 1.3, r * 0.44, 0, 1.7 * Math.PI, Math.PI, true);
    });
  },
  landmark(c) {
    fill(c, '#dfe8f8', () => c.ellipse(0, 8, 122, 40, 0, Math.PI, 0));
    glow(c, -6, -50, 80, '#ffb454', 0.6);
    box(c, 16, -108, 12, 30, 2, '#6d5566');
    oval(c, 22, -109, 9, 4, '#ffffff');
    for (const [x, y, r] of [
      [28, -126, 5],
      [36, -140, 7],
      [34, -158, 9],
    ]) {
      disc(c, x, y, r, 'rgba(240,246,255,.55)');
    }
    for (let log = 0; log < 5; log++)
      box(c, -36, -70 + 8 * log, 72, 9, 4, log % 2 ? '#a9714b' : '#b87f56');
    shape(c, 'rgba(60,40,90,.3)', [16, -30], [16, -70], [36, -70], [36, -30]);
    shape(c, '#8b5a3e', [-46, -66], [0, -106], [46, -66]);
    shape(c, '#ffffff', [-52, -64], [-2, -116], [52, -64], [40, -64], [0, -100], [-38, -64]);
    box(c, -24, -60, 18, 16, 3, '#ffdf80');
    line(c, 2, '#7a4c33', [-15, -60], [-15, -44]);
    line(c, 2, '#7a4c33', [-24, -52], [-6, -52]);
    fill(c, '#5c3a2c', () => c.roundRect(4, -54, 16, 25, [8, 8, 0, 0]));
  },
};
