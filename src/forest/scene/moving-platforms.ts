import type { ForestMoverKind } from '../levels/level.ts';
import type { ForestMover, ForestState } from '../state.ts';
import { type Brush, body, box, disc, glow, line, oval, shade, stroke, tint } from './brush.ts';
import { isInView, type View } from './view.ts';

/** Each with its upper left corner at the origin; the robot rides on y 0. */
const LOOKS: Readonly<
  Record<ForestMoverKind, (c: Brush, mover: ForestMover, time: number) => void>
> = {
  log(c, { w }) {
    body(c, '#92400e', () => c.roundRect(0, 1, w, 22, 10), 3, 5);
    line(c, 2, shade('#92400e', 0.4), [14, 15], [w * 0.5, 15]);
    line(c, 2, shade('#92400e', 0.4), [w * 0.34, 8], [w * 0.74, 8]);
    oval(c, w - 10, 12, 8, 10, '#d9a066');
    stroke(c, 1.6, '#a8713e', () => c.ellipse(w - 10, 12, 4, 5.4, 0, 0, 2 * Math.PI));
    oval(c, 18, 2.4, 13, 3.4, '#6bbf59');
  },
  cloud(c, { w }, time) {
    const puff = (lift: number, grow: number) => {
      for (let n = 0; n < 5; n++) {
        const x = 12 + ((w - 24) * n) / 4;
        const r = 13 + (n % 2 ? 4 : 0) + grow;
        c.moveTo(x + r, 12 + lift);
        c.arc(x, 12 + lift + Math.sin(2 * time + n), r, 0, 2 * Math.PI);
      }
    };
    c.fillStyle = 'rgba(70,90,170,.35)';
    c.beginPath();
    puff(4, 1.5);
    c.fill();
    c.fillStyle = '#dbe7fb';
    c.beginPath();
    puff(1, 0);
    c.fill();
    c.fillStyle = '#ffffff';
    c.beginPath();
    puff(-3, -2);
    c.fill();
  },
  train(c, { w }, time) {
    for (const x of [22, w / 2, w - 22]) {
      disc(c, x, 37, 8, '#0f0b33');
      disc(c, x, 36.4, 6.4, '#312e81');
      c.save();
      c.translate(x, 36.4);
      c.rotate(5 * time);
      line(c, 2, '#818cf8', [-4, 0], [4, 0]);
      c.restore();
    }
    body(c, '#7c3aed', () => c.roundRect(0, 6, w, 30, 8), 3, 5);
    box(c, -2, 0, w + 4, 9, 4.5, '#4c1d95');
    box(c, -2, -1, w + 4, 7, 3.5, '#c4b5fd');
    for (let x = 12; x < w - 20; x += 27) {
      box(c, x, 13, 18, 11, 3, '#4c1d95');
      box(c, x + 1, 14, 16, 9, 2.4, '#fde047');
    }
    glow(c, w, 28, 16, '#fef3c7', 0.9);
  },
  elevator(c, { w, y }) {
    line(c, 5, '#312e81', [w / 2, 0], [w / 2, -y - 96]);
    line(c, 2.4, '#818cf8', [w / 2, 0], [w / 2, -y - 96]);
    box(c, 0, 2, w, 15, 5, shade('#a5b4fc', 0.55));
    box(c, 0, 0, w, 14, 5, '#a5b4fc');
    box(c, 3, 1, w - 6, 3.4, 1.7, tint('#a5b4fc', 0.55));
    for (const x of [0.22, 0.5, 0.78]) {
      c.fillStyle = '#4f46e5';
      c.beginPath();
      c.moveTo(w * x - 5, 11);
      c.lineTo(w * x, 6);
      c.lineTo(w * x + 5, 11);
      c.fill();
    }
    disc(c, w / 2, -3, 6, '#4f46e5');
  },
};

export function drawMovers(c: Brush, { movers, time }: ForestState, view: View): void {
  for (const mover of movers) {
    if (!isInView(view, mover.x + mover.w / 2, 100 + mover.w / 2)) continue;
    c.save();
    c.translate(mover.x, mover.y);
    LOOKS[mover.def.kind](c, mover, time);
    c.restore();
  }
}
