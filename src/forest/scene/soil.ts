import {
  type Brush,
  disc,
  fill,
  line,
  oval,
  scatter,
  shade,
  shape,
  sheer,
  stroke,
  tint,
} from './brush.ts';

/** How the ground of a chapter looks, besides the colours of its theme. */
export interface Soil {
  readonly deep: string;
  readonly pit: string;
  /** The strip on top: the width of a piece of its hem, the depth of the strip and of the piece. */
  readonly hem: { readonly every: number; readonly strip: number; readonly deep: number };
  /** How high it swells over the ground. */
  readonly swell: number;
  /** Something `size` wide that lies in the ground, around the origin. */
  stone(c: Brush, ground: string, size: number, chance: number): void;
  /** Something small and rare that lies there, too. */
  find(c: Brush): void;
  /** What stands on it, with its foot at the origin; most chances give nothing. */
  plant(c: Brush, top: string, chance: number): void;
}

function pebble(c: Brush, ground: string, size: number, chance: number): void {
  const [rx, ry] = [size / 2, size * (0.34 + 0.08 * chance)];
  const color = tint(ground, 0.17);
  oval(c, 0, 2, rx, ry, shade(ground, 0.36));
  oval(c, 0, 0, rx, ry, color);
  oval(c, -rx * 0.24, -ry * 0.42, rx * 0.38, ry * 0.24, tint(color, 0.22));
}

const tuft = (c: Brush, color: string) => {
  for (const [x, tip, high] of [
    [-5, -9, 12],
    [0, 1, 17],
    [5, 10, 11],
  ]) {
    fill(c, color, () => {
      c.moveTo(x - 2.4, 3);
      c.quadraticCurveTo(x - 1, -high * 0.5, tip, -high);
      c.quadraticCurveTo(x + 2, -high * 0.5, x + 2.4, 3);
    });
  }
};

function bush(c: Brush, color: string): void {
  for (const [x, y, r] of [
    [-13, -6, 10],
    [13, -6, 11],
    [0, -11, 13],
  ]) {
    disc(c, x, y + 1.5, r + 1, shade(color, 0.3));
    disc(c, x, y, r, color);
  }
  oval(c, -4, -18, 5, 2.6, tint(color, 0.25));
  oval(c, 12, -12, 4, 2, tint(color, 0.2));
}

const WOOD: Soil = {
  deep: '#5b3d40',
  pit: '#12302c',
  hem: { every: 12, strip: 11, deep: 10 },
  swell: 0,
  stone: pebble,
  find(c) {
    line(c, 5, '#f3e3cf', [-8, 0], [8, 0]);
    for (const x of [-10, 10]) for (const y of [-3, 3]) disc(c, x, y, 3.6, '#f3e3cf');
  },
  plant(c, top, chance) {
    if (chance < 0.3) tuft(c, shade(top, 0.1));
    else if (chance < 0.37) {
      line(c, 2, '#3f8f45', [0, 3], [0, -12]);
      for (let leaf = 0; leaf < 5; leaf++) {
        const angle = (leaf * 2 * Math.PI) / 5 - 0.3;
        disc(c, 4 * Math.cos(angle), -14 + 4 * Math.sin(angle), 3.1, '#ffffff');
      }
      disc(c, 0, -14, 2.6, '#f5d76a');
    } else if (chance < 0.45) bush(c, shade(top, 0.3));
    else if (chance < 0.49) {
      fill(c, '#e9dcc3', () => c.roundRect(-3, -9, 6, 13, 2));
      fill(c, '#9a6a4a', () => c.ellipse(0, -8, 9, 7, 0, Math.PI, 0));
      oval(c, -3, -11, 2.4, 1.4, '#c79a76');
    }
  },
};

const ROCK: Soil = {
  deep: '#3c3d78',
  pit: '#232a52',
  hem: { every: 24, strip: 12, deep: 9 },
  swell: 3,
  stone(c, ground, size, chance) {
    const half = size / 2;
    const high = half * (0.6 + 0.3 * chance);
    const color = tint(ground, 0.15);
    const points = [
      [-half, high * 0.5],
      [-half * 0.6, -high * 0.6],
      [half * 0.2, -high],
      [half, -high * 0.1],
      [half * 0.6, high * 0.6],
    ] as const;
    c.save();
    c.translate(0, 2);
    shape(c, shade(ground, 0.4), ...points);
    c.restore();
    shape(c, color, ...points);
    shape(c, tint(color, 0.18), points[1], points[2], [half * 0.1, -high * 0.3]);
  },
  find(c) {
    for (const [x, lean, high] of [
      [-7, -5, 13],
      [0, 0, 20],
      [7, 5, 12],
    ]) {
      shape(c, '#a5e3f7', [x - 4, 8], [x + lean, 8 - high], [x + 4, 8]);
      shape(c, '#e0f7ff', [x - 4, 8], [x + lean, 8 - high], [x, 8]);
    }
  },
  plant(c, top, chance) {
    if (chance < 0.17) {
      const wide = 16 + 40 * chance;
      fill(c, shade(top, 0.13), () => c.ellipse(0, 2, wide, 11, 0, Math.PI, 0));
      fill(c, '#ffffff', () => c.ellipse(-1.5, 1, wide - 3, 9, 0, Math.PI, 0));
    } else if (chance < 0.23) {
      line(c, 3, '#7b6a8a', [0, 3], [1, -16]);
      line(c, 2, '#7b6a8a', [0, -6], [-8, -14]);
      line(c, 2, '#7b6a8a', [1, -9], [8, -18]);
      oval(c, -8, -14.5, 3.4, 2, '#ffffff');
      oval(c, 1, -17, 3.8, 2.2, '#ffffff');
    }
  },
};

