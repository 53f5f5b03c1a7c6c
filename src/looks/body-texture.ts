import { type BodyDesign, isBlankBodyDesign, normalizeBodyDesign } from './body-design.ts';
import {
  bodyDesignOps,
  type DrawOp,
  type PictureKey,
  TEXTURE_SIDE,
  type TextOp,
} from './body-layers.ts';
import { loadImage } from './load-image.ts';
import { isTextureDataUrl } from './robot-customization.ts';

/** Paints a body design and packs it small enough to be stored with the robot customization. */

type Pictures = Partial<Record<PictureKey, CanvasImageSource>>;

/** A text may fill this part of the square's width; a longer one is written smaller. */
const TEXT_WIDTH = 0.92;
const SMALLEST_TEXT_PX = 8;

const radians = (degrees: number): number => (degrees * Math.PI) / 180;

const fontOf = (op: TextOp, px: number): string => `${op.weight} ${px}px ${op.font}`;

function paintText(context: CanvasRenderingContext2D, op: TextOp, side: number): void {
  context.translate(op.x, op.y);
  if (op.rot) context.rotate(radians(op.rot));
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  // A canvas outside the page writes left to right, which would misplace Persian punctuation.
  context.direction = /\p{Script=Arabic}/u.test(op.text) ? 'rtl' : 'ltr';
  context.font = fontOf(op, Math.round(op.px));
  const { width } = context.measureText(op.text);
  const room = TEXT_WIDTH * side;
  if (width > room) {
    const px = Math.max(SMALLEST_TEXT_PX, Math.round((op.px * room) / width));
    context.font = fontOf(op, px);
  }
  if (op.stroke) {
    context.lineJoin = 'round';
    context.lineWidth = Math.max(2, 0.12 * op.px);
    context.strokeStyle = op.stroke;
    context.strokeText(op.text, 0, 0);
  }
  context.fillStyle = op.fill;
  context.fillText(op.text, 0, 0);
}

function paintOp(
  context: CanvasRenderingContext2D,
  op: DrawOp,
  pictures: Pictures,
  side: number,
): void {
  switch (op.kind) {
    case 'rect':
      context.fillStyle = op.fill;
      context.fillRect(op.x, op.y, op.w, op.h);
      break;
    case 'circle':
      context.fillStyle = op.fill;
      context.beginPath();
      context.arc(op.x, op.y, op.r, 0, 2 * Math.PI);
      context.fill();
      break;
    case 'poly':
      context.fillStyle = op.fill;
      context.beginPath();
      for (let i = 0; i < op.pts.length; i += 2) context.lineTo(op.pts[i]!, op.pts[i + 1]!);
      context.fill();
      break;
    case 'linear': {
      const gradient = context.createLinearGradient(op.x0, op.y0, op.x1, op.y1);
      for (const [offset, color] of op.stops) gradient.addColorStop(offset, color);
      context.fillStyle = gradient;
      context.fillRect(0, 0, side, side);
      break;
    }
    case 'image': {
      const picture = pictures[op.key];
      if (!picture) break;
      if (op.clip) {
        context.beginPath();
        context.rect(0, 0, side, side);
        context.clip();
      }
      context.translate(op.cx, op.cy);
      if (op.rot) context.rotate(radians(op.rot));
      context.drawImage(picture, -op.w / 2, -op.h / 2, op.w, op.h);
      break;
    }
    case 'text':
      paintText(context, op, side);
      break;
  }
}

/** Paints the steps in order; a picture that is missing is left out. */
export function paintDrawOps(
  context: CanvasRenderingContext2D,
  ops: readonly DrawOp[],
  pictures: Pictures,
  side = TEXTURE_SIDE,
): void {
  for (const op of ops) {
    context.save();
    paintOp(context, op, pictures, side);
    context.restore();
  }
}

/** The best encoding first. */
const ENCODINGS = [
  ['image/webp', 0.85],
  ['image/webp', 0.7],
  ['image/jpeg', 0.8],
  ['image/jpeg', 0.6],
] as const;

/** The canvas as a picture to store in a robot customization; nothing when none is small enough. */
export function exportTextureDataUrl(
  canvas: Pick<HTMLCanvasElement, 'toDataURL'>,
): string | undefined {
  for (const [type, quality] of ENCODINGS) {
    const url = canvas.toDataURL(type, quality);
    // A browser without the encoder answers with a PNG.
    if (url.startsWith(`data:${type}`) && isTextureDataUrl(url)) return url;
  }
  return undefined;
}

const loadIfAny = (url: string | undefined): Promise<HTMLImageElement | undefined> =>
  url ? loadImage(url).catch(() => undefined) : Promise.resolve(undefined);

/** A canvas can use a page font only once it has loaded; a font that fails to load is ignored. */
const loadFonts = (ops: readonly DrawOp[]): Promise<unknown> =>
  Promise.allSettled(
    ops
      .filter((op) => op.kind === 'text')
      .map((op) => document.fonts.load(fontOf(op, Math.round(op.px)), op.text)),
  );

/** The design on a canvas of its own; nothing if the browser can't provide one. */
export async function drawBodyDesign(design: BodyDesign): Promise<HTMLCanvasElement | undefined> {
  const canvas = document.createElement('canvas');
  canvas.width = TEXTURE_SIDE;
  canvas.height = TEXTURE_SIDE;
  const context = canvas.getContext('2d');
  if (!context) return undefined;
  const [drawing, image] = await Promise.all([loadIfAny(design.drawing), loadIfAny(design.image)]);
  const size = image && { width: image.naturalWidth, height: image.naturalHeight };
  const ops = bodyDesignOps(design, size);
  await loadFonts(ops);
  paintDrawOps(context, ops, { drawing, image });
  return canvas;
}

/** The texture for the robot's body; nothing when the design is blank or can't be made. */
export async function renderBodyTexture(value: unknown): Promise<string | undefined> {
  const design = normalizeBodyDesign(value);
  if (isBlankBodyDesign(design)) return undefined;
  const canvas = await drawBodyDesign(design);
  return canvas && exportTextureDataUrl(canvas);
}
