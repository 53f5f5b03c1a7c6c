/*
 * Draws the barriers that the player meets: question guards at the gates and a wall of light for
 * the boss. Both take their column from the level and their foot from groundRow, and are then
 * drawn around that foot, with heights as negative numbers. The state only chooses between looks
 * and drives the slow pulsing through its time; nothing here changes it.
 */
import type { ForestChapterTheme } from '../chapters.ts';
import { TILE } from '../levels/level.ts';
import { ARENA_WALL, groundRow } from '../rules/queries.ts';
import type { ForestState } from '../state.ts';
import {
  type Brush,
  body,
  disc,
  fade,
  fill,
  line,
  oval,
  placed,
  shade,
  sheer,
  stroke,
  tint,
  write,
} from './brush.ts';
import { drawTick } from './things.ts';
import { isInView, type View } from './view.ts';

const STONE = '#64748b';

/**
 * The question guard, 36 wide, with the middle of its foot at the origin and a cap of what grows in
 * its chapter: a friend, with raised brows and a smile.
 */
export function drawGuard(c: Brush, theme: ForestChapterTheme, height = 144): void {
  body(c, STONE, () => c.roundRect(-18, -height, 36, height, [10, 10, 3, 3]), 3, 3);
  c.save();
  c.beginPath();
  c.roundRect(-18, -height, 36, height, [10, 10, 3, 3]);
  // The clip repeats the body's outline, so the light side and the seams end at the round corners;
  // restore lifts it before the face is drawn.
  c.clip();
  c.fillStyle = tint(STONE, 0.2);
  c.fillRect(-18, -height, 6, height);
  // Seams and crack are measured from the foot, but face and cap from the top, so another height
  // moves only the latter.
  for (const y of [-96, -48]) line(c, 2, shade(STONE, 0.36), [-18, y], [18, y + 1]);
  line(c, 1.6, shade(STONE, 0.3), [9, -44], [5, -34], [10, -26]);
  c.restore();
  const eyes = -height + 29;
  for (const x of [-9, 9]) {
    disc(c, x, eyes, 6.4, '#ffffff');
    disc(c, x, eyes + 0.6, 4.4, '#1e293b');
    disc(c, x - 1.5, eyes - 1.4, 1.5, '#ffffff');
    stroke(c, 2.6, '#1e293b', () => c.arc(x, eyes - 2, 8.4, 1.25 * Math.PI, 1.75 * Math.PI));
  }
  stroke(c, 2.4, '#1e293b', () => c.arc(0, eyes + 8, 5.4, 0.25, Math.PI - 0.25));
  // The cap's outline, with a hem of four scallops from right to left, each 11 wide, ending where
  // the path began. A larger `drop` only deepens the scallops, so the darker copy shows as a shade
  // below the hem.
  const cap = (drop: number) => {
    c.moveTo(-22, -height + 8);
    c.quadraticCurveTo(-22, -height - 7, 0, -height - 7);
    c.quadraticCurveTo(22, -height - 7, 22, -height + 8);
    for (let x = 22; x > -22; x -= 11) {
      c.quadraticCurveTo(x - 5.5, -height + 14 + drop, x - 11, -height + 8);
    }
  };
  fill(c, shade(theme.groundTop, 0.4), () => cap(3.6));
  fill(c, theme.groundTop, () => cap(0));
  stroke(c, 2.4, tint(theme.groundTop, 0.5), () => {
    c.moveTo(-16, -height - 1);
    c.quadraticCurveTo(-8, -height - 4.4, 2, -height - 4.4);
  });
}

export function drawGates(
  c: Brush,
  { level, gatesOpen, time }: ForestState,
  view: View,
  theme: ForestChapterTheme,
): void {
  level.gates.forEach(({ x: column }, index) => {
    const x = column * TILE + TILE / 2;
    if (!isInView(view, x, 200)) return;
    placed(c, x, groundRow(level, column) * TILE, () => {
      // Open gates are known by their place in level.gates, so that order has to match the
      // state's.
      if (gatesOpen.has(index)) {
        // Only its head still looks out.
        c.save();
        c.beginPath();
        c.rect(-40, -70, 80, 71);
        c.clip();
        c.globalAlpha = 0.75;
        // Sinks the guard: its eyes, at -115, come to -9.4, just above the ground, and the clip
        // cuts off what lies below 1.
        c.translate(0, 105.6);
        drawGuard(c, theme);
        c.restore();
        placed(c, 0, -62 + 2 * Math.sin(2 * time), () => drawTick(c));
        return;
      }
      oval(c, 0, 1, 26, 5, 'rgba(26,20,70,.24)');
      drawGuard(c, theme);
      write(c, '?', 0, -65, 30, '#334155', '#334155');
      // The yellow sign swings between 0.4 and 1 in opacity over the dark one, so the mark stays
      // readable at its faintest.
      write(c, '?', 0, -65, 30, `rgba(253,224,71,${0.7 + 0.3 * Math.sin(4 * time)})`);
    });
  });
}

/** While the boss lives, a wall of light with a lock keeps the player from the flag. */
export function drawArenaWall(
  c: Brush,
  { level, boss, time }: ForestState,
  { accent }: ForestChapterTheme,
): void {
  if (!boss || boss.mode === 'dead') return;
  // Relies on a boss in the state having its entry in the level too.
  const column = level.boss!.x + ARENA_WALL;
  const foot = groundRow(level, column) * TILE;
  // Measured from the foot: with the foot 10 tiles down this is -12 tiles, two above the upper end
  // of the level.
  const top = -foot - TILE * 2;
  placed(c, column * TILE + TILE / 2, foot, () => {
    const glow = 0.5 + 0.08 * Math.sin(3 * time);
    c.fillStyle = fade(c, top, 0, sheer(accent, 0.25), sheer(accent, glow));
    c.fillRect(-20, top, 40, -top);
    for (const x of [-20, 20]) {
      line(c, 4, sheer(accent, 0.9), [x, top], [x, -8]);
      line(c, 1.6, 'rgba(255,255,255,.85)', [x, top], [x, -8]);
      body(c, STONE, () => c.roundRect(x - 8, -12, 16, 13, 4), 2, 2);
    }
    stroke(c, 5, '#334155', () => c.arc(0, -96, 9, Math.PI, 0));
    // The legs of the shackle reach to -86, and the lock, drawn afterwards from -88, covers their
    // ends.
    for (const x of [-9, 9]) line(c, 5, '#334155', [x, -96], [x, -86]);
    body(c, '#fbbf24', () => c.roundRect(-16, -88, 32, 26, 6), 2.4, 3);
    disc(c, 0, -77, 3.6, '#78350f');
    line(c, 3, '#78350f', [0, -76], [0, -69]);
  });
}
