/**
 * Draws the window's icon.png and the installer's icon.ico from icon-source.svg: `npm run icons`.
 * Both are committed, so this runs only after the drawing has changed.
 */
import { readFile, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { chromiumPath, renderPng } from '../scripts/chromium.ts';

const WINDOW_SIZE = 512;
/** What Windows picks from, in the order of the icon file. */
const ICO_SIZES = [256, 128, 64, 48, 32, 16];

const here = (file: string) => fileURLToPath(new URL(file, import.meta.url));

/** A Windows icon file: a header, a 16-byte entry per picture, then the PNG pictures. */
function packIco(pictures: readonly { size: number; png: Buffer }[]): Buffer {
  const header = Buffer.alloc(6 + 16 * pictures.length);
  header.writeUInt16LE(1, 2); // an icon, not a cursor
  header.writeUInt16LE(pictures.length, 4);
  let offset = header.length;
  for (const [index, { size, png }] of pictures.entries()) {
    const entry = 6 + 16 * index;
    header.writeUInt8(size % 256, entry); // width and height, where 0 means 256
    header.writeUInt8(size % 256, entry + 1);
    header.writeUInt16LE(1, entry + 4); // colour planes
    header.writeUInt16LE(32, entry + 6); // bits per pixel
    header.writeUInt32LE(png.length, entry + 8);
    header.writeUInt32LE(offset, entry + 12);
    offset += png.length;
  }
  return Buffer.concat([header, ...pictures.map(({ png }) => png)]);
}

async function buildIcons(): Promise<void> {
  const drawing = await readFile(here('icon-source.svg'), 'utf8');
  const browser = await chromium.launch({ executablePath: chromiumPath() });
  try {
    await writeFile(here('icon.png'), await renderPng(browser, drawing, WINDOW_SIZE, WINDOW_SIZE));
    const pictures = [];
    for (const size of ICO_SIZES) {
      pictures.push({ size, png: await renderPng(browser, drawing, size, size) });
    }
    await writeFile(here('icon.ico'), packIco(pictures));
  } finally {
    await browser.close();
  }
  console.log(`Wrote icon.png (${WINDOW_SIZE}) and icon.ico (${ICO_SIZES.join(', ')})`);
}

buildIcons().catch((error) => {
  console.error(error);
  process.exitCode = 1;
});
