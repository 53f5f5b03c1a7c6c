import type { ProjectileKind } from '../chapters.ts';
import { TILE } from '../levels/level.ts';
import { laserOn, laserWarns } from '../rules/lasers.ts';
import { cellAt } from '../rules/queries.ts';
import type { ForestState } from '../state.ts';
import {
  type Brush,
  box,
  disc,
  fill,
  glow,
  line,
  oval,
  type Point,
  placed,
  shade,
  stroke,
} from './brush.ts';
import { drawCoin, drawGem, drawKey, drawThing } from './things.ts';
import type { View } from './view.ts';

const T = TILE;

interface Tile {
  readonly state: ForestState;
  readonly x: number;
  readonly y: number;
  /** Seconds of play: tiles stand still while a question is open. */
  readonly t: number;
  readonly look: ProjectileKind;
}

const bobbing = (c: Brush, y: number, draw: () => void) => placed(c, T / 2, T / 2 + y, draw);

function drawBelt(c: Brush, t: number, way: number): void {
  const shift = (((way * 60 * t) % 16) + 16) % 16;
  c.save();
  c.beginPath();
  c.rect(0, 0, T, 14);
  c.clip();
  for (let x = -16 + shift; x < T + 16; x += 16) {
    stroke(c, 2.8, '#fde047', () => {
      c.moveTo(x - 2.5 * way, 3.4);
      c.lineTo(x + 2.5 * way, 7.4);
      c.lineTo(x - 2.5 * way, 11.4);
    });
  }
  c.restore();
}

function drawDoor(c: Brush, { state, x, y }: Tile): void {
  if (state.doorOpen) {
    c.fillStyle = 'rgba(0,0,0,.15)';
    c.fillRect(T / 2 - 3, 0, 6, T);
    return;
  }
  // Two cells make one door, drawn from the upper one.
  if (cellAt(state.level, x, y - 1) === 'D') return;
  const wood = '#78350f';
  box(c, 1, 0, 46, 2 * T, 5, shade(wood, 0.5));
  box(c, 3, 2, 42, 2 * T - 3, 4, wood);
  for (const plank of [4, 18, 32]) {
    c.fillStyle = plank === 18 ? '#8a4215' : '#9a4d1b';
    c.fillRect(plank, 3, 12, 2 * T - 5);
  }
  for (const band of [14, 74]) {
    box(c, 2, band + 1.6, 44, 8, 2, '#2d3748');
    box(c, 2, band, 44, 8, 2, '#64748b');
    for (const nail of [8, 24, 40]) disc(c, nail, band + 4, 1.6, '#cbd5e1');
  }
  disc(c, 24, 49, 10, '#9a4a06');
  disc(c, 24, 48, 9, '#fbbf24');
  disc(c, 24, 45.6, 3, '#5b2a06');
  c.fillStyle = '#5b2a06';
  c.fillRect(22.6, 46, 2.8, 7);
}

function drawLaser(c: Brush, { state, x, y, t }: Tile): void {
  const isTop = cellAt(state.level, x, y - 1) !== 'L';
  if (isTop) {
    let cells = 1;
    while (cellAt(state.level, x, y + cells) === 'L') cells++;
    const foot = cells * T;
    const beam = (width: number, color: string) => line(c, width, color, [24, 8], [24, foot - 8]);
    if (laserOn(t)) {
      const power = 0.7 + 0.2 * Math.sin(30 * t);
      beam(18, 'rgba(248,113,113,.22)');
      beam(8, `rgba(248,80,90,${power})`);
      beam(3, 'rgba(255,240,240,.95)');
    } else if (laserWarns(t)) beam(4, 'rgba(248,113,113,.35)');
    for (const [top, lamp] of [
      [0, 9],
      [foot - 10, foot - 9],
    ]) {
      box(c, 14, top + 1, 20, 10, 3, '#1e293b');
      box(c, 15, top, 18, 8, 3, '#64748b');
      disc(c, 24, lamp, 2.6, laserOn(t) ? '#fecaca' : '#7f1d1d');
    }
  }
}

