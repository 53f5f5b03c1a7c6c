import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { colorShare, openStage, ROBOT } from './browser.ts';

/** Small, since the test machine draws without a graphics card. */
const SMALL = { viewport: { width: 480, height: 520 } };

/** Opens the stage and waits for its world; what it offers is described there. */
async function openWorld(lang: 'fa' | 'en' = 'en') {
  const opened = await openStage('world-view', lang, SMALL);
  await opened.page.waitForFunction(() => window.stage !== undefined);
  return opened;
}

/** Shows the world in a new view. */
async function mountAnew(page: Page, shown: true | 'again') {
  await page.evaluate((how) => {
    const { mount } = window.stage!;
    window.stage = undefined;
    mount(false);
    mount(how);
  }, shown);
  await page.waitForFunction(() => window.stage !== undefined);
}

const TILE = 72;

/** The middle of a cell on the page and the length of its side, as the camera tells them. */
const cellOnPage = (page: Page, x: number, y: number) =>
  page.evaluate(
    (cell) => {
      const { renderer } = window.stage!;
      const box = renderer.canvas!.getBoundingClientRect();
      const origin = renderer.camera.screenToWorld(0, 0);
      const zoom = renderer.camera.getZoom();
      return {
        x: box.left + (cell.x - origin.x) * zoom,
        y: box.top + (cell.y - origin.y) * zoom,
        side: 72 * zoom,
      };
    },
    { x: (x + 0.5) * TILE, y: (y + 0.5) * TILE },
  );

const GEM = [16, 185, 129];
const WATER = [13, 129, 184];
const RED_PAINT = [193, 62, 66];

/** How much of a cell's picture has about this colour, 0 to 1. */
async function cellColorShare(page: Page, x: number, y: number, color = ROBOT): Promise<number> {
  const cell = await cellOnPage(page, x, y);
  const side = cell.side * 0.7;
  return colorShare(
    page,
    { x: cell.x - side / 2, y: cell.y - side / 2, width: side, height: side },
    color,
  );
}

test('a run moves the robot on screen, command by command, at every speed', async () => {
  const { page, errors } = await openWorld();
  expect(await cellColorShare(page, 1, 3)).toBeGreaterThan(0.1);
  for (const speed of [1, 10]) {
    const steps = await page.evaluate((factor) => {
      window.stage!.renderer.setSpeed(factor);
      return window.stage!.run('forward\npickUp\nforward(2)\nforward\nleft\njump\nbackRight');
    }, speed);
    const cells: [command: string, x: number, y: number][] = [
      ['forward', 2, 3],
      ['pickUp', 2, 3],
      ['forward', 3, 3],
      ['forward', 4, 3],
      // A wall: the robot bumps into it and stays where it is.
      ['forward', 4, 3],
      ['turnLeft', 4, 3],
      ['jump', 4, 1],
      ['backRight', 5, 2],
    ];
    expect(steps.map(({ command }) => command)).toEqual(cells.map(([command]) => command));
    for (const [index, [, x, y]] of cells.entries()) {
      const cell = await cellOnPage(page, x, y);
      expect(steps[index]!.x, `step ${index}`).toBeCloseTo(cell.x, 0);
      expect(steps[index]!.y, `step ${index}`).toBeCloseTo(cell.y, 0);
    }
  }
  expect(await cellColorShare(page, 5, 2)).toBeGreaterThan(0.1);
  expect(await cellColorShare(page, 1, 3)).toBe(0);
  expect(errors).toEqual([]);
});

test('a part of the world that can’t be drawn is reported once, and the run goes on', async () => {
  const { page, errors } = await openWorld();
  const steps = await page.evaluate(() => {
    const { renderer, run } = window.stage!;
    const fail = () => {
      throw new Error('no picture');
    };
    const stage = Reflect.get(renderer, 'stage');
    stage.drawItems = stage.pet.update = fail;
    return run('forward\npickUp\nforward');
  });
  expect(steps).toHaveLength(3);
  expect(errors.map((error) => error.split(':')[0])).toEqual([
    'The world goes on without its items',
    'The world goes on without its pet',
  ]);
});

test('commands that come too fast leave the robot straight and on its cell', async () => {
  const { page } = await openWorld();
  const place = await page.evaluate(async () => {
    const { renderer } = window.stage!;
    const moves = [renderer.animateMove(2, 3)];
    // The companion is under way when a second command draws the items anew.
    await new Promise(requestAnimationFrame);
    renderer.refreshItems();
    moves.push(renderer.animateTurn('right'), renderer.animateBounce(), renderer.animateMove(3, 3));
    await Promise.all(moves);
    return renderer.camera.getRobotScreenPosition();
  });
  const cell = await cellOnPage(page, 3, 3);
  const box = (await page.locator('canvas').boundingBox())!;
  expect(box.x + place.x).toBeCloseTo(cell.x, 1);
  expect(box.y + place.y).toBeCloseTo(cell.y, 1);
});

