import { expect, test } from 'vitest';
import { zoomKeyDirection } from './zoom-router.ts';

const press = (code: string, key: string, held: { alt?: boolean; meta?: boolean } = {}) =>
  zoomKeyDirection({ code, key, ctrlKey: !held.meta, metaKey: !!held.meta, altKey: !!held.alt });

test('zoom keys are found on the keypad and under any layout', () => {
  expect(press('Equal', '+')).toBe('in');
  expect(press('NumpadAdd', '+')).toBe('in');
  expect(press('BracketRight', '+')).toBe('in');
  expect(press('Minus', 'ـ')).toBe('out');
  expect(press('Digit0', '۰', { meta: true })).toBe('reset');
  expect(press('Equal', '=', { alt: true })).toBeUndefined();
  expect(press('KeyA', 'a')).toBeUndefined();
  const plain = { ctrlKey: false, metaKey: false, altKey: false };
  expect(zoomKeyDirection({ code: 'Equal', key: '+', ...plain })).toBeUndefined();
});
