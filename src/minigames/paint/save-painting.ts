import { downloadBlob } from '../../kit/download.ts';
import { PAPER } from './canvas.ts';
import type { PaintFrame } from './rules.ts';

const PICTURE_SIZE = 384;

/** Saves the picture as a PNG file, without robots and shape. */
export function savePaintingPng({ cells }: PaintFrame, fileName: string): void {
  const canvas = document.createElement('canvas');
  canvas.width = PICTURE_SIZE;
  canvas.height = PICTURE_SIZE;
  const pen = canvas.getContext('2d');
  if (!pen) return;
  const side = PICTURE_SIZE / cells.length;
  for (const [y, row] of cells.entries()) {
    for (const [x, colour] of row.entries()) {
      pen.fillStyle = colour ?? PAPER[(x + y) % 2 ? 0 : 1];
      pen.fillRect(x * side, y * side, side, side);
    }
  }
  canvas.toBlob((picture) => {
    if (picture) downloadBlob(picture, `${fileName}.png`);
  }, 'image/png');
}
