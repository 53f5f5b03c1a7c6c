import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import {
  applySitePalette,
  currentSitePalette,
  isSiteLook,
  loadSitePalette,
  siteStageColors,
  siteThemeOr,
} from './site-palettes.ts';

const KEY = 'bexi:league4:palette:v1';

class FakeElement {
  readonly attributes: Record<string, string> = {};
  getAttribute = (name: string) => this.attributes[name] ?? null;
  setAttribute = (name: string, value: string) => {
    this.attributes[name] = value;
  };
}

const { stored } = fakeStorage();
let root: FakeElement;
let themeColor: FakeElement;
let page: EventTarget;

beforeEach(() => {
  root = new FakeElement();
  themeColor = new FakeElement();
  page = new EventTarget();
  vi.stubGlobal('document', { documentElement: root, querySelector: () => themeColor });
  vi.stubGlobal('window', page);
});

test('outside the site look the world keeps the colours of its mode', () => {
  expect([isSiteLook(), siteThemeOr('primary'), siteStageColors()]).toEqual([
    false,
    'primary',
    undefined,
  ]);
  vi.stubGlobal('document', undefined);
  applySitePalette('mint', true);
  expect([isSiteLook(), currentSitePalette(), stored.size]).toEqual([false, 'sky', 0]);
});

test('a palette is tried on, then chosen', () => {
  root.setAttribute('data-theme', 'site');
  const chosen: string[] = [];
  page.addEventListener('bexi:site-palette', (event) =>
    chosen.push((event as CustomEvent<string>).detail),
  );
  applySitePalette('grape', false);
  expect([currentSitePalette(), loadSitePalette(), chosen]).toEqual(['grape', 'sky', []]);
  expect(themeColor.attributes.content).toBe('#9b7bff');

  applySitePalette('night', true);
  expect([currentSitePalette(), loadSitePalette(), chosen]).toEqual(['night', 'night', ['night']]);
  expect(siteThemeOr('primary')).toBe('site');
  expect(siteStageColors()).toMatchObject({ tileFill: 0x3a2e6a, ink: 0x140e2c });
});

test('every account has its own palette, and an unknown one reads as the first', () => {
  stored.set(KEY, 'sun');
  expect(loadSitePalette()).toBe('sun');
  stored.set('bexi:session:v1', JSON.stringify({ id: 'u7', token: 't', classes: [] }));
  expect(loadSitePalette()).toBe('sky');
  stored.set(`${KEY}:u7`, 'plaid');
  expect(loadSitePalette()).toBe('sky');
  applySitePalette('mint', true);
  expect([stored.get(`${KEY}:u7`), stored.get(KEY)]).toEqual(['mint', 'sun']);
});
