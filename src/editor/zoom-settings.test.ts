import { afterEach, expect, test, vi } from 'vitest';
import { loadCodeZoom, loadGameZoom, stepCodeZoom } from './zoom-settings.ts';

afterEach(() => vi.unstubAllGlobals());

test('the code zoom steps by exact tenths and stays in its range', () => {
  expect(stepCodeZoom(0.7, 'in')).toBe(0.8);
  expect(stepCodeZoom(2.6, 'in')).toBe(2.6);
  expect(stepCodeZoom(0.6, 'out')).toBe(0.6);
  expect(stepCodeZoom(2.3, 'reset')).toBe(1);
});

test('a stored zoom outside its range is ignored', () => {
  const stored = (text: string | null) =>
    vi.stubGlobal('localStorage', { getItem: () => text } as Partial<Storage>);
  stored('1.4');
  expect([loadCodeZoom(), loadGameZoom()]).toEqual([1.4, 1.4]);
  for (const text of ['2.7', '0.55', 'big', '', null]) {
    stored(text);
    expect(loadCodeZoom(), String(text)).toBe(1);
  }
  stored('3.1');
  expect(loadGameZoom()).toBe(1);
});
