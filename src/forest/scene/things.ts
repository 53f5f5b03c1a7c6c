import type { ProjectileKind } from '../chapters.ts';
import {
  type Brush,
  body,
  box,
  disc,
  line,
  oval,
  type Point,
  shade,
  shape,
  stroke,
  tint,
} from './brush.ts';

/**
 * What the child collects, around the origin. Drawn and not written as emoji: the fonts of many school
 * machines lack some of them. The bar over the game shows the same drawings.
 */
export type Thing = ProjectileKind | 'coin' | 'gem' | 'key' | 'heart' | 'lostHeart';

export function drawCoin(c: Brush): void {
  oval(c, 0, 1.4, 10.8, 11.6, '#9a4a06');
  oval(c, 0, 0, 10, 11, '#f59e0b');
  oval(c, 0, 0, 7.6, 8.6, '#fcd34d');
  oval(c, 0.8, 0.8, 6, 7, '#fde047');
  box(c, -1.7, -4.4, 3.6, 9, 1.8, '#d97706');
  stroke(c, 1.7, '#fffbe0', () => c.arc(0, 0, 7, 1.05 * Math.PI, 1.45 * Math.PI));
}

export function drawGem(c: Brush): void {
  shape(c, '#8c1450', [0, -17.5], [13.5, 0.6], [0, 18.5], [-13.5, 0.6]);
  shape(c, '#f472b6', [0, -16], [12, 0], [0, 16], [-12, 0]);
  shape(c, '#db2777', [0, 16], [12, 0], [4, 0]);
  shape(c, '#ec4899', [0, -16], [12, 0], [4, 0]);
  shape(c, '#fbcfe8', [0, -16], [4, 0], [0, 16], [-6, 0]);
  shape(c, '#ffffff', [-1, -11], [1.4, -1], [-4, -1]);
}

export function drawKey(c: Brush): void {
  const bow = () => {
    c.arc(-7, 0, 7, 0, 2 * Math.PI);
    c.moveTo(0, 0);
    c.lineTo(14, 0);
    c.lineTo(14, 6);
    c.moveTo(8, 0);
    c.lineTo(8, 5);
  };
  c.save();
  c.rotate(-0.6);
  c.translate(0, 1);
  stroke(c, 7.5, '#9a4a06', bow);
  c.translate(0, -1);
  stroke(c, 4.4, '#fbbf24', bow);
  stroke(c, 1.6, '#fef3c7', () => c.arc(-7, 0, 7, Math.PI, 1.5 * Math.PI));
  c.restore();
}

function heart(c: Brush): void {
  c.moveTo(0, 10);
  c.bezierCurveTo(-17, -2, -11, -13, -4.6, -11.4);
  c.quadraticCurveTo(-1, -10.6, 0, -6.6);
  c.quadraticCurveTo(1, -10.6, 4.6, -11.4);
  c.bezierCurveTo(11, -13, 17, -2, 0, 10);
}

function drawHeart(c: Brush, color: string): void {
  body(c, color, () => heart(c), 2, 2.4);
  stroke(c, 2, tint(color, 0.6), () => c.arc(-5.6, -5.4, 3.4, Math.PI, 1.5 * Math.PI));
}

const star = (c: Brush, outer: number, inner: number) => {
  for (let point = 0; point < 10; point++) {
    const r = point % 2 ? inner : outer;
    const angle = (point * Math.PI) / 5 - Math.PI / 2;
    c.lineTo(r * Math.cos(angle), r * Math.sin(angle));
  }
  c.closePath();
};

const BOLT: readonly Point[] = [
  [3, -14],
  [-5, 0],
  [5, 0],
  [-3, 14],
];