function drawGoal(c: Brush, { t }: Tile): void {
  const [x, top] = [24, -T];
  oval(c, x, T, 17, 5, 'rgba(26,20,70,.25)');
  line(c, 7.5, '#64748b', [x, T - 2], [x, top]);
  line(c, 5, '#e5e7eb', [x, T - 2], [x, top]);
  line(c, 1.6, '#ffffff', [x - 1.4, T - 4], [x - 1.4, top + 2]);
  const flap = (on: number) => 3 * Math.sin(6 * t - on * 3);
  // Its chequers show that it is the end of a race.
  const at = (across: number, down: number): Point => [
    x + 3 + 44 * across,
    top + 3 + 30 * down + flap(across) * across,
  ];
  fill(c, '#14532d', () => {
    c.moveTo(x + 2, top + 1);
    c.lineTo(at(1, 0)[0] + 1.5, at(1, 0)[1] - 1);
    c.lineTo(at(1, 1)[0] + 1.5, at(1, 1)[1] + 2.5);
    c.lineTo(x + 2, top + 36);
  });
  const [across, down] = [4, 3];
  for (let column = 0; column < across; column++) {
    for (let row = 0; row < down; row++) {
      fill(c, (column + row) % 2 ? '#ffffff' : '#22c55e', () => {
        c.moveTo(...at(column / across, row / down));
        c.lineTo(...at((column + 1) / across, row / down));
        c.lineTo(...at((column + 1) / across, (row + 1) / down));
        c.lineTo(...at(column / across, (row + 1) / down));
      });
    }
  }
  disc(c, x, top - 1, 6, '#b45309');
  disc(c, x, top - 2, 5, '#fbbf24');
  disc(c, x - 1.6, top - 3.6, 1.6, '#fffbe0');
}

/** Cells that move or can be taken. The rest of the ground is drawn only once. */
const TILES: Readonly<Record<string, (c: Brush, tile: Tile) => void>> = {
  c: (c, { t, x }) =>
    bobbing(c, 3 * Math.sin(4 * t + x), () => {
      c.scale(Math.max(0.3, Math.abs(Math.cos(3 * t + 0.7 * x))), 1);
      drawCoin(c);
      if ((2 * t + x) % 5 < 0.2) disc(c, 5, -7, 3, '#ffffff');
    }),
  '*': (c, { t, x }) =>
    bobbing(c, 4 * Math.sin(3 * t + x), () => {
      glow(c, 0, 0, 30, '#fbcfe8', 0.75);
      c.rotate(0.16 * Math.sin(t + x));
      c.scale(0.55 + 0.45 * Math.abs(Math.cos(t + x)), 1);
      drawGem(c);
    }),
  a: (c, { t, x, look }) => bobbing(c, 3 * Math.sin(4 * t + x), () => drawThing(c, look)),
  k: (c, { t, x }) =>
    bobbing(c, 3 * Math.sin(4 * t + x), () => {
      glow(c, 0, 0, 30, '#fef3c7', 0.8);
      drawKey(c);
    }),
  m: (c, { t, x, state, y }) => {
    if (cellAt(state.level, x, y - 1) !== '.') return;
    oval(c, 15 + 3 * Math.sin(2 * t + x), 8, 4, 3, 'rgba(0,0,0,.3)');
    oval(c, 33 + 2 * Math.cos(2 * t + x), 6, 3, 2.2, 'rgba(0,0,0,.3)');
  },
  '>': (c, { t }) => drawBelt(c, t, 1),
  '<': (c, { t }) => drawBelt(c, t, -1),
  D: drawDoor,
  L: drawLaser,
  G: drawGoal,
};

const TAKEN = 'c*ak';

/** Draws the cells in view that change. */
export function drawTiles(c: Brush, state: ForestState, view: View, look: ProjectileKind): void {
  const { level, collected, time: t } = state;
  const from = Math.max(0, Math.floor(view.x / T) - 1);
  const to = Math.min(level.width - 1, Math.ceil((view.x + view.w) / T) + 1);
  for (let y = 0; y < level.height; y++) {
    for (let x = from; x <= to; x++) {
      const cell = cellAt(level, x, y);
      const draw = TILES[cell];
      if (!draw || (TAKEN.includes(cell) && collected.has(y * level.width + x))) continue;
      c.save();
      c.translate(x * T, y * T);
      draw(c, { state, x, y, t, look });
      c.restore();
    }
  }
}
