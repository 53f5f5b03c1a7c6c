import { expect, test } from 'vitest';
import { exportTextureDataUrl } from './body-texture.ts';

test('the first encoding that the browser knows and that is small enough is taken', () => {
  const packed = (sizes: Record<string, number>) => {
    const toDataURL = (type = 'image/png', quality?: number) => {
      // A pair of type and quality without a size gets a short PNG, as from a browser that lacks
      // the encoder. The PNG would be small enough, so only its type rules it out.
      const size = sizes[`${type} ${quality}`];
      return size ? `data:${type};base64,`.padEnd(size, 'A') : 'data:image/png;base64,AAAA';
    };
    const url = exportTextureDataUrl({ toDataURL });
    return url && [url.slice(5, url.indexOf(';')), url.length];
  };
  const small = 1000;
  const large = 300_001;
  expect(packed({ 'image/webp 0.85': small, 'image/webp 0.7': 900 })).toEqual([
    'image/webp',
    small,
  ]);
  expect(packed({ 'image/webp 0.85': large, 'image/webp 0.7': small })).toEqual([
    'image/webp',
    small,
  ]);
  expect(packed({ 'image/jpeg 0.8': large, 'image/jpeg 0.6': small })).toEqual([
    'image/jpeg',
    small,
  ]);
  expect(packed({})).toBeUndefined();
});
