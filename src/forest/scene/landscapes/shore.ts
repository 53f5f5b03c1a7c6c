import {
  type Brush,
  box,
  disc,
  fade,
  fill,
  line,
  mix,
  oval,
  scatter,
  shade,
  shape,
  sheer,
  stroke,
  tint,
} from '../brush.ts';
import { VIEW_HEIGHT } from '../view.ts';
import type { Landscape } from './landscape.ts';

const HORIZON = 296;

function palm(c: Brush, x: number, y: number, height: number, lean: number): void {
  const [tipX, tipY] = [x + lean, y - height];
  for (const [width, color, off] of [
    [9, '#7c4a26', 1.5],
    [6.5, '#a8713e', 0],
  ] as const) {
    stroke(c, width, color, () => {
      c.moveTo(x + off, y);
      c.quadraticCurveTo(x + off + lean * 0.1, y - height * 0.6, tipX + off, tipY);
    });
  }
  for (const [angle, length] of [
    [-2.9, 34],
    [-0.25, 34],
    [-2.35, 32],
    [-0.8, 32],
    [2.75, 24],
    [0.4, 24],
    [-1.55, 24],
  ]) {
    const [ex, ey] = [tipX + Math.cos(angle) * length, tipY + Math.sin(angle) * length * 0.55 + 9];
    const [mx, my] = [(tipX + ex) / 2, tipY + Math.sin(angle) * length * 0.7 - 9];
    fill(c, angle < -1.2 ? '#2f9e6b' : '#1f7f5c', () => {
      c.moveTo(tipX, tipY + 1);
      c.quadraticCurveTo(mx, my - 5, ex, ey);
      c.quadraticCurveTo(mx, my + 8, tipX, tipY + 3);
    });
  }
  disc(c, tipX - 3, tipY + 5, 3.6, '#7c4a26');
  disc(c, tipX + 4, tipY + 6, 3.6, '#8f5a30');
}

function sail(c: Brush, x: number, y: number, size: number): void {
  c.save();
  c.translate(x, y);
  c.scale(size, size);
  shape(c, '#ffffff', [-2, -34], [-2, -5], [-20, -5]);
  shape(c, '#f7a18f', [2, -28], [2, -5], [15, -5]);
  fill(c, '#b4552f', () => {
    c.moveTo(-20, -2);
    c.lineTo(18, -2);
    c.quadraticCurveTo(14, 7, 8, 7);
    c.lineTo(-11, 7);
    c.quadraticCurveTo(-17, 6, -20, -2);
  });
  c.restore();
}