/** What the child shoots, in its six looks. */
const PROJECTILES: Readonly<Record<ProjectileKind, (c: Brush) => void>> = {
  bubble(c) {
    disc(c, 0, 0, 13, 'rgba(165,243,252,.6)');
    c.lineWidth = 2;
    c.strokeStyle = 'rgba(14,116,144,.35)';
    c.beginPath();
    c.arc(0, 0, 14, 0, 2 * Math.PI);
    c.stroke();
    c.strokeStyle = 'rgba(255,255,255,.95)';
    c.beginPath();
    c.arc(0, 0, 12.4, 0, 2 * Math.PI);
    c.stroke();
    // Two braces: a bubble of code.
    for (const side of [-1, 1]) {
      stroke(c, 2, '#0e7490', () => {
        c.moveTo(2.4 * side, -5.4);
        c.quadraticCurveTo(4.8 * side, -5.4, 4.6 * side, -2.6);
        c.quadraticCurveTo(4.6 * side, 0, 7 * side, 0);
        c.quadraticCurveTo(4.6 * side, 0, 4.6 * side, 2.6);
        c.quadraticCurveTo(4.8 * side, 5.4, 2.4 * side, 5.4);
      });
    }
    oval(c, -5.4, -8, 3.4, 1.9, '#ffffff');
  },
  leaf(c) {
    c.save();
    c.rotate(0.6);
    const blade = () => {
      c.moveTo(-14, 0);
      c.bezierCurveTo(-7, -10, 7, -9, 14, 0);
      c.bezierCurveTo(7, 9, -7, 10, -14, 0);
    };
    body(c, '#4ade80', blade, 2.4, 2.4);
    line(c, 1.7, '#166534', [-15, 0], [11, 0]);
    for (const x of [-6, 0, 6]) line(c, 1.2, '#16a34a', [x - 2, 0], [x + 2, -4]);
    c.restore();
  },
  drop(c) {
    body(
      c,
      '#38bdf8',
      () => {
        c.moveTo(0, -14);
        c.bezierCurveTo(4, -6, 10, -2, 10, 4);
        c.arc(0, 4, 10, 0, Math.PI);
        c.bezierCurveTo(-10, -2, -4, -6, 0, -14);
      },
      2.4,
      2.6,
    );
    oval(c, -4, 3, 2.4, 4, '#e0f7ff');
  },
  snowflake(c) {
    const arms = () => {
      for (let arm = 0; arm < 6; arm++) {
        const angle = (arm * Math.PI) / 3;
        const at = (r: number, turn: number): Point => [
          r * Math.cos(angle + turn),
          r * Math.sin(angle + turn),
        ];
        c.moveTo(0, 0);
        c.lineTo(...at(13, 0));
        c.moveTo(...at(11.5, 0.42));
        c.lineTo(...at(7.5, 0));
        c.lineTo(...at(11.5, -0.42));
      }
    };
    stroke(c, 5.4, '#3b82c4', arms);
    stroke(c, 2.7, '#f0f9ff', arms);
  },
  star(c) {
    const points = () => star(c, 14, 7);
    c.lineJoin = 'round';
    body(c, '#fde047', points, 3, 2.6);
    line(c, 2.2, '#ffffff', [-4.4, -2.6], [-1.4, -7]);
  },
  bolt(c) {
    line(c, 9, '#a16207', ...BOLT);
    line(c, 5, '#fde047', ...BOLT);
    line(c, 1.6, '#fffbe0', [2, -12], [-3.6, -1.6]);
  },
};

const THINGS: Readonly<Record<Thing, (c: Brush) => void>> = {
  ...PROJECTILES,
  coin: drawCoin,
  gem: drawGem,
  key: drawKey,
  heart: (c) => drawHeart(c, '#f43f5e'),
  lostHeart: (c) => drawHeart(c, '#c3bdd3'),
};

export const drawThing = (c: Brush, thing: Thing): void => THINGS[thing](c);

/** A tick in a green box: done. */
export function drawTick(c: Brush): void {
  box(c, -11, -10, 22, 22, 6, shade('#22c55e', 0.4));
  box(c, -11, -11, 22, 22, 6, '#22c55e');
  line(c, 3.6, '#ffffff', [-5, 0], [-1.4, 4], [5.4, -4.6]);
}
