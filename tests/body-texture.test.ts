import { expect, test } from 'vitest';
import { openStage } from './browser.ts';

test('a body design becomes a picture for the robot', async () => {
  const { page } = await openStage('body-texture', 'en');
  await page.getByAltText('everything').waitFor();
  /** The colour at a point of a texture, as the nearest of a few well-known ones. */
  const colorAt = (name: string, x: number, y: number) =>
    page.getByAltText(name, { exact: true }).evaluate(
      async (image: HTMLImageElement, point) => {
        await image.decode();
        const canvas = new OffscreenCanvas(256, 256);
        const context = canvas.getContext('2d')!;
        context.drawImage(image, 0, 0);
        const pixel = context.getImageData(point.x, point.y, 1, 1).data;
        const known = {
          base: [6, 182, 212],
          white: [255, 255, 255],
          red: [239, 68, 68],
          sky: [125, 211, 252],
          hill: [34, 197, 94],
          ink: [15, 23, 42],
        };
        const away = (rgb: number[]) =>
          rgb.reduce((sum, channel, index) => sum + Math.abs(channel - pixel[index]!), 0);
        return Object.entries(known).sort(([, a], [, b]) => away(a) - away(b))[0]![0];
      },
      { x, y },
    );

  const points: [name: string, x: number, y: number, color: string][] = [
    ['stripes', 16, 0, 'white'],
    ['stripes', 48, 0, 'base'],
    ['checkers', 48, 16, 'white'],
    ['gradient', 254, 254, 'white'],
    ['drawing', 128, 128, 'red'],
    ['drawing', 20, 20, 'base'],
    // The image is 179 by 90 around (128, 141): sky on top, hill below, the body around it.
    ['image', 50, 105, 'sky'],
    ['image', 110, 180, 'hill'],
    ['image', 30, 141, 'base'],
    ['image, cover', 2, 30, 'sky'],
    ['image that does not decode', 21, 43, 'white'],
  ];
  for (const [name, x, y, color] of points) {
    expect(await colorAt(name, x, y), `${name} at ${x}, ${y}`).toBe(color);
  }
  // A text too long for its size is written smaller, so the edges stay free.
  for (const x of [2, 253]) expect(await colorAt('long text', x, 128)).toBe('base');
  // A plain body has no texture of its own.
  expect(await page.getByAltText('none', { exact: true }).count()).toBe(0);
});
