import type { Page } from 'playwright-core';
import type { Figure } from '../bench.ts';
import { heapMegabytes, openWorkbench } from '../measured-page.ts';

const FRAMES = 20;
const ROUNDS = 10;

/** What a frame takes once the first ones have compiled and fetched everything. */
const frameCost = (page: Page) =>
  page.evaluate(async (count) => {
    const { frames } = window.bench;
    const drawn = async (number: number) => {
      frames.length = 0;
      while (frames.length < number) await new Promise((done) => setTimeout(done, 50));
    };
    await drawn(5);
    await drawn(count);
    const script = frames.sort((a, b) => a - b)[count >> 1]!;
    const { cost, most } = window.scene3d;
    return { ...cost!, most, script };
  }, FRAMES);

const thousands = (count: number): string => count.toLocaleString('en');

const visit = (page: Page, rounds: number) =>
  page.evaluate(async (count) => {
    for (let round = 0; round < count; round++) {
      window.scene3d.mount(false);
      window.scene3d.cost = undefined;
      window.scene3d.mount(true);
      while (!window.scene3d.cost) await new Promise((done) => setTimeout(done, 20));
    }
  }, rounds);

/** The busiest 3D scenes, and what visits to one of them leave behind. */
export async function measure(): Promise<Figure[]> {
  const { address, page, close } = await openWorkbench({ width: 640, height: 400 });
  try {
    const open = async (scene = '') => {
      await page.goto(`${address}?stage=scene-3d&scene=${scene}`);
      await page.waitForFunction(() => window.scene3d?.cost);
    };
    await open();
    const figures: Figure[] = [];
    for (const scene of await page.evaluate(() => window.scene3d.scenes)) {
      await open(scene);
      const { calls, triangles, most, script } = await frameCost(page);
      figures.push(
        {
          what: `${scene} in 3D, draw calls (costliest frame)`,
          measured: `${calls} (${most.calls})`,
          goal: 'at most 150',
        },
        {
          what: `${scene} in 3D, triangles (costliest frame)`,
          measured: `${thousands(triangles)} (${thousands(most.triangles)})`,
          goal: 'at most 150,000',
        },
        {
          what: `${scene} in 3D, script a frame`,
          measured: `${script.toFixed(1)} ms`,
          goal: 'under 4 ms',
        },
      );
    }

    // The first rounds fill caches that stay.
    await visit(page, 3);
    const before = await heapMegabytes(page);
    await visit(page, ROUNDS);
    const grown = (await heapMegabytes(page)) - before;
    const contexts = await page.evaluate(() => window.bench.liveContexts());
    return [
      ...figures,
      {
        what: `memory grown over ${ROUNDS} visits to a 3D scene`,
        measured: `${grown.toFixed(1)} MB`,
        goal: 'under 2 MB',
      },
      { what: 'GPU contexts left with one scene open', measured: `${contexts}`, goal: '1' },
    ];
  } finally {
    await close();
  }
}
