/*
 * Checks that a body design turns into the expected list of drawing steps, comparing plain data,
 * so no canvas is needed. The patterns are first reduced to a count per kind of step, then single
 * steps are compared by their coordinates. The last test sends a whole design through
 * `bodyDesignOps` and reads the order of the layers from the result.
 */
import { expect, test } from 'vitest';
import { BODY_PATTERNS } from './body-design.ts';
import {
  bodyDesignOps,
  type DrawOp,
  fitImageBox,
  patternOps,
  seededRandom,
} from './body-layers.ts';

const RED = '#ff0000';
const BLUE = '#0000ff';
const PICTURE = 'data:image/png;base64,AAAA';

const summary = (ops: DrawOp[]) => {
  const kinds = new Map<string, number>();
  for (const { kind } of ops) kinds.set(kind, (kinds.get(kind) ?? 0) + 1);
  return Object.fromEntries(kinds);
};

test('the seeded numbers are the same on every device', () => {
  const random = seededRandom(7);
  // The first state is 7 * 1664525 + 1013904223 = 1025555898; the second also needs the wrap to 32
  // bits. Dividing by a power of two is exact, so `toEqual` can compare fractions.
  expect([random(), random()]).toEqual([1025555898 / 2 ** 32, 3923423697 / 2 ** 32]);
});

test('every pattern fills the square, then adds its shapes', () => {
  const shapes = {
    none: { rect: 1 },
    stripes: { rect: 1, poly: 12 },
    dots: { rect: 1, circle: 49 },
    camo: { rect: 1, poly: 34 },
    flames: { rect: 1, poly: 10 },
    checkers: { rect: 33 },
    gradient: { linear: 1 },
  };
  for (const { id } of BODY_PATTERNS) {
    expect(summary(patternOps(id, RED, BLUE)), id).toEqual(shapes[id]);
  }
  const base = { kind: 'rect', x: 0, y: 0, w: 80, h: 80, fill: RED };
  expect(patternOps('checkers', RED, BLUE, 80).slice(0, 2)).toEqual([
    base,
    { kind: 'rect', x: 10, y: 0, w: 10, h: 10, fill: BLUE },
  ]);
  // Index 0 is the base, so index 5 is band 4, whose left edge is (2 * 4 - 8) * 10 = 0.
  expect(patternOps('stripes', RED, BLUE, 80)[5]).toEqual({
    kind: 'poly',
    pts: [0, 0, 10, 0, 90, 80, 80, 80],
    fill: BLUE,
  });
  // The last two steps are flame 4 and its heart. Its tip is 0.25 + (148 % 30) / 100 = 0.53, hence
  // the corner at 90, 53.
  expect(patternOps('flames', RED, BLUE, 100).at(-2)).toMatchObject({
    pts: [80, 100, 83, 60, 86, 72, 90, 53, 94, 70, 97, 58, 100, 100].map((at) =>
      expect.closeTo(at),
    ),
  });
});

test('a picture is fitted by its longer or its shorter side', () => {
  const cases: [size: [number, number], fit: 'contain' | 'cover', box: [number, number]][] = [
    [[400, 200], 'contain', [179.2, 89.6]],
    [[400, 200], 'cover', [358.4, 179.2]],
    [[200, 400], 'contain', [89.6, 179.2]],
    [[200, 400], 'cover', [179.2, 358.4]],
    [[0, 400], 'cover', [179.2, 179.2]],
  ];
  for (const [[width, height], fit, [w, h]] of cases) {
    // The box is 0.7 * 256 = 179.2 pixels; a width of 0 counts as a square picture.
    const box = fitImageBox(width, height, fit, 0.7, 0.5, 0.25);
    expect(box).toEqual({ cx: 128, cy: 64, w: expect.closeTo(w), h: expect.closeTo(h) });
  }
});

test('layers lie over each other in a fixed order', () => {
  const ops = bodyDesignOps(
    {
      text: ' تیم ۷ ',
      stickers: [{ id: 'flag-ir' }, { id: 'n7', rot: 20 }, { id: 'star' }],
      image: PICTURE,
      imageFit: 'cover',
      drawing: PICTURE,
    },
    { width: 2, height: 1 },
  );
  const layers = ops.map((op) => {
    if (op.kind === 'image') return `${op.key}${op.clip ? ', clipped' : ''}`;
    return op.kind === 'text' ? op.text : op.kind;
  });
  expect(layers).toEqual([
    'rect',
    'drawing',
    'image, clipped',
    ...['rect', 'rect', 'rect', 'circle'],
    '7',
    '⭐',
    'تیم ۷',
  ]);
  // The first text is the glyph sticker, which keeps its own turn.
  expect(ops.find((op) => op.kind === 'text')).toMatchObject({
    fill: '#22d3ee',
    stroke: '#0f172a',
    rot: 20,
    px: expect.closeTo(0.9 * 0.25 * 256),
  });
});
