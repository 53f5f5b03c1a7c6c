/*
 * Paints the solid ground of a stretch of level, back to front: pits, then plants and dark backs,
 * the ground bodies, stones, floating blocks, surface strips and finally the furniture. The shapes
 * come ready from the relief, while the chapter's theme and soil give colours and hems. Outlines
 * are path builders that run several times, once to fill and again to clip or stroke, so they must
 * add the same path on each run. Heights grow downward, and the stretch is given in pixels but
 * turned into columns for work done cell by cell.
 */
import type { ForestChapterTheme } from '../chapters.ts';
import { type ForestLevel, TILE } from '../levels/level.ts';
import {
  type Brush,
  disc,
  fade,
  fill,
  line,
  type Point,
  scatter,
  shade,
  sheer,
  tint,
} from './brush.ts';
import { drawFurniture } from './furniture.ts';
import { type Block, type Cover, type CoverKind, RELIEF_FOOT, type Relief } from './relief.ts';
import { chanceOfCell, SOILS, type Soil } from './soil.ts';

const T = TILE;

/** Above this height the ground has its own colour; deeper down it darkens. */
const DARKENS_FROM = 480;
/**
 * Distance below a pit's edge over which it goes from clear to its full colour.
 */
const PIT_DARKENS_IN = 180;
/**
 * Serves both as the radius and as the least drop that counts as a cliff, so a small step keeps
 * its sharp corner.
 */
const CORNER = 12;

/** An outline whose upper corners are round where the ground falls off. */
function roundOutline(c: Brush, points: readonly Point[]): void {
  c.moveTo(...points[0]);
  for (let at = 1; at < points.length - 1; at++) {
    const [[x0, y0], [x, y], [x1, y1]] = [points[at - 1], points[at], points[at + 1]];
    // A corner is round only if a neighbouring point lies straight below it by more than CORNER.
    // From y 300, a point at 348 gives an arc and one at 310 a plain line.
    const isCliff = (x0 === x && y0 > y + CORNER) || (x1 === x && y1 > y + CORNER);
    if (isCliff) c.arcTo(x, y, x1, y1, CORNER);
    else c.lineTo(x, y);
  }
  c.lineTo(...points.at(-1)!);
}

/** Wavy layers, a little darker than the ground between them. */
function drawLayers(c: Brush, theme: ForestChapterTheme, from: number, to: number): void {
  // Works on the level's own x, not on the distance from `from`, so the layers keep their place
  // whichever stretch is drawn.
  const wave = (x: number, n: number) => 7 * Math.sin(x / 83 + 2 * n) + 3 * Math.sin(x / 31 + n);
  c.fillStyle = sheer(shade(theme.ground, 0.6), 0.14);
  for (let n = 0; n < 14; n++) {
    const y = 66 * n + 18;
    c.beginPath();
    // On a fresh path the first lineTo only sets the starting point. The way back, 33 lower and
    // with a shifted wave, closes a band of uneven thickness.
    for (let x = from - 12; x <= to + 12; x += 12) c.lineTo(x, y + wave(x, n));
    for (let x = to + 12; x >= from - 12; x -= 12) c.lineTo(x, y + 33 + wave(x, n + 0.4));
    c.fill();
  }
}

function drawPanels(c: Brush, theme: ForestChapterTheme, from: number, to: number): void {
  const joint = sheer(shade(theme.ground, 0.7), 0.55);
  const shine = sheer(tint(theme.ground, 0.3), 0.16);
  for (let row = 0; row < 15; row++) {
    const y = 62 * row + 20;
    line(c, 2.4, joint, [from - 4, y], [to + 4, y]);
    line(c, 1.6, shine, [from - 4, y + 2.2], [to + 4, y + 2.2]);
    // Starts on a multiple of 192, so joints don't move with the stretch, and shifts odd rows by
    // half a panel. With `from` at 500, even rows start at 384 and odd ones at 480.
    for (let x = Math.floor(from / 192) * 192 + 96 * (row % 2); x < to; x += 192) {
      line(c, 2.4, joint, [x, y], [x, y + 62]);
    }
  }
}

