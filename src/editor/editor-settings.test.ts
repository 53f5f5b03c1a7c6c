import { afterEach, expect, test, vi } from 'vitest';
import { loadEditorTheme } from './editor-settings.ts';

afterEach(() => vi.unstubAllGlobals());

test('a stored theme that is not in the table is ignored', () => {
  const stored = (text: string) =>
    vi.stubGlobal('localStorage', { getItem: () => text } as Partial<Storage>);
  stored('1.4');
  expect(loadEditorTheme()).toBe('night');
  stored('paper');
  expect(loadEditorTheme()).toBe('paper');
});
