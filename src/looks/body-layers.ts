import {
  BODY_STICKERS,
  type BodyPatternId,
  normalizeBodyDesign,
  type PlacedSticker,
} from './body-design.ts';
import { mixHexColors } from './hex-color.ts';
import { nameFontStyle } from './robot-choices.ts';

/**
 * A body design as a list of drawing steps on a square, each painting over the ones before it.
 * Coordinates are pixels, x to the right and y downward.
 */
export type DrawOp =
  | { kind: 'rect'; x: number; y: number; w: number; h: number; fill: string }
  | { kind: 'circle'; x: number; y: number; r: number; fill: string }
  /** `pts` holds x and y of each corner in turn. */
  | { kind: 'poly'; pts: number[]; fill: string }
  /** Fills the whole square with a gradient from (x0, y0) to (x1, y1). */
  | { kind: 'linear'; x0: number; y0: number; x1: number; y1: number; stops: [number, string][] }
  | ImageOp
  | TextOp;

export type PictureKey = 'drawing' | 'image';

export interface ImageOp {
  kind: 'image';
  key: PictureKey;
  cx: number;
  cy: number;
  w: number;
  h: number;
  /** Degrees clockwise. */
  rot: number;
  /** Draws nothing outside the square. */
  clip: boolean;
}

export interface TextOp {
  kind: 'text';
  text: string;
  /** The middle of the text. */
  x: number;
  y: number;
  px: number;
  font: string;
  weight: string;
  fill: string;
  /** The outline. */
  stroke?: string;
  rot?: number;
}

/** Pixels along a side of the body texture. */
export const TEXTURE_SIDE = 256;

const EMOJI_FONT_STACK = '"Segoe UI Emoji","Apple Color Emoji","Noto Color Emoji",sans-serif';
const GLYPH_FONT = 'Vazirmatn, Tahoma, sans-serif';
const OUTLINE = '#0f172a';