/** Puts stones into some columns, in cells that lie well inside the ground. */
function drawStones(
  c: Brush,
  { columns }: Relief,
  theme: ForestChapterTheme,
  soil: Soil,
  [from, to]: readonly [number, number],
): void {
  for (let x = from - 1; x <= to; x++) {
    const near = [columns[x - 1], columns[x], columns[x + 1]];
    // A stone may reach into the next cell, so a column beside a gap gets none.
    if (near.some((column) => !column)) continue;
    // The largest y is the lowest surface of the three columns, and rows start at the first whole
    // cell beneath it.
    const top = Math.max(...near.map((column) => Math.max(column!.left, column!.right)));
    for (let y = Math.ceil(top / T); y < 17; y++) {
      const chance = chanceOfCell(x, y);
      // Above 0.41 the cell stays empty, below 0.018 it holds a find, and in between a stone.
      if (chance > 0.41) continue;
      const look = scatter(y, x);
      c.save();
      c.translate((x + 0.3 + 0.4 * look) * T, (y + 0.55 + 0.3 * scatter(x * 3, y)) * T);
      if (chance < 0.018) soil.find(c);
      else {
        c.globalAlpha = 0.78;
        // Squaring favours small stones: a look of 0.5 gives a size of 17.5, not 24.
        soil.stone(c, theme.ground, 11 + 26 * look ** 2, scatter(x * 7, y * 5));
      }
      c.restore();
    }
  }
}

/** What the strip on top is made of. */
interface Matter {
  readonly color: string;
  readonly hem: Soil['hem'];
  readonly swell: number;
}

/**
 * A `deep` of 0 is also a signal: stripOutline then draws a straight underside, and drawCover adds
 * the seams of plates.
 */
const METAL = { every: 48, strip: 14, deep: 0 };

/**
 * Undefined means that the ground gets no strip there, and drawGround passes over the cover.
 */
function matterOf(kind: CoverKind, theme: ForestChapterTheme, soil: Soil): Matter | undefined {
  switch (kind) {
    case '#':
      return { color: theme.groundTop, hem: soil.hem, swell: soil.swell };
    case 'm':
      return { color: '#5b3f2a', hem: { every: 30, strip: 13, deep: 10 }, swell: 2 };
    case 'i':
      return { color: '#bae6fd', hem: { every: 18, strip: 14, deep: 9 }, swell: 0 };
    case '>':
    case '<':
      return { color: '#475569', hem: METAL, swell: 0 };
    case '':
      return undefined;
    case '~':
      return theme.id === 3 ? { color: theme.groundTop, hem: soil.hem, swell: 0 } : undefined;
  }
}

/** The outline of a strip that follows the ground and hangs over its edges. */
function stripOutline(c: Brush, cover: Cover, { hem, swell }: Matter): void {
  const over = cover.kind === '#' ? 4 : 0;
  // Only a real edge gets the overhang, so strips that meet at a change of kind don't cover each
  // other.
  const from = cover.from - (cover.isEdge[0] ? over : 0);
  const to = cover.to + (cover.isEdge[1] ? over : 0);
  const { heightAt } = cover;
  const { every, strip, deep } = hem;
  const corner = 6;
  c.moveTo(from, heightAt(from) + strip);
  c.lineTo(from, heightAt(from) + corner);
  c.quadraticCurveTo(from, heightAt(from), from + corner, heightAt(from + corner));
  const bump = 24;
  for (let x = Math.ceil((from + corner) / T) * T; x <= to - corner; x += swell ? bump : T) {
    if (swell && x > from + corner) {
      // A quadratic curve rises half as far as its control point, so doubling the swell makes the
      // bump stand `swell` high on level ground.
      c.quadraticCurveTo(x - bump / 2, heightAt(x - bump / 2) - 2 * swell, x, heightAt(x));
    } else c.lineTo(x, heightAt(x));
  }
  c.lineTo(to - corner, heightAt(to - corner));
  c.quadraticCurveTo(to, heightAt(to), to, heightAt(to) + corner);
  c.lineTo(to, heightAt(to) + strip);
  if (deep === 0) {
    for (let x = Math.floor(to / T) * T; x >= from; x -= T) c.lineTo(x, heightAt(x) + strip);
    c.lineTo(from, heightAt(from) + strip);
    return;
  }
  // From right to left, piece by piece, each hanging as deep as its place says.
  for (let x = Math.ceil(to / every) * every - every; x > from - every; x -= every) {
    // Cuts the pieces at both ends to the strip, and a shorter piece hangs less. With `every` 30
    // and `to` 100 the first runs from 100 back to 90 and hangs a third as deep as a whole one.
    const [end, start] = [Math.max(from, x), Math.min(to, x + every)];
    const middle = (start + end) / 2;
    const hangs = deep * (0.6 + 0.8 * scatter(x, every));
    c.quadraticCurveTo(
      middle,
      heightAt(middle) + strip + 2 * hangs * ((start - end) / every),
      end,
      heightAt(end) + strip,
    );
  }
}

