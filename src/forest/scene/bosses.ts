import { HITS_TO_STUN } from '../rules/boss.ts';
import type { ForestBoss, ForestState } from '../state.ts';
import {
  type Brush,
  body,
  box,
  disc,
  fill,
  glow,
  line,
  oval,
  type Point,
  placed,
  shade,
  shape,
  stroke,
  tint,
} from './brush.ts';
import { drawThing } from './things.ts';

const RIM = 6;
const CRESCENT = 10;

interface Look {
  /** With the middle of its foot at the origin, looking to the right; `t` in seconds. */
  readonly draw: (c: Brush, t: number) => void;
  readonly brow: string;
}

/** A limb with a dark rim; its outline is the line down its middle. */
function drawLimb(c: Brush, color: string, width: number, outline: () => void): void {
  c.save();
  c.translate(0, 1.5);
  stroke(c, width + 4, shade(color, 0.5), outline);
  c.restore();
  stroke(c, width, color, outline);
}

const drawArm = (c: Brush, color: string, width: number, from: Point, bend: Point, to: Point) =>
  drawLimb(c, color, width, () => {
    c.moveTo(...from);
    c.quadraticCurveTo(...bend, ...to);
  });

function drawTree(c: Brush, t: number): void {
  const [bark, crown] = ['#8a5535', '#1f7a45'];
  for (const side of [-1, 1]) {
    const sway = 4 * Math.sin(3 * t + side);
    const hand: Point = [72 * side, -58 + sway];
    drawArm(c, bark, 9, [30 * side, -40], [52 * side, -34], hand);
    for (const [x, y] of [
      [10, -9],
      [13, 2],
      [3, -13],
    ]) {
      line(c, 6, shade(bark, 0.45), hand, [hand[0] + x * side, hand[1] + y]);
      line(c, 3.6, bark, hand, [hand[0] + x * side, hand[1] + y]);
    }
  }
  body(
    c,
    bark,
    () => {
      c.moveTo(-30, -82);
      c.quadraticCurveTo(-30, -28, -50, -2);
      c.quadraticCurveTo(-30, -8, -22, 0);
      c.quadraticCurveTo(0, -8, 24, 0);
      c.quadraticCurveTo(32, -8, 52, -2);
      c.quadraticCurveTo(36, -28, 36, -82);
    },
    RIM,
    8,
  );
  for (const [x, y, foot] of [
    [-22, -44, -16],
    [-12, -36, -20],
    [26, -22, -8],
  ]) {
    line(c, 3, shade(bark, 0.3), [x, y], [x - 3, foot]);
  }
  const leaves = [
    [-38, -84, 24],
    [40, -80, 24],
    [-24, -106, 24],
    [24, -106, 25],
    [0, -94, 32],
    [-2, -118, 18],
  ] as const;
  for (const [x, y, r] of leaves) disc(c, x, y + 2, r + 4, shade(crown, 0.5));
  for (const [x, y, r] of leaves) disc(c, x, y, r, shade(crown, 0.2));
  for (const [x, y, r] of leaves) disc(c, x - 2, y - 5, r * 0.86, crown);
  for (const [x, y, rx] of [
    [-34, -100, 8],
    [-8, -124, 9],
    [-44, -84, 6],
  ]) {
    oval(c, x, y, rx, rx * 0.5, tint(crown, 0.28));
  }
  for (const [x, y] of [
    [-30, -74],
    [-18, -112],
    [32, -116],
    [-46, -96],
  ]) {
    disc(c, x, y + 1, 6, '#7f1d1d');
    disc(c, x, y, 5, '#ef4444');
    disc(c, x - 1.6, y - 1.8, 1.5, '#ffffff');
  }
  drawMaw(c, 16, -50, 17);
}

/** A mouth that shouts, with two teeth. */
function drawMaw(c: Brush, x: number, y: number, half: number): void {
  fill(c, '#2a0f1c', () => {
    c.moveTo(x - half, y);
    c.quadraticCurveTo(x, y + 5, x + half, y - 1);
    c.quadraticCurveTo(x + half * 0.8, y + 24, x, y + 24);
    c.quadraticCurveTo(x - half * 0.9, y + 22, x - half, y);
  });
  oval(c, x, y + 18, half * 0.5, 5, '#f87171');
  for (const tooth of [-0.42, 0.36]) {
    box(c, x + half * tooth - 3.5, y + 1, 8, 8, 2, '#ffffff');
  }
}