const SAND: Soil = {
  deep: '#894d21',
  pit: '#2b2147',
  hem: { every: 48, strip: 12, deep: 6 },
  swell: 0,
  stone: pebble,
  find(c) {
    // A snail's shell, long asleep.
    disc(c, 0, 0, 9, '#f2c893');
    stroke(c, 2.4, '#b9793f', () => {
      c.arc(0, 0, 6, 0, 1.6 * Math.PI);
      c.arc(1, 0, 3, 1.5 * Math.PI, 2.9 * Math.PI);
    });
  },
  plant(c, top, chance) {
    if (chance < 0.13) tuft(c, '#7fb069');
    else if (chance < 0.19) {
      const color = '#e8935a';
      for (let arm = 0; arm < 5; arm++) {
        const angle = (arm * 2 * Math.PI) / 5 - Math.PI / 2;
        line(c, 5, color, [0, -2], [9 * Math.cos(angle), -2 + 5 * Math.sin(angle)]);
      }
      disc(c, 0, -2, 1.6, tint(color, 0.5));
    } else if (chance < 0.25) {
      fill(c, '#f7e3d0', () => c.ellipse(0, 3, 9, 10, 0, Math.PI, 0));
      for (const x of [-4, 0, 4]) line(c, 1.4, '#d9b08c', [0, 2], [x * 1.3, -5]);
    } else if (chance < 0.28) oval(c, 0, 1, 13, 6, shade(top, 0.25));
  },
};

const STEEL: Soil = {
  deep: '#292275',
  pit: '#120c3a',
  hem: { every: 48, strip: 14, deep: 0 },
  swell: 0,
  stone(c, ground, size, chance) {
    // Vents in the wall, and here and there a lamp.
    const wide = size * 0.8;
    if (chance < 0.14) {
      c.fillStyle = shade(ground, 0.6);
      c.beginPath();
      c.roundRect(-15, -7, 30, 14, 5);
      c.fill();
      ['#67e8f9', '#fde047', '#fb7185'].forEach((lamp, index) => {
        disc(c, 8 * (index - 1), 0, 4.6, sheer(lamp, 0.3));
        disc(c, 8 * (index - 1), 0, 2.4, lamp);
      });
      return;
    }
    for (const y of [-6, 0, 6]) line(c, 2.4, shade(ground, 0.45), [-wide / 2, y], [wide / 2, y]);
  },
  find(c) {
    disc(c, 0, 0, 12, '#1d1762');
    c.strokeStyle = '#6366f1';
    c.lineWidth = 2.6;
    c.beginPath();
    c.arc(0, 0, 11, 0, 2 * Math.PI);
    c.stroke();
    for (const angle of [0.5, 2.1, 3.7, 5.2]) {
      line(c, 2.6, '#4f46e5', [0, 0], [8 * Math.cos(angle), 8 * Math.sin(angle)]);
    }
    disc(c, 0, 0, 3, '#a5b4fc');
  },
  plant(c, _top, chance) {
    if (chance < 0.07) {
      c.fillStyle = '#4338ca';
      c.fillRect(-4, -18, 8, 20);
      disc(c, 0, -20, 11, 'rgba(103,232,249,.2)');
      disc(c, 0, -20, 5, '#a5f3fc');
    } else if (chance < 0.13) {
      c.fillStyle = '#3730a3';
      c.beginPath();
      c.roundRect(-15, -18, 30, 21, 4);
      c.fill();
      c.fillStyle = '#4f46e5';
      c.beginPath();
      c.roundRect(-15, -18, 30, 6, 3);
      c.fill();
      line(c, 2, '#818cf8', [-8, -5], [8, -5]);
    }
  },
};

export const SOILS: Readonly<Record<number, Soil>> = { 1: WOOD, 2: ROCK, 3: SAND, 4: STEEL };

/** A number from 0 to 1 that decides whether a stone or a find lies in this cell. */
export const chanceOfCell = (x: number, y: number): number => scatter(x + 3, y + 11);