function drawCover(c: Brush, cover: Cover, matter: Matter): void {
  const { color } = matter;
  // Paints the same strip at a given depth; the lower copies must come first, so that only their
  // rims show.
  const moved = (y: number, paint: string) => {
    c.save();
    c.translate(0, y);
    fill(c, paint, () => stripOutline(c, cover, matter));
    c.restore();
  };
  moved(6, 'rgba(26,20,70,.2)');
  moved(2.4, shade(color, 0.34));
  moved(0, color);
  // The light edge above.
  c.save();
  c.beginPath();
  stripOutline(c, cover, matter);
  c.clip();
  c.strokeStyle = tint(color, 0.36);
  // Its middle lies 0.6 above the surface, so on a flat strip the clip leaves about 3.4 of the 8.
  c.lineWidth = 8;
  c.beginPath();
  for (let x = cover.from - 6; x <= cover.to + 6; x += 6) c.lineTo(x, cover.heightAt(x) - 0.6);
  c.stroke();
  c.restore();
  if (matter.hem.deep > 0) return;
  // Plates and their rivets.
  for (let x = cover.from; x <= cover.to; x += T) {
    line(
      c,
      2,
      sheer(shade(color, 0.5), 0.6),
      [x, cover.heightAt(x) + 5],
      [x, cover.heightAt(x) + 12],
    );
    // Rivets sit between seams, so three tiles have four seams and three rivets; metal belts get
    // seams alone.
    if (x < cover.to && cover.kind === '#') {
      disc(c, x + T / 2, cover.heightAt(x + T / 2) + 9, 1.7, shade(color, 0.45));
    }
  }
}

/**
 * Lets a block pass as level ground with two open edges, so drawCover serves both.
 */
const coverOfBlock = ({ x, y, w }: Block): Cover => ({
  kind: '#',
  from: x,
  to: x + w,
  isEdge: [true, true],
  heightAt: () => y,
});

function drawBlock(c: Brush, block: Block, theme: ForestChapterTheme, soil: Soil): void {
  const { x, y, w, h } = block;
  // A block at the upper edge of the level hangs from above: it is drawn on to -200, with square
  // upper corners, and gets no surface strip.
  const isFree = y > 0;
  const outline = () =>
    c.roundRect(x, isFree ? y : -200, w, isFree ? h : h + 200, isFree ? 10 : [0, 0, 9, 9]);
  c.save();
  c.translate(0, 3);
  fill(c, shade(theme.ground, 0.55), outline);
  c.restore();
  fill(c, theme.ground, outline);
  c.save();
  c.beginPath();
  outline();
  c.clip();
  if (theme.id === 4) drawPanels(c, theme, x, x + w);
  else drawLayers(c, theme, x, x + w);
  c.fillStyle = fade(c, y + h - 26, y + h, sheer(soil.deep, 0), sheer(soil.deep, 0.8));
  c.fillRect(x, y + h - 26, w, 26);
  c.restore();
  const cover = coverOfBlock(block);
  if (isFree) drawCover(c, cover, matterOf('#', theme, soil)!);
}