function drawYeti(c: Brush, t: number): void {
  const fur = '#e2e8f0';
  for (const side of [-1, 1]) {
    const sway = 4 * Math.sin(3 * t + side);
    drawArm(c, fur, 17, [44 * side, -72], [76 * side, -58], [64 * side, -22 + sway]);
    for (const x of [-6, 0, 6]) {
      line(c, 5.4, '#5b8fc9', [64 * side + x, -16 + sway], [64 * side + x * 1.4, -10 + sway]);
    }
    body(
      c,
      '#d9a066',
      () => {
        c.moveTo(20 * side, -112);
        c.quadraticCurveTo(46 * side, -116, 44 * side, -140);
        c.quadraticCurveTo(30 * side, -128, 8 * side, -118);
      },
      4,
      3,
    );
  }
  const shag = () => {
    const side: Point[] = [
      [-42, -104],
      [-50, -84],
      [-55, -62],
      [-58, -38],
      [-57, -14],
      [-50, 0],
    ];
    c.moveTo(-24, -120);
    for (const [x, y] of side) {
      c.lineTo(x - 3, y);
      c.lineTo(x + 5, y - 3);
    }
    for (let x = -44; x < 46; x += 12) {
      c.lineTo(x + 5, -7);
      c.lineTo(x + 11, 0);
    }
    for (const [x, y] of side.toReversed()) {
      c.lineTo(-x - 5, y - 3);
      c.lineTo(-x + 3, y - 12);
    }
    c.lineTo(24, -120);
    for (const x of [14, 2, -10]) {
      c.lineTo(x + 6, -114);
      c.lineTo(x, -124);
    }
  };
  body(c, fur, shag, RIM, CRESCENT);
  for (const [x, y] of [
    [-36, -66],
    [-26, -30],
    [-40, -38],
    [40, -30],
    [-24, -88],
  ]) {
    stroke(c, 3, '#b4c3dc', () => {
      c.moveTo(x - 6, y - 5);
      c.lineTo(x, y + 2);
      c.lineTo(x + 6, y - 5);
    });
  }
  box(c, -1, -111, 58, 54, 24, '#5b8fc9');
  box(c, 1, -110, 55, 50, 22, '#93c5fd');
  placed(c, -6, -32, () => drawThing(c, 'snowflake'), { size: 1.35 });
  fill(c, '#1e2a52', () => c.roundRect(14, -73, 32, 11, 5));
  for (const x of [20, 29, 38]) shape(c, '#ffffff', [x - 3.4, -73], [x + 3.4, -73], [x, -66]);
}

function drawOctopus(c: Brush, t: number): void {
  const skin = '#9333ea';
  /** It lies on the ground, rises and curls in at its tip. */
  const arm = (side: number, n: number) => {
    const sway = 3 * Math.sin(3 * t + n * 1.4 + side);
    const [out, up] = [52 + 17 * n, 8 + 17 * n + sway];
    drawLimb(c, n % 2 ? shade(skin, 0.14) : skin, 12 - n, () => {
      c.moveTo(side * 8, -32);
      c.bezierCurveTo(side * 24, 6, side * (out - 6), 4, side * out, -up);
      c.bezierCurveTo(
        side * (out + 4),
        -up - 27,
        side * (out - 25),
        -up - 25,
        side * (out - 17),
        -up - 6,
      );
    });
    for (const on of [0.5, 0.68, 0.86]) {
      disc(c, side * out * on, -5 - 5 * on ** 6, 2.2, '#e9d5ff');
    }
  };
  for (const n of [2, 1, 0]) for (const side of [-1, 1]) arm(side, n);
  body(
    c,
    skin,
    () => {
      c.moveTo(-42, -28);
      c.bezierCurveTo(-68, -148, 84, -148, 54, -28);
      c.quadraticCurveTo(30, -12, 6, -20);
      c.quadraticCurveTo(-20, -10, -42, -28);
    },
    RIM,
    CRESCENT,
  );
  for (const [x, y, r] of [
    [-30, -62, 6],
    [-22, -80, 4],
    [-34, -44, 4],
  ]) {
    disc(c, x, y, r, tint(skin, 0.3));
  }
  stroke(c, 6, tint(skin, 0.5), () => c.arc(-6, -76, 29, 1.08 * Math.PI, 1.4 * Math.PI));
  drawMaw(c, 22, -64, 14);
}