test('what changes while the view starts is in its first picture', async () => {
  const { page } = await openWorld();
  await page.evaluate(() => window.stage!.mount(false));
  await page.setViewportSize({ width: 400, height: 440 });
  await page.evaluate(() => {
    const { mount, show } = window.stage!;
    window.stage = undefined;
    mount(true);
    setTimeout(() =>
      show({
        width: 3,
        height: 2,
        robot: { position: { x: 2, y: 1 }, direction: 'north' },
      }),
    );
  });
  await page.waitForFunction(() => window.stage !== undefined);
  expect(await cellColorShare(page, 2, 1)).toBeGreaterThan(0.1);
  const { zoom, fit, width } = await page.evaluate(() => {
    const { renderer } = window.stage!;
    const { width } = renderer.camera.getViewport();
    return { zoom: renderer.camera.getZoom(), fit: renderer.camera.getFitZoom(), width };
  });
  expect(zoom).toBe(fit);
  expect(width).toBe((await page.locator('canvas').boundingBox())!.width);
});

test('a view of the whole world still shows all of it after its size or the world changes', async () => {
  const { page } = await openWorld();
  const missing = () =>
    page.evaluate(() => {
      const { renderer } = window.stage!;
      return renderer.camera.getZoom() - renderer.camera.getFitZoom();
    });
  await page.setViewportSize({ width: 360, height: 420 });
  await expect
    .poll(() => page.evaluate(() => window.stage!.renderer.camera.getViewport().width))
    .toBe(336);
  expect(await missing()).toBe(0);
  const robot = { position: { x: 11, y: 0 }, direction: 'north' } as const;
  await page.evaluate((config) => window.stage!.show(config), { width: 12, height: 9, robot });
  await expect.poll(() => cellColorShare(page, 11, 0)).toBeGreaterThan(0.1);
  expect(await missing()).toBe(0);
});

test('the ground shows fresh paint and goes along when the world is dragged', async () => {
  const { page } = await openWorld();
  await page.evaluate(() => window.stage!.run('paint("red")\nforward'));
  await expect.poll(() => cellColorShare(page, 1, 3, RED_PAINT)).toBeGreaterThan(0.5);
  await page.evaluate(() => {
    const { renderer } = window.stage!;
    renderer.camera.setZoom(1.5);
    renderer.camera.setCamera(0, 0);
  });
  await expect.poll(() => cellColorShare(page, 3, 0, WATER)).toBeGreaterThan(0.5);
  await page.evaluate(() => window.stage!.renderer.camera.panScreen(-60, 0));
  await expect.poll(() => cellColorShare(page, 3, 0, WATER)).toBeGreaterThan(0.5);
});

test('the child zooms by wheel, keys and buttons, and drags the world', async () => {
  const { page } = await openWorld('fa');
  const camera = () =>
    page.evaluate(() => {
      const { renderer } = window.stage!;
      return { ...renderer.camera.getCamera(), zoom: renderer.camera.getZoom() };
    });
  const fitted = (await camera()).zoom;
  const corner = await cellOnPage(page, 0, 0);

  // The wheel zooms about the pointer.
  await page.mouse.move(corner.x, corner.y);
  await page.mouse.wheel(0, -100);
  await expect.poll(async () => (await camera()).zoom / fitted).toBeCloseTo(1.2);
  // The view was hovered last, so the page's zoom keys belong to it.
  await page.keyboard.press('Control+Equal');
  await expect.poll(async () => (await camera()).zoom / fitted).toBeCloseTo(1.5);

  const before = await camera();
  const middle = await cellOnPage(page, 2, 2);
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  await page.mouse.move(middle.x - 30, middle.y);
  await page.mouse.up();
  expect((await camera()).x).toBeCloseTo(before.x + 30 / before.zoom, 1);

  const follow = page.getByRole('button', { name: 'دنبال‌کردن ربات' });
  await follow.click();
  expect(await follow.getAttribute('aria-pressed')).toBe('true');
  await page.getByRole('button', { name: 'نزدیک شدن' }).click();
  expect(await follow.getAttribute('aria-pressed')).toBe('false');
  await page.getByTitle('تمام مپ').click();
  await page.getByRole('button', { name: 'نزدیک شدن' }).click();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('bexi:game-zoom:v1')))
    .toBe('1.5');

  // The host can restore the zoom and place that it was told of.
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  await page.mouse.move(middle.x - 30, middle.y);
  await page.mouse.up();
  const left = await camera();
  await mountAnew(page, 'again');
  expect(await camera()).toEqual(left);

  // The next world opens as close, with the robot in sight.
  await page.getByRole('button', { name: 'نزدیک شدن' }).click();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('bexi:game-zoom:v1')))
    .toBe('2.25');
  await mountAnew(page, true);
  expect((await camera()).zoom / fitted).toBeCloseTo(2.25);
  expect(await cellColorShare(page, 1, 3)).toBeGreaterThan(0.1);
});