/** Draws the ground, and what stands on it and never moves, from one x to another. */
export function drawGround(
  c: Brush,
  level: ForestLevel,
  relief: Relief,
  theme: ForestChapterTheme,
  from: number,
  to: number,
): void {
  const soil = SOILS[theme.id];
  // The tile of margin keeps things whose hems or shadows reach into the stretch.
  const isSeen = (thing: { from: number; to: number }) =>
    thing.to > from - T && thing.from < to + T;

  for (const pit of relief.pits.filter(isSeen)) {
    c.fillStyle = fade(
      c,
      pit.edge,
      pit.edge + PIT_DARKENS_IN,
      [0, sheer(soil.pit, 0)],
      // Dark so soon that the hills behind don't look like ground to step on.
      [0.16, sheer(soil.pit, 0.6)],
      [1, soil.pit],
    );
    c.fillRect(pit.from, pit.edge, pit.to - pit.from, RELIEF_FOOT - pit.edge);
  }

  // Pixels become cells, rounded outward: 2.5 to 6.2 tiles gives columns 2 and 7.
  const columns = [Math.floor(from / T), Math.ceil(to / T)] as const;
  for (let x = columns[0] - 1; x <= columns[1]; x++) {
    const column = relief.columns[x];
    if (!column) continue;
    if (column.cover === '') {
      // The dark behind spikes and mushrooms.
      c.fillStyle = sheer(shade(soil.deep, 0.35), 0.85);
      // Ends 4 below the surface, where the ground painted later covers its lower rim.
      c.fillRect(x * T - 2, column.left - T + 4, T + 4, T);
    } else if (column.cover === '#' && column.left === column.right) {
      c.save();
      // Plants come before the ground bodies, so their feet vanish behind the surface; slopes get
      // none.
      c.translate((x + 0.2 + 0.6 * scatter(x, 7)) * T, column.left);
      soil.plant(c, theme.groundTop, scatter(x, 41));
      c.restore();
    }
  }

  for (const outline of relief.outlines) {
    // Takes the first and last points as the left and right ends, so outlines must run from left
    // to right.
    if (!isSeen({ from: outline[0][0], to: outline.at(-1)![0] })) continue;
    fill(c, fade(c, DARKENS_FROM, RELIEF_FOOT - T, theme.ground, soil.deep), () =>
      roundOutline(c, outline),
    );
    c.save();
    c.beginPath();
    roundOutline(c, outline);
    c.clip();
    if (theme.id === 4) drawPanels(c, theme, from, to);
    else drawLayers(c, theme, from, to);
    // Towards its edges the ground turns away from the light.
    c.strokeStyle = sheer(shade(soil.deep, 0.4), 0.15);
    // The strokes pile up under the clip, which keeps their inner halves. The outer 4 get all
    // three, about 0.39 opaque, then two as far as 9, and one as far as 16.
    for (const width of [8, 18, 32]) {
      c.lineWidth = width;
      c.beginPath();
      roundOutline(c, outline);
      c.stroke();
    }
    c.restore();
  }
  drawStones(c, relief, theme, soil, columns);

  for (const block of relief.blocks) {
    if (isSeen({ from: block.x, to: block.x + block.w })) drawBlock(c, block, theme, soil);
  }
  for (const cover of relief.covers.filter(isSeen)) {
    const matter = matterOf(cover.kind, theme, soil);
    if (!matter) continue;
    drawCover(c, cover, matter);
    if (cover.kind !== 'i') continue;
    // Stops 14 short of the end, so a glint 9 long stays on the ice.
    for (let x = cover.from + 10; x < cover.to - 14; x += 31) {
      line(
        c,
        2.6,
        'rgba(255,255,255,.85)',
        [x, cover.heightAt(x) + 10],
        [x + 9, cover.heightAt(x) + 5],
      );
    }
  }
  drawFurniture(c, level, theme, columns);
}