function drawMegaBot(c: Brush, t: number): void {
  const steel = '#475569';
  const lift = 5 * Math.sin(3 * t);
  // One arm raised, one ready.
  drawArm(c, '#94a3b8', 12, [-46, -66], [-74, -62], [-68, -98 + lift]);
  disc(c, -68, -58 + lift * 0.4, 9, '#92610a');
  disc(c, -68, -59 + lift * 0.4, 7.4, '#fbbf24');
  body(c, '#cbd5e1', () => c.arc(-68, -112 + lift, 16, 0, 2 * Math.PI), 5, 4);
  for (const x of [-74, -68, -62]) line(c, 3, steel, [x, -122 + lift], [x, -112 + lift]);
  drawArm(c, '#94a3b8', 12, [48, -52], [72, -44], [64, -22 - lift]);
  disc(c, 64, -20 - lift, 9, '#cbd5e1');
  for (const x of [-32, -11, 11, 32]) {
    disc(c, x, -5, 8, '#0f172a');
    disc(c, x, -5.6, 3.4, '#64748b');
  }
  line(c, 6, shade(steel, 0.4), [-18, -116], [-24, -138]);
  glow(c, -24, -142, 18, '#ef4444', 0.6);
  disc(c, -24, -141, 7.4, '#7f1d1d');
  disc(c, -24, -142, 6, '#ef4444');
  disc(c, -26, -144, 1.8, '#ffffff');
  body(c, steel, () => c.roundRect(-56, -122, 112, 114, 22), RIM, CRESCENT);
  stroke(c, 5, tint(steel, 0.35), () => c.arc(-30, -94, 19, 1.05 * Math.PI, 1.45 * Math.PI));
  box(c, 0, -110, 56, 42, 12, '#0f172a');
  for (const y of [-98, -91, -84]) line(c, 3, shade(steel, 0.35), [-42, y], [-20, y]);
  box(c, -38, -56, 76, 32, 9, shade(steel, 0.45));
  disc(c, -23, -40, 9, '#7c2d12');
  disc(c, -23, -41, 7.4, '#fb923c');
  disc(c, -25, -43, 2.2, '#ffffff');
  for (const n of [0, 1, 2, 3, 4]) {
    const isOn = Math.sin(4 * t + n) > -0.4;
    box(c, -6 + 8 * n, -50, 5, 20, 2, isOn ? '#38bdf8' : '#0f172a');
  }
  for (const x of [-46, 46]) disc(c, x, -18, 2.8, tint(steel, 0.4));
}

const LOOKS: Readonly<Record<number, Look>> = {
  1: { draw: drawTree, brow: '#0c3d24' },
  2: { draw: drawYeti, brow: '#3d5f97' },
  3: { draw: drawOctopus, brow: '#4c1277' },
  4: { draw: drawMegaBot, brow: '#fbbf24' },
};

/** A chapter's boss with the middle of its foot at the origin, looking to the right. */
export function drawBossFigure(c: Brush, chapter: number, t: number, isStunned = false): void {
  const { draw, brow } = LOOKS[chapter];
  draw(c, t);
  const [x, y] = [17.3, -89.9];
  for (const [at, r, pupil, ahead] of [
    [x, 12, 6, 3],
    [x + 26, 10, 5, 2],
  ]) {
    disc(c, at, y + 1, r + 1.4, 'rgba(26,20,70,.4)');
    disc(c, at, y, r, '#ffffff');
    disc(c, at + ahead, y + 1, pupil, isStunned ? '#f59e0b' : '#dc2626');
    disc(c, at + ahead, y + 1, pupil * 0.45, '#1f0a12');
    disc(c, at + ahead - 2, y - 1.4, 1.8, '#ffffff');
  }
  line(c, 6, brow, [x - 13, y - 17], [x + 9, y - 9]);
  line(c, 5.4, brow, [x + 19, y - 9], [x + 36, y - 15]);
}

function drawHealth(c: Brush, boss: ForestBoss, points: number): void {
  const middle = boss.x + boss.w / 2;
  for (let point = 0; point < points; point++) {
    placed(
      c,
      middle + 25 * (point - (points - 1) / 2),
      boss.y - 46,
      () => drawThing(c, point < boss.hp ? 'heart' : 'lostHeart'),
      { size: 0.95 },
    );
  }
  box(c, boss.x - 1, boss.y - 29, boss.w + 2, 9, 4.5, 'rgba(26,20,70,.55)');
  if (boss.hits > 0) {
    const width = (boss.w * Math.min(boss.hits, HITS_TO_STUN)) / HITS_TO_STUN;
    box(c, boss.x, boss.y - 28, width, 7, 3.5, '#67e8f9');
  }
}

export function drawBoss(c: Brush, { boss, level }: ForestState): void {
  if (!boss || boss.mode === 'dead') return;
  const [middle, foot] = [boss.x + boss.w / 2, boss.y + boss.h];
  const breath = 0.03 * Math.sin(3 * boss.t);
  oval(c, middle, foot + 2, 58, 8, 'rgba(26,20,70,.26)');
  c.save();
  c.translate(middle, foot);
  c.scale(boss.dir * (1 + breath), 1 - breath);
  drawBossFigure(c, level.chapter, boss.t, boss.mode === 'stun');
  c.restore();
  drawHealth(c, boss, level.boss?.slots.length ?? 0);
}
