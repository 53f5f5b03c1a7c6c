import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';

const device = fakeStorage();
const KEY = 'vimby3d:quality';

beforeEach(() => {
  vi.resetModules();
  vi.stubGlobal('navigator', { hardwareConcurrency: 8 });
  vi.stubGlobal('matchMedia', () => ({ matches: false }));
  vi.stubGlobal('devicePixelRatio', 2);
});

/** The module as a freshly loaded page has it. */
const load = () => import('./scene-quality.ts');

test('a setting is kept for the next canvas and the next page', async () => {
  const page = await load();
  expect([page.getGraphicsQuality(), page.effectiveQuality()]).toEqual(['auto', 'high']);
  page.setGraphicsQuality('low');
  vi.resetModules();
  for (const { effectiveQuality, qualityStep, sceneCanvasProps } of [page, await load()]) {
    expect([effectiveQuality(), qualityStep().shadowMap, sceneCanvasProps.shadows]).toEqual([
      'low',
      0,
      false,
    ]);
  }
});

test.each([['"low"'], ['constructor']])('a damaged setting (%s) is ignored', async (stored) => {
  device.stored.set(KEY, stored);
  expect((await load()).getGraphicsQuality()).toBe('auto');
});

test.each([
  [2, [1.5, 1.25, 1, 1, 0.75], [2048, 1024, 1024, 0, 0]],
  // On a screen of ratio 1, going down to a ratio of 1 or more saves nothing.
  [1, [1.25, 1, 0.75], [1024, 0, 0]],
])(
  'on a screen of ratio %i, a slow scene loses pixels, then shadows',
  async (ratio, pixels, shadows) => {
    vi.stubGlobal('devicePixelRatio', ratio);
    const { qualityStep, sceneCanvasProps, stepQualityDown } = await load();
    const steps = pixels.map(() => {
      stepQualityDown();
      return qualityStep();
    });
    expect(steps.map(({ pixelRatio }) => pixelRatio)).toEqual(pixels);
    expect(steps.map(({ shadowMap }) => shadowMap)).toEqual(shadows);
    expect(sceneCanvasProps.dpr[1]).toBe(0.75);
    const last = qualityStep();
    stepQualityDown();
    expect(qualityStep()).toBe(last);
  },
);

test.each([
  [25, 1.5],
  [12, 1.25],
  [0, 0.75],
])('at %i frames a second a scene is at once drawn at a ratio of %d', async (frames, ratio) => {
  const { lightenFor, qualityStep } = await load();
  lightenFor(30);
  expect(qualityStep().pixelRatio).toBe(2);
  lightenFor(frames);
  expect(qualityStep().pixelRatio).toBe(ratio);
});
