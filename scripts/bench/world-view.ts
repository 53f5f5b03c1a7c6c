import type { Page } from 'playwright-core';
import { ITEM_PICKABLE } from '../../src/engine/item-types.ts';
import { PAINT_COLORS } from '../../src/engine/paint-colors.ts';
import type { WorldConfig } from '../../src/engine/world-config.ts';
import type { Figure } from '../bench.ts';
import { heapMegabytes, openWorkbench } from '../measured-page.ts';

const WIDTH = 30;
const HEIGHT = 20;
const ROUNDS = 50;

/** Paint, floor decoration and an item on every cell. */
function crowdedWorld(): WorldConfig {
  const cells = Array.from({ length: WIDTH * HEIGHT }, (_, index) => ({
    x: index % WIDTH,
    y: Math.floor(index / WIDTH),
  }));
  const items = Object.keys(ITEM_PICKABLE);
  return {
    width: WIDTH,
    height: HEIGHT,
    robot: { position: { x: 0, y: 0 }, direction: 'east' },
    paint: cells.map((position, index) => ({
      position,
      color: PAINT_COLORS[index % PAINT_COLORS.length]!.id,
    })),
    items: cells.map((position, index) => ({
      position,
      item: { type: items[index % items.length]! },
    })),
  };
}

/** All visits in one call: each call leaves something in the page, which would count as ours. */
const visit = (page: Page, rounds: number) =>
  page.evaluate(async (count) => {
    for (let round = 0; round < count; round++) {
      const { mount } = window.stage!;
      window.stage = undefined;
      mount(false);
      mount(true);
      while (!window.stage) await new Promise((done) => setTimeout(done, 20));
    }
  }, rounds);

/**
 * Milliseconds of script a frame while a program runs, the second figure being the slowest of 100;
 * and how many frames a second the processor draws, since this browser has no graphics card.
 */
async function frameTimes(page: Page, program: string) {
  const { frames, seconds } = await page.evaluate(async (text) => {
    window.stage!.renderer.setSpeed(10);
    await window.stage!.run('forward');
    window.bench.frames.length = 0;
    const start = performance.now();
    await window.stage!.run(text);
    return { frames: [...window.bench.frames], seconds: (performance.now() - start) / 1000 };
  }, program);
  frames.sort((a, b) => a - b);
  const at = (share: number) => frames[Math.floor(share * (frames.length - 1))]!.toFixed(1);
  return {
    script: `${at(0.5)} / ${at(0.99)} ms`,
    drawn: `${Math.round(frames.length / seconds)} a second`,
  };
}

/** The 2D world: a crowded one under way at top speed, and what fifty visits leave behind. */
export async function measure(): Promise<Figure[]> {
  const { address, page, close } = await openWorkbench({ width: 480, height: 480 });
  try {
    await page.goto(`${address}?stage=world-view&lang=en&skin=forest`);
    await page.waitForFunction(() => window.stage !== undefined);
    await page.evaluate((config) => window.stage!.show(config), crowdedWorld());
    const walking = await frameTimes(page, 'forward(25)');
    const painting = await frameTimes(page, 'start_paint("red")\nforward(25)');

    // The first rounds fill caches that stay.
    await visit(page, 20);
    const before = await heapMegabytes(page);
    await visit(page, ROUNDS);
    const grown = (await heapMegabytes(page)) - before;
    const contexts = await page.evaluate(() => window.bench.liveContexts());
    return [
      {
        what: 'script a frame, 30 by 20 cells, walking',
        measured: walking.script,
        goal: 'under 8 ms',
      },
      {
        what: 'script a frame, 30 by 20 cells, painting',
        measured: painting.script,
        goal: 'under 8 ms',
      },
      {
        what: 'frames without a graphics card, walking',
        measured: walking.drawn,
        goal: 'over 20 a second',
      },
      {
        what: `memory grown over ${ROUNDS} visits to the world`,
        measured: `${grown.toFixed(1)} MB`,
        // PixiJS keeps some bytes for every texture it has ever seen, and 55 items bring one each.
        goal: 'under 2 MB',
      },
      { what: 'GPU contexts left with one view open', measured: `${contexts}`, goal: '1' },
    ];
  } finally {
    await close();
  }
}