export const SHORE: Landscape = {
  every: 5,
  apart: 215,
  haze: [0.12, 0.2],
  cloud: '#effaff',
  far(c, { far, mid, sky }, hills, step, width) {
    fill(c, mix(far, sky[1], 0.36), () => {
      c.moveTo(-step, HORIZON + 2);
      for (let n = 0; n * step < width + 4 * step; n += 5) {
        const height = Math.max(0, hills[n % 64] - 0.5) * 118;
        c.quadraticCurveTo((n + 2.5) * step, HORIZON - 2 * height, (n + 5) * step, HORIZON + 2);
      }
    });
    c.fillStyle = fade(c, HORIZON, VIEW_HEIGHT, tint(far, 0.3), far, mid);
    c.fillRect(0, HORIZON, width, VIEW_HEIGHT - HORIZON);
    // Glints lie closer together the farther away they are.
    for (let glint = 0; glint < width / 9; glint++) {
      const deep = scatter(glint, 5) ** 2;
      const length = 10 + 34 * deep;
      box(
        c,
        scatter(glint, 1) * width,
        HORIZON + 5 + 118 * deep,
        length,
        1.2 + 1.8 * deep,
        1,
        sheer('#ffffff', 0.34 + 0.3 * scatter(glint, 9)),
      );
    }
    for (let boat = 0; boat * 430 < width; boat++) {
      sail(
        c,
        180 + 430 * boat + 120 * scatter(boat, 3),
        HORIZON + 10 + 10 * scatter(boat, 8),
        0.7 + 0.35 * scatter(boat, 2),
      );
    }
  },
  mid(c, { near, groundTop }, { w, h, k }) {
    const half = w * 0.9 + 26;
    const rock = mix('#1c9a8c', near, 0.12);
    oval(c, 0, 0, half + 14, 7, 'rgba(255,255,255,.6)');
    fill(c, shade(groundTop, 0.12), () => c.ellipse(0, 2, half + 5, 13, 0, Math.PI, 0));
    fill(c, groundTop, () => c.ellipse(-3, 0, half, 13, 0, Math.PI, 0));
    const rise = 0.26 * h;
    fill(c, shade(rock, 0.2), () => c.ellipse(half * 0.12, -5, half * 0.68, rise, 0, Math.PI, 0));
    fill(c, rock, () => c.ellipse(half * 0.06, -5, half * 0.58, rise * 0.9, 0, Math.PI, 0));
    oval(c, -half * 0.18, -5 - rise * 0.55, half * 0.17, rise * 0.1, tint(rock, 0.3));
    palm(c, -half * 0.3, -rise * 0.62, 52 + 20 * k, -16 + 10 * k);
    if (k > 0.35) palm(c, half * 0.34, -rise * 0.62, 44 + 12 * k, 18);
  },
  near(c, { near }, { r, n }) {
    const rocks = [
      [-0.7, 0.46],
      [0.62, 0.5],
      [0, 0.74],
    ];
    for (const [x, size] of rocks) {
      const [cx, height] = [x * r, size * r * 0.92];
      const half = size * r * 0.8;
      const stone = (inset: number) => {
        c.moveTo(cx - half + inset, 14);
        c.quadraticCurveTo(
          cx - half * 0.9 + inset,
          -height * 0.7,
          cx - half * 0.3,
          -height + inset,
        );
        c.quadraticCurveTo(
          cx + half * 0.4,
          -height - 3 + inset,
          cx + half * 0.72 - inset,
          -height * 0.5,
        );
        c.quadraticCurveTo(cx + half - inset, -height * 0.2, cx + half - inset, 14);
      };
      fill(c, shade(near, 0.22), () => stone(0));
      fill(c, near, () => stone(5));
      line(
        c,
        4,
        tint(near, 0.25),
        [cx - half * 0.52, -height * 0.56],
        [cx - half * 0.26, -height * 0.78],
      );
    }
    disc(c, (scatter(n) - 0.5) * r, -8, 5, '#fb923c');
  },
  landmark(c) {
    fill(c, '#fde68a', () => c.ellipse(0, 8, 96, 30, 0, Math.PI, 0));
    fill(c, '#1c8f86', () => c.ellipse(10, 0, 58, 32, 0, Math.PI, 0));
    const wide = (y: number) => 15 + (y + 150) * 0.06;
    for (let band = 0; band < 5; band++) {
      const [top, foot] = [-140 + band * 24, -116 + band * 24];
      shape(
        c,
        band % 2 ? '#ffffff' : '#f0705f',
        [-wide(top), top],
        [wide(top), top],
        [wide(foot), foot],
        [-wide(foot), foot],
      );
    }
    shape(c, 'rgba(60,30,90,.2)', [5, -140], [wide(-140), -140], [wide(-20), -20], [8, -20]);
    box(c, -19, -146, 38, 7, 3, '#34406b');
    box(c, -11, -166, 22, 21, 3, '#ffe98a');
    line(c, 2, '#34406b', [0, -166], [0, -146]);
    fill(c, '#d94b45', () => {
      c.moveTo(-16, -165);
      c.quadraticCurveTo(0, -190, 16, -165);
    });
    disc(c, 0, -181, 3, '#34406b');
    fill(c, '#34406b', () => c.roundRect(-6, -40, 12, 20, [6, 6, 0, 0]));
  },
};
