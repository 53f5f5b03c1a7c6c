/*
 * Paints the cells of a level that stay where they are. The exported loop moves the brush to the
 * top left corner of a cell, picks a drawer by the cell's character and then puts the brush back,
 * so the drawers work with small local numbers. Shapes are laid down back to front, with darker
 * parts beneath and light on top.
 */
import type { ForestChapterTheme } from '../chapters.ts';
import { type ForestLevel, TILE } from '../levels/level.ts';
import { cellAt } from '../rules/queries.ts';
import {
  type Brush,
  body,
  box,
  disc,
  fade,
  fill,
  line,
  oval,
  shade,
  shape,
  tint,
} from './brush.ts';

const T = TILE;

function drawPlank(c: Brush, theme: ForestChapterTheme, isStart: boolean, isEnd: boolean): void {
  const color = theme.id === 4 ? '#94a3b8' : '#a16207';
  // Canvas takes corner radii clockwise from the upper left, so the start of a run rounds the
  // first and last, and its end the two between. A plank with neighbours on both sides gets four
  // zeros and joins them flush.
  const corners = [isStart ? 6 : 0, isEnd ? 6 : 0, isEnd ? 6 : 0, isStart ? 6 : 0];
  const plank = (y: number, h: number) => () => c.roundRect(0, y, T, h, corners);
  fill(c, shade(color, 0.5), plank(3, 14));
  fill(c, color, plank(2, 12));
  fill(c, 'rgba(255,255,255,.25)', plank(2, 3.4));
  if (theme.id === 4) {
    for (const x of [10, 38]) disc(c, x, 9, 1.7, shade(color, 0.45));
    return;
  }
  line(c, 1.6, shade(color, 0.26), [6, 9.5], [24, 9.5]);
  line(c, 1.6, shade(color, 0.26), [30, 8], [42, 8]);
  if (theme.id === 1) {
    for (const [x, w] of [
      [10, 9],
      [31, 12],
    ]) {
      oval(c, x, 2.4, w, 3.6, shade(theme.groundTop, 0.12));
      oval(c, x, 1.6, w - 1.5, 2.4, theme.groundTop);
    }
  } else if (theme.id === 2) {
    // At an open end the white strip begins 2 inside the cell, so a plank on its own gets a strip
    // T - 4 wide, while inner planks carry it right across.
    fill(c, '#ffffff', () =>
      c.roundRect(isStart ? 2 : 0, -1, T - (isStart ? 2 : 0) - (isEnd ? 2 : 0), 6, 3),
    );
  }
}

function drawLadder(c: Brush): void {
  const wood = '#92400e';
  for (const y of [6, 22, 38]) {
    box(c, 8, y + 1.6, 32, 5, 2, shade(wood, 0.45));
    box(c, 8, y, 32, 5, 2, tint(wood, 0.16));
  }
  for (const x of [8, 34]) {
    c.fillStyle = shade(wood, 0.4);
    c.fillRect(x + 4, 0, 2, T);
    c.fillStyle = wood;
    c.fillRect(x, 0, 5, T);
    c.fillStyle = tint(wood, 0.22);
    c.fillRect(x, 0, 1.6, T);
  }
}

export function drawMushroom(c: Brush): void {
  oval(c, 24, 47, 17, 4, 'rgba(26,20,70,.4)');
  body(c, '#f1dfc4', () => c.roundRect(16, 18, 16, 29, [4, 4, 7, 7]), 2.6, 2);
  line(c, 1.6, '#cbb08c', [20, 26], [20, 36]);
  body(
    c,
    '#ef4444',
    () => {
      c.moveTo(-2, 21);
      c.bezierCurveTo(-2, -6, 50, -6, 50, 21);
      c.quadraticCurveTo(24, 30, -2, 21);
    },
    3,
    4,
  );
  for (const [x, y, rx, ry] of [
    [13, 13, 4.6, 4],
    [27, 7.5, 5, 3.6],
    [38, 15, 4, 3.8],
  ]) {
    oval(c, x, y, rx, ry, '#ffffff');
  }
}

function drawSpikes(c: Brush): void {
  for (const x of [0, 16, 32]) {
    // The dark shape is 17 wide at a spacing of 16, so neighbours overlap by 1 and leave no gap at
    // the foot.
    shape(c, '#475569', [x - 0.5, T], [x + 8, 8], [x + 16.5, T]);
    shape(c, fade(c, 10, T, '#f1f5f9', '#94a3b8'), [x + 1.5, T], [x + 8, 13], [x + 9.5, T]);
    shape(c, fade(c, 10, T, '#cbd5e1', '#64748b'), [x + 9.5, T], [x + 8, 13], [x + 14.5, T]);
  }
}

/** The things of the level that never move: planks, ladders, mushrooms and spikes. */
export function drawFurniture(
  c: Brush,
  level: ForestLevel,
  theme: ForestChapterTheme,
  [from, to]: readonly [number, number],
): void {
  // Includes `to` itself, since a mushroom's cap begins at -2 and so leans out of its cell.
  for (let x = from - 1; x <= to; x++) {
    for (let y = 0; y < level.height; y++) {
      const cell = cellAt(level, x, y);
      if (!'=HM^'.includes(cell)) continue;
      c.save();
      c.translate(x * T, y * T);
      if (cell === '=') {
        drawPlank(c, theme, cellAt(level, x - 1, y) !== '=', cellAt(level, x + 1, y) !== '=');
      } else if (cell === 'H') drawLadder(c);
      else if (cell === 'M') drawMushroom(c);
      else drawSpikes(c);
      c.restore();
    }
  }
}
