/*
 * Checks that `normalizeBodyDesign` turns any input into a complete design within its limits, and
 * that `isBlankBodyDesign` tells a bare body from a decorated one. The blank cases go through the
 * normalizer first, so they also depend on its defaults.
 */
import { expect, test } from 'vitest';
import { DEFAULT_BODY_DESIGN, isBlankBodyDesign, normalizeBodyDesign } from './body-design.ts';

const PICTURE = 'data:image/png;base64,AAAA';

test('anything becomes a complete design', () => {
  for (const value of [undefined, null, 7, 'stripes', [], { stickers: 'star', text: 7 }]) {
    expect(normalizeBodyDesign(value)).toEqual(DEFAULT_BODY_DESIGN);
  }
  const design = normalizeBodyDesign({
    pattern: 'constructor',
    color1: 'red',
    color2: '#ABCDEF',
    drawing: PICTURE,
    image: 'https://example.com/me.png',
    imageFit: 'COVER',
    imageScale: 0.1,
    imageRot: 270,
    imageX: '0.2',
    text: '<b>Team</b>',
    textFont: 'Heavy',
  });
  // `toEqual` takes a key set to undefined for a missing one, so the refused `image` needs no
  // entry. The angle 270 is clamped to 180, not wrapped to -90.
  expect(design).toEqual({
    ...DEFAULT_BODY_DESIGN,
    color2: '#ABCDEF',
    drawing: PICTURE,
    imageScale: 0.2,
    imageRot: 180,
    text: 'bTeam/b',
  });
  // A normalized design must pass through unchanged, so saving and loading cannot wear it down.
  expect(normalizeBodyDesign(design)).toEqual(design);
});

test('the first five known stickers stay, within their limits', () => {
  const ids = ['star', 'unicorn', 'heart', 'bolt', 'fire', 'rocket', 'crown'];
  const stickers = ids.map((id) => ({ id, x: -1, size: 2, rot: '9', glitter: true }));
  // The leading null and the unknown unicorn take up none of the five places.
  const kept = normalizeBodyDesign({ stickers: [null, ...stickers] }).stickers;
  expect(kept.map(({ id }) => id)).toEqual(['star', 'heart', 'bolt', 'fire', 'rocket']);
  expect(kept[0]).toEqual({ id: 'star', x: 0, y: 0.5, size: 0.6, rot: 0 });
});

test('a text is short and ends in a whole character', () => {
  const textOf = (text: string) => normalizeBodyDesign({ text }).text;
  expect(textOf('abcdefghijklmnopqrst')).toBe('abcdefghijkl');
  // Eleven letters and an emoji of two UTF-16 units make 13, so the emoji goes whole rather than
  // leaving half a pair.
  expect(textOf('abcdefghijk🤖')).toBe('abcdefghijk');
  expect(textOf('a\u0000b\nc')).toBe('abc');
});

test('a plain fill or blank text alone is no design', () => {
  const isBlank = (design: object) => isBlankBodyDesign(normalizeBodyDesign(design));
  expect(isBlank({ color1: '#ef4444', text: '   ' })).toBe(true);
  const layers = [
    { pattern: 'dots' },
    { drawing: PICTURE },
    { image: PICTURE },
    { stickers: [{ id: 'star' }] },
    { text: '۷' },
  ];
  for (const design of layers) expect(isBlank(design), JSON.stringify(design)).toBe(false);
});
