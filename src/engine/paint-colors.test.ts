/*
 * Checks the lookup from colour words to ids, including spellings with and without the half-space.
 */
import { expect, test } from 'vitest';
import { COLOR_NAME_TO_ID, PAINT_COLORS } from './paint-colors.ts';

test('every paint is found by its names and synonyms, exactly as written', () => {
  expect(PAINT_COLORS).toHaveLength(35);
  // 35 Persian and 35 English names, 6 joined spellings and 11 aliases make 87. A word shared by
  // two paints would lower the count.
  expect(COLOR_NAME_TO_ID.size).toBe(87);
  const cases: [word: string, id: string | undefined][] = [
    ['red', 'red'],
    ['Red', undefined],
    ['grey', 'gray'],
    ['طوسی', 'gray'],
    ['مشکی', 'black'],
    ['فیروزه', 'turquoise'],
    ['pattern', 'stripes'],
    ['constructor', undefined],
  ];
  for (const [word, id] of cases) expect(COLOR_NAME_TO_ID.get(word), word).toBe(id);
});

test('a joined word is found with its half-space and without', () => {
  const cases = {
    cyan: ['فیروزه', 'ای'],
    brown: ['قهوه', 'ای'],
    navy: ['سرمه', 'ای'],
    silver: ['نقره', 'ای'],
    rainbow: ['رنگین', 'کمان'],
    stripes: ['راه', 'راه'],
  };
  for (const [id, parts] of Object.entries(cases)) {
    expect(COLOR_NAME_TO_ID.get(parts.join('\u200C')), id).toBe(id);
    // The joined spelling is derived from the Persian name, while the underscore form below is a
    // listed alias.
    expect(COLOR_NAME_TO_ID.get(parts.join('')), id).toBe(id);
  }
  expect(COLOR_NAME_TO_ID.get('رنگین_کمان')).toBe('rainbow');
});
