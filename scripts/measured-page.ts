import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { startFolderServer } from '../service/serve-folder.ts';
import { launchChromium } from './chromium.ts';

const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));

declare global {
  interface Window {
    bench: {
      /** Milliseconds of script of each frame. */
      frames: number[];
      /** GPU contexts that haven't been released. */
      liveContexts: () => number;
    };
    gc: () => void;
  }
}

/** Builds the workbench; returns a page for its stages, measured in `window.bench`. */
export async function openWorkbench(viewport: { width: number; height: number }) {
  await build({ configFile: path('../tests/workbench/vite.config.ts'), logLevel: 'error' });
  const { address, stop } = await startFolderServer(path('../.cache/workbench'), '/');
  const browser = await launchChromium('--js-flags=--expose-gc', '--enable-precise-memory-info');
  const page = await browser.newPage({ viewport });
  // tsx names the functions it compiles with a helper that the page lacks.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(watchPage);
  const close = async () => {
    await browser.close();
    await stop();
  };
  return { address, page, close };
}

function watchPage() {
  const contexts = new Set<WeakRef<WebGL2RenderingContext>>();
  const getContext = HTMLCanvasElement.prototype.getContext;
  HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...args: never[]) {
    const context: unknown = Reflect.apply(getContext, this, args);
    if (context instanceof WebGL2RenderingContext) contexts.add(new WeakRef(context));
    return context;
  } as typeof getContext;
  const frames: number[] = [];
  let lastFrame = 0;
  const request = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (callback) =>
    request((time) => {
      const start = performance.now();
      callback(time);
      const worked = performance.now() - start;
      // All callbacks of one frame get the same time.
      if (time === lastFrame && frames.length > 0) frames[frames.length - 1]! += worked;
      else frames.push(worked);
      lastFrame = time;
    });
  const liveContexts = () =>
    [...contexts].filter((context) => context.deref()?.isContextLost() === false).length;
  Object.assign(window, { bench: { frames, liveContexts } });
}

export const heapMegabytes = (page: Page) =>
  page.evaluate(async () => {
    // What the page's elements held is free only after another round.
    for (let round = 0; round < 3; round++) {
      window.gc();
      await new Promise((done) => setTimeout(done, 100));
    }
    const { memory } = performance as unknown as { memory: { usedJSHeapSize: number } };
    return memory.usedJSHeapSize / 2 ** 20;
  });
