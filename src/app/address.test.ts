import { afterEach, expect, test, vi } from 'vitest';
import { siteBasePath } from '../kit/site-base.ts';
import { initialRoute, routeFromPath, urlKeyForRoute } from './address.ts';
import type { Route } from './route.ts';
import { SITE_KEYS, SITE_ROUTES } from './site-routes.ts';

const openAt = (address: string) => vi.stubGlobal('window', { location: new URL(address) });
const openPath = (path: string) => openAt(`https://bitvale.test${path}`);

afterEach(() => vi.unstubAllGlobals());

test.each<[path: string, base: string, key: string | null, route: Route | null]>([
  ['/', '/', 'home', null],
  ['/play/', '/play/', 'home', null],
  ['/play/index.html', '/play/', null, null],
  ['/play/games/none/', '/play/', null, null],
  ['/play/learn/primary/', '/play/', 'learn/primary', { name: 'lessons', mode: 'primary' }],
  ['/play/learn/primary', '/play/', 'learn/primary', { name: 'lessons', mode: 'primary' }],
  ['/learn/first-steps/', '/', 'learn/firstStep', { name: 'lessons', mode: 'firstStep' }],
  ['/a/b/learn/', '/a/b/', 'learn', { name: 'splash', view: 'learn' }],
  ['/play/games/', '/play/', 'games', { name: 'splash', view: 'stories' }],
  ['/play/workshop/', '/play/', 'workshop', { name: 'splash', view: 'settings' }],
  ['/play/lesson-plan/', '/play/', 'plan', { name: 'splash', view: 'plan' }],
  ['/play/classroom/', '/play/', 'classroom', { name: 'classroom' }],
  ['/play/games/bexi-runs/', '/play/', 'games/vimby3d', { name: 'vimby3d' }],
  ['/play/games/3d-adventure/', '/play/', 'games/3d', { name: 'bexi3d' }],
  ['/play/games/bexi-story/', '/play/', 'games/main', { name: 'journey' }],
  ['/play/games/forest-story/', '/play/', 'games/journeys', { name: 'journeys' }],
  ['/something/else/', '/', null, null],
])('%s lies under %s', (path, base, key, route) => {
  openPath(path);
  expect(siteBasePath()).toBe(base);
  expect(routeFromPath()).toBe(key);
  expect(initialRoute()).toEqual({ showIntro: !route, route: route ?? { name: 'splash' } });
});

test('every address opens the screen that shows this address', () => {
  for (const key of SITE_KEYS) {
    openPath(`/play/${SITE_ROUTES[key].path}`);
    expect(urlKeyForRoute(initialRoute().route)).toBe(key);
  }
});

test('screens without an address of their own show the nearest one', () => {
  const keys = (
    [
      { name: 'splash', view: 'story-gate' },
      { name: 'practice' },
      { name: 'mapEditor' },
      { name: 'special', mode: 'primary' },
      { name: 'story', sceneId: 'a' },
      { name: 'stats', mode: 'primary' },
    ] satisfies Route[]
  ).map(urlKeyForRoute);
  expect(keys).toEqual(['games', 'workshop', 'workshop', 'workshop', 'games/main', 'home']);
});

test('the desktop shell has no addresses', () => {
  openAt('app://bundle/learn/primary/');
  expect(routeFromPath()).toBe(null);
  expect(initialRoute()).toEqual({ showIntro: true, route: { name: 'splash' } });
});
