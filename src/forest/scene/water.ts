import { TILE } from '../levels/level.ts';
import { cellAt } from '../rules/queries.ts';
import { isWater } from '../rules/swim.ts';
import type { ForestState } from '../state.ts';
import { type Brush, box, fade, fill, sheer, stroke } from './brush.ts';
import type { View } from './view.ts';

const T = TILE;

/** Where water lies in view: its columns, the row of its surface and its lowest row. */
function* pools({ level }: ForestState, view: View) {
  const from = Math.max(0, Math.floor(view.x / T) - 1);
  const to = Math.min(level.width - 1, Math.ceil((view.x + view.w) / T) + 1);
  const surfaceAt = (x: number) => level.rows.findIndex((row) => isWater(row[x]));
  for (let x = from; x <= to; x++) {
    const top = surfaceAt(x);
    if (top < 0) continue;
    let end = x + 1;
    while (end <= to && surfaceAt(end) === top) end++;
    let foot = top;
    while (isWater(cellAt(level, x, foot))) foot++;
    yield { x, end, top, foot };
    x = end - 1;
  }
}

const heightOfWave = (x: number, t: number) =>
  3 * Math.sin(3 * t + x / 53) + 1.4 * Math.sin(1.9 * t - x / 23);

/** Drawn twice: behind everything that swims and, more thinly, in front of it. */
export function drawWater(c: Brush, state: ForestState, view: View, isBefore: boolean): void {
  const t = state.time;
  for (const { x, end, top, foot } of pools(state, view)) {
    const [left, right, surface, bed] = [x * T, end * T, top * T + 8, foot * T + 2];
    const waves = (lift: number) => {
      for (let at = left; at <= right; at += 12) c.lineTo(at, surface + lift + heightOfWave(at, t));
    };
    const sheet = () => {
      waves(0);
      c.lineTo(right, bed);
      c.lineTo(left, bed);
    };
    if (isBefore) {
      fill(c, 'rgba(56,189,248,.34)', sheet);
      stroke(c, 3.4, '#ffffff', () => waves(0));
      continue;
    }
    fill(c, fade(c, surface, bed, '#5cc8fa', '#1d84d6'), sheet);
    stroke(c, 5, 'rgba(190,236,255,.55)', () => waves(6));
    // Light that wanders over the deep.
    for (let n = 0; n < (end - x) * 1.4; n++) {
      const at = left + ((n * 61 + 14 * Math.sin(t + n)) % Math.max(1, right - left - 30));
      const deep = surface + 24 + ((n * 37) % Math.max(1, bed - surface - 40));
      box(c, at, deep, 20, 3, 1.5, sheer('#ffffff', 0.2 + 0.14 * Math.sin(2 * t + n)));
    }
    const flow = { '}': 1, '{': -1 }[cellAt(state.level, x, top)];
    if (!flow) continue;
    for (let at = x; at < end; at++) {
      const shift = (((flow * 80 * t) % T) + T) % T;
      const tip = at * T + shift;
      if (tip < left + 12 || tip > right - 12) continue;
      stroke(c, 3, 'rgba(255,255,255,.8)', () => {
        c.moveTo(tip - 9 * flow, surface + 20);
        c.lineTo(tip + 5 * flow, surface + 20);
        c.moveTo(tip, surface + 14);
        c.lineTo(tip + 6 * flow, surface + 20);
        c.lineTo(tip, surface + 26);
      });
    }
  }
}
