/*
 * Checks textOutline on both sides of its limit: 0x404040 itself already counts as light and gets
 * the dark outline.
 */
import { expect, test, vi } from 'vitest';
import { textOutline } from './name-label.ts';

// PixiJS reads `navigator` as it loads.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));

test('a dark name gets a light outline, any other a dark one', () => {
  expect([0x333333, 0x404040, 0xffffff].map(textOutline)).toEqual([
    '#ffffff',
    '#0b1020',
    '#0b1020',
  ]);
});
