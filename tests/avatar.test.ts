import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openStage } from './browser.ts';

/** A picture that is blue in its middle square and red beside it. */
const banner = (width: number, height: number) => ({
  name: 'banner.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="red"/><rect x="${(width - height) / 2}" width="${height}" height="100%" fill="blue"/></svg>`,
  ),
});

/** Kind, size and the colour at the left edge of the picture as the program keeps it. */
async function avatarOf(page: Page, mode: 'square' | 'fit', file: ReturnType<typeof banner>) {
  await page.getByLabel(mode).setInputFiles(file);
  const avatar = page.getByAltText(`${mode} avatar`);
  await avatar.waitFor();
  return avatar.evaluate(async (img: HTMLImageElement) => {
    await img.decode();
    const { naturalWidth: width, naturalHeight: height } = img;
    const context = new OffscreenCanvas(width, height).getContext('2d')!;
    context.drawImage(img, 0, 0);
    const [red, , blue] = context.getImageData(2, height / 2, 1, 1).data;
    return [img.src.slice(11, 15), width, height, red! > blue! ? 'red' : 'blue'];
  });
}

test('a picked picture becomes a small one: its middle, or all of it', async () => {
  const { page } = await openStage('avatar');
  expect(await avatarOf(page, 'square', banner(4000, 1000))).toEqual(['jpeg', 256, 256, 'blue']);
  expect(await avatarOf(page, 'fit', banner(4000, 1000))).toEqual(['webp', 256, 64, 'red']);
  await page.reload();
  expect(await avatarOf(page, 'fit', banner(100, 50))).toEqual(['webp', 100, 50, 'red']);
});

test.each([
  ['text/plain', 'not-an-image'],
  ['image/png', 'decode-failed'],
])('a file of type %s without a picture is refused as %s', async (mimeType, problem) => {
  const { page } = await openStage('avatar');
  const file = { name: 'note', mimeType, buffer: Buffer.from('no picture') };
  await page.getByLabel('square').setInputFiles(file);
  await page.getByText(problem).waitFor();
});
