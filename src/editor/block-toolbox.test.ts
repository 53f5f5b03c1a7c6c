import { expect, test } from 'vitest';
import { paletteForMode } from './block-toolbox.ts';

test('the palette follows the level', () => {
  const ids = (...args: Parameters<typeof paletteForMode>) =>
    paletteForMode(...args).map(({ id }) => id);
  expect(ids('firstStep')).toHaveLength(13);
  expect(ids('primary').slice(-2)).toEqual(['if', 'while']);
  expect(ids('primary', ['defuse', 'forward'])).toEqual([
    'forward',
    'diagonal',
    'paint',
    'startPaint',
    'stopPaint',
    'defuse',
  ]);
  const colors = paletteForMode('firstStep', null, 'blue').map(({ build }) => build());
  expect(colors.filter((block) => 'color' in block && block.color === 'blue')).toHaveLength(2);
});