/** Numbers from 0 up to 1, the same sequence for the same seed. */
export function seededRandom(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

const range = (count: number): number[] => Array.from({ length: count }, (_, index) => index);

/** Corners given as fractions of a box, moved to where the box is. */
const placed = (corners: number[], x: number, y: number, width: number, height: number) =>
  corners.map((part, index) => (index % 2 === 0 ? x + part * width : y + part * height));

/** Diagonal bands down to the right, one band width apart. */
function stripes(fill: string, side: number): DrawOp[] {
  const band = side / 8;
  return range(12).map((index) => {
    const left = (2 * index - 8) * band;
    const pts = [left, 0, left + band, 0, left + band + side, side, left + side, side];
    return { kind: 'poly', pts, fill };
  });
}

/** Rows of dots, every other one shifted by half a step. */
function dots(fill: string, side: number): DrawOp[] {
  const step = side / 6;
  return range(7).flatMap((row) =>
    range(7).map((column): DrawOp => {
      const x = column * step + (row % 2 === 1 ? step / 2 : 0);
      return { kind: 'circle', x, y: row * step, r: 0.22 * step, fill };
    }),
  );
}

/** Blobs of two shades, always at the same places. */
function camo(color1: string, color2: string, side: number): DrawOp[] {
  const random = seededRandom(7);
  const between = mixHexColors(color1, color2);
  return range(34).map((blob) => {
    const x = random() * side;
    const y = random() * side;
    const radius = side * (0.06 + 0.08 * random());
    const pts = range(7).flatMap((corner) => {
      const angle = (2 * Math.PI * corner) / 7;
      const reach = radius * (0.7 + 0.6 * random());
      return [x + Math.cos(angle) * reach * 1.4, y + Math.sin(angle) * reach];
    });
    return { kind: 'poly', pts, fill: blob % 3 === 2 ? between : color2 };
  });
}

/** Five flames of different heights from the lower edge, each with a warmer heart. */
function flames(fill: string, side: number): DrawOp[] {
  const width = side / 5;
  const heart = mixHexColors(fill, '#fde047');
  return range(5).flatMap((flame): DrawOp[] => {
    const tip = 0.25 + ((37 * flame) % 30) / 100;
    const outer = [0, 1, 0.15, 0.6, 0.3, 0.72, 0.5, tip, 0.7, 0.7, 0.85, 0.58, 1, 1];
    const inner = [0.25, 1, 0.4, 0.78, 0.5, tip + 0.25, 0.6, 0.8, 0.75, 1];
    return [
      { kind: 'poly', pts: placed(outer, flame * width, 0, width, side), fill },
      { kind: 'poly', pts: placed(inner, flame * width, 0, width, side), fill: heart },
    ];
  });
}

/** Every second cell, the one in the top left corner left out. */
function checkers(fill: string, side: number): DrawOp[] {
  const cell = side / 8;
  return range(8).flatMap((row) =>
    range(4).map((pair): DrawOp => {
      const column = 2 * pair + (row % 2 === 0 ? 1 : 0);
      return { kind: 'rect', x: column * cell, y: row * cell, w: cell, h: cell, fill };
    }),
  );
}

export function patternOps(
  pattern: BodyPatternId,
  color1: string,
  color2: string,
  side = TEXTURE_SIDE,
): DrawOp[] {
  const base: DrawOp = { kind: 'rect', x: 0, y: 0, w: side, h: side, fill: color1 };
  switch (pattern) {
    case 'none':
      return [base];
    case 'stripes':
      return [base, ...stripes(color2, side)];
    case 'dots':
      return [base, ...dots(color2, side)];
    case 'camo':
      return [base, ...camo(color1, color2, side)];
    case 'flames':
      return [base, ...flames(color2, side)];
    case 'checkers':
      return [base, ...checkers(color2, side)];
    case 'gradient': {
      const stops: [number, string][] = [
        [0, color1],
        [1, color2],
      ];
      return [{ kind: 'linear', x0: 0, y0: 0, x1: side, y1: side, stops }];
    }
  }
}

/** The stickers made of shapes, `size` wide about their centre. */
export function drawnStickerOps(
  id: 'flag-ir' | 'school',
  cx: number,
  cy: number,
  size: number,
): DrawOp[] {
  if (id === 'flag-ir') {
    const height = 0.62 * size;
    const bands = ['#239f40', '#ffffff', '#da0000'].map(
      (fill, band): DrawOp => ({
        kind: 'rect',
        x: cx - size / 2,
        y: cy - height / 2 + (band * height) / 3,
        w: size,
        h: height / 3,
        fill,
      }),
    );
    return [...bands, { kind: 'circle', x: cx, y: cy, r: 0.11 * height, fill: '#da0000' }];
  }
  const blue = '#1e3a8a';
  const rim = [-0.4, -0.42, 0.4, -0.42, 0.4, 0.05, 0, 0.45, -0.4, 0.05];
  const shield = [-0.32, -0.34, 0.32, -0.34, 0.32, 0.02, 0, 0.35, -0.32, 0.02];
  const book = [-0.2, -0.18, 0, -0.1, 0.2, -0.18, 0.2, 0.1, 0, 0.18, -0.2, 0.1];
  return [
    { kind: 'poly', pts: placed(rim, cx, cy, size, size), fill: blue },
    { kind: 'poly', pts: placed(shield, cx, cy, size, size), fill: '#facc15' },
    { kind: 'poly', pts: placed(book, cx, cy, size, size), fill: blue },
    {
      kind: 'text',
      text: 'مدرسه',
      x: cx,
      y: cy - 0.26 * size,
      px: 0.11 * size,
      font: GLYPH_FONT,
      weight: '900',
      fill: blue,
    },
  ];
}

function stickerOps({ id, rot, ...place }: PlacedSticker, side: number): DrawOp[] {
  const sticker = BODY_STICKERS.find((known) => known.id === id)!;
  const x = place.x * side;
  const y = place.y * side;
  const size = place.size * side;
  const text = { kind: 'text', text: sticker.shows, x, y, rot } as const;
  switch (sticker.kind) {
    case 'draw':
      return drawnStickerOps(sticker.id, x, y, size);
    case 'emoji':
      return [{ ...text, px: 0.85 * size, font: EMOJI_FONT_STACK, weight: '400', fill: '#000000' }];
    case 'glyph':
      return [
        {
          ...text,
          px: 0.9 * size,
          font: GLYPH_FONT,
          weight: '900',
          fill: sticker.color,
          stroke: OUTLINE,
        },
      ];
  }
}

export interface PictureSize {
  width: number;
  height: number;
}

/**
 * Where a picture lands: with "contain" its longer side gets `scale` of the square, with "cover"
 * its shorter one. (x, y) is its centre, as fractions of the square.
 */
export function fitImageBox(
  width: number,
  height: number,
  fit: 'contain' | 'cover',
  scale: number,
  x: number,
  y: number,
  side = TEXTURE_SIDE,
): Pick<ImageOp, 'cx' | 'cy' | 'w' | 'h'> {
  const box = side * scale;
  const aspect = width > 0 && height > 0 ? width / height : 1;
  const widthDecides = fit === 'contain' ? aspect >= 1 : aspect < 1;
  return {
    cx: x * side,
    cy: y * side,
    w: widthDecides ? box : box * aspect,
    h: widthDecides ? box / aspect : box,
  };
}

/** The whole design. `picture` is the natural size of its image, when that could be decoded. */
export function bodyDesignOps(
  value: unknown,
  picture?: PictureSize,
  side = TEXTURE_SIDE,
): DrawOp[] {
  const design = normalizeBodyDesign(value);
  const ops = patternOps(design.pattern, design.color1, design.color2, side);
  if (design.drawing) {
    const middle = side / 2;
    ops.push({
      kind: 'image',
      key: 'drawing',
      cx: middle,
      cy: middle,
      w: side,
      h: side,
      rot: 0,
      clip: false,
    });
  }
  if (design.image) {
    const { width, height } = picture ?? { width: 1, height: 1 };
    const { imageFit, imageScale, imageX, imageY, imageRot } = design;
    ops.push({
      kind: 'image',
      key: 'image',
      ...fitImageBox(width, height, imageFit, imageScale, imageX, imageY, side),
      rot: imageRot,
      clip: imageFit === 'cover',
    });
  }
  for (const sticker of design.stickers) ops.push(...stickerOps(sticker, side));
  const text = design.text.trim();
  if (text) {
    const { css, weight } = nameFontStyle(design.textFont);
    ops.push({
      kind: 'text',
      text,
      x: side / 2,
      y: design.textY * side,
      px: design.textSize * side,
      font: css,
      weight,
      fill: design.textColor,
      stroke: OUTLINE,
    });
  }
  return ops;
}