test('fingers zoom the world and drag it; while it shows whole, a swipe scrolls the page', async () => {
  const { page } = await openStage('world-view', 'en', { ...SMALL, hasTouch: true });
  await page.waitForFunction(() => window.stage !== undefined);
  await page.evaluate(() => document.body.style.setProperty('padding-bottom', '100vh'));
  const middle = await cellOnPage(page, 3, 2);
  const devtools = await page.context().newCDPSession(page);
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    ...reach: [x: number, y: number][]
  ) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: reach.map(([x, y], id) => ({ x: middle.x + x, y: middle.y + y, id })),
    });
  /** What a swipe upwards moves: the page, and what the camera sees. */
  const swipe = async () => {
    const places = () =>
      page.evaluate(() => [scrollY, window.stage!.renderer.camera.getCamera().y] as const);
    const before = await places();
    await touch('touchStart', [0, 0]);
    for (let y = -10; y >= -60; y -= 10) await touch('touchMove', [0, y]);
    await touch('touchEnd');
    const after = await places();
    await page.evaluate(() => scrollTo(0, 0));
    return after.map((place, index) => place > before[index]!);
  };
  expect(await swipe()).toEqual([true, false]);

  const zoom = () => page.evaluate(() => window.stage!.renderer.camera.getZoom());
  const before = await zoom();
  await touch('touchStart', [-30, 0], [30, 0]);
  await touch('touchMove', [-45, 0], [45, 0]);
  await touch('touchMove', [-60, 0], [60, 0]);
  await touch('touchEnd');
  expect((await zoom()) / before).toBeCloseTo(2);
  await page.evaluate(() => window.stage!.renderer.camera.setZoom(3));
  expect(await swipe()).toEqual([false, true]);
});

test('a GPU that went away and came back shows the whole world again', async () => {
  const { page } = await openWorld();
  await page.evaluate(async () => {
    const pause = () => new Promise((done) => setTimeout(done, 100));
    const context = document.querySelector('canvas')!.getContext('webgl2')!;
    const power = context.getExtension('WEBGL_lose_context')!;
    power.loseContext();
    await pause();
    power.restoreContext();
    while (context.isContextLost()) await pause();
  });
  await expect.poll(() => cellColorShare(page, 2, 3, GEM)).toBeGreaterThan(0.05);
  expect(await cellColorShare(page, 1, 3)).toBeGreaterThan(0.1);
  expect(await cellColorShare(page, 3, 0, WATER)).toBeGreaterThan(0.5);
});

test('a browser without GPU drawing says so, and the page stays usable', async () => {
  const { page } = await openStage('world-view', 'en', SMALL);
  await page.addInitScript(() => {
    const { getContext } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, kind: string) {
      return kind.startsWith('webgl') ? null : Reflect.apply(getContext, this, [kind]);
    } as typeof getContext;
  });
  await page.reload();
  await page.getByText('This browser cannot show the robot’s world.').waitFor();
  await page.getByRole('button', { name: 'Run' }).click();
});

test('fifty visits leave no GPU context, listener or frame callback behind', async () => {
  const tiny = { viewport: { width: 240, height: 420 } };
  const { page, errors } = await openStage('world-view', 'en', tiny);
  await page.addInitScript(() => {
    const contexts: WeakRef<WebGL2RenderingContext>[] = [];
    const { getContext } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...args: never[]) {
      const context: unknown = Reflect.apply(getContext, this, args);
      if (context instanceof WebGL2RenderingContext) contexts.push(new WeakRef(context));
      return context;
    } as typeof getContext;
    let frames = 0;
    const request = window.requestAnimationFrame.bind(window);
    window.requestAnimationFrame = (callback) => {
      frames++;
      return request(callback);
    };
    const live = () =>
      contexts.filter((context) => context.deref()?.isContextLost() === false).length;
    Object.assign(window, { live, frames: () => frames });
  });
  await page.reload();
  await page.waitForFunction(() => window.stage !== undefined);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  const listeners = async () => {
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'JSEventListeners')!.value;
  };
  const visit = (leaveEarly: boolean) =>
    page.evaluate(async (early) => {
      const { mount } = window.stage!;
      const pause = () => new Promise((done) => setTimeout(done, 5));
      mount(true);
      await pause();
      if (!early) while (!document.querySelector('canvas')) await pause();
      mount(false);
      await pause();
    }, leaveEarly);

  await page.evaluate(() => window.stage!.mount(false));
  await visit(false);
  const before = await listeners();
  for (let round = 0; round < 50; round++) await visit(round % 2 === 1);
  await expect.poll(() => page.evaluate('live()')).toBe(0);
  await expect.poll(listeners).toBeLessThanOrEqual(before);
  const frames = await page.evaluate('frames()');
  await page.waitForTimeout(300);
  expect(await page.evaluate('frames()')).toBe(frames);
  expect(errors).toEqual([]);
});
