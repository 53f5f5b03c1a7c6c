import { fileURLToPath } from 'node:url';
import Fastify from 'fastify';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { beforeEach, expect, test } from 'vitest';
import { serveFolder } from '../service/serve-folder.ts';
import { openPage, returningChild, WITH_OFFLINE_CACHE, withoutGraphics } from './browser.ts';

const LOG_IN_PAGE = '<h1>Welcome to our hotel</h1>';

/** What the network does with a request for a path of the site. */
type Network = (path: string) => 'up' | 'down' | 'gone' | 'log-in page';

let network: Network;
let site: string;

beforeEach(async () => {
  network = () => 'up';
  const server = Fastify({ forceCloseConnections: true });
  server.addHook('onRequest', async (request, reply) => {
    const answer = network(request.url);
    if (answer === 'down') request.socket.destroy();
    else if (answer === 'gone') return reply.status(404).send();
    else if (answer === 'log-in page') return reply.type('text/html').send(LOG_IN_PAGE);
  });
  await serveFolder(server, fileURLToPath(new URL('../dist', import.meta.url)), '/play/');
  site = `${await server.listen({ host: '127.0.0.1', port: 0 })}/play/`;
  return () => server.close();
});

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function openHub(options?: BrowserContextOptions) {
  const { page } = await openPage('about:blank', returningChild('en'), options);
  await withoutGraphics(page);
  await page.goto(site);
  await page.getByRole('button', { name: 'Start your first coding adventure' }).click();
  await button(page, 'Later').click();
  return page;
}

/** The stored files that are really a log-in page. */
const storedLies = (page: Page) =>
  page.evaluate(async (lie) => {
    const lies: string[] = [];
    for (const name of await caches.keys()) {
      const cache = await caches.open(name);
      for (const file of await cache.keys()) {
        if ((await (await cache.match(file))!.text()) === lie) lies.push(file.url);
      }
    }
    return lies;
  }, LOG_IN_PAGE);

test('a part that fails to load breaks nothing else, and can be tried again', async () => {
  const page = await openHub();
  const notice = page.getByRole('dialog', { name: 'This part isn’t here yet' });

  // A screen that doesn't come leaves the way back.
  network = () => 'down';
  await page.getByRole('button', { name: 'Build your own map' }).click();
  await notice.waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('heading', { name: 'What will we create today?' }).waitFor();
  network = () => 'up';
  await page.getByRole('button', { name: 'Build your own map' }).click();
  await page.getByRole('textbox', { name: 'Map name' }).fill('My island');

  // A dialog that doesn't come leaves what lies beneath it.
  network = () => 'log-in page';
  await page.getByRole('button', { name: 'Bitvale' }).click();
  await page.getByRole('button', { name: 'About us' }).click();
  await notice.waitFor();
  network = () => 'up';
  await button(page, 'Try again').click();
  await page.getByRole('heading', { name: 'About Bexi' }).waitFor();
  await page.keyboard.press('Escape');
  expect(await page.getByRole('textbox', { name: 'Map name' }).inputValue()).toBe('My island');
  expect(await page.locator('#boot-error').count()).toBe(0);
});

test('a part that arrives after the longest wait shows by itself', async () => {
  const page = await openHub();
  let arrive = () => {};
  const arrival = new Promise<void>((done) => {
    arrive = done;
  });
  await page.route(/MapEditorRoute.*js/, async (route) => {
    await arrival;
    await route.continue();
  });
  await page.clock.install();
  await page.getByRole('button', { name: 'Build your own map' }).click();
  await page.getByRole('status').waitFor();
  await page.clock.fastForward(20_000);
  const notice = page.getByRole('dialog', { name: 'This part isn’t here yet' });
  await notice.waitFor();
  arrive();
  await page.getByRole('textbox', { name: 'Map name' }).waitFor();
  expect(await notice.count()).toBe(0);
});

test('a new version comes with a reload, but never at the cost of the stored game', async () => {
  const isAbout = (path: string) => path.includes('AboutModal');
  const page = await openHub(WITH_OFFLINE_CACHE);
  await page.evaluate(() => navigator.serviceWorker.ready);
  const openAbout = async () => {
    await page.evaluate(async () => {
      for (const name of await caches.keys()) {
        const cache = await caches.open(name);
        const files = await cache.keys();
        await Promise.all(
          files.filter(({ url }) => /AboutModal/.test(url)).map((file) => cache.delete(file)),
        );
      }
      await caches.open('of an older build');
    });
    await page.getByRole('button', { name: 'Bitvale' }).click();
    await page.getByRole('dialog', { name: 'A new version is ready!' }).waitFor();
  };
  const hasOldCache = () => page.evaluate(() => caches.has('of an older build'));
  // The browser's own cache would still have the file.
  await page.context().route('**/assets/AboutModal-*.js', (route) => route.abort());

  await openAbout();
  network = () => 'log-in page';
  await page.getByRole('button', { name: 'Reload' }).click();
  await page.getByRole('button', { name: 'Start your first coding adventure' }).click();
  expect(await hasOldCache()).toBe(true);

  network = (path) => (isAbout(path) ? 'gone' : 'up');
  await button(page, 'Later').click();
  await openAbout();
  await page.getByRole('button', { name: 'Reload' }).click();
  await page.getByRole('button', { name: 'Start your first coding adventure' }).waitFor();
  expect(await hasOldCache()).toBe(false);
});

test('a log-in page that answers while the game is stored is not kept as the game', async () => {
  network = (path) => (path.includes('illustrations') ? 'log-in page' : 'up');
  const { page } = await openPage(site, returningChild('en'), WITH_OFFLINE_CACHE);
  const hasWorker = () =>
    page.evaluate(async () => {
      const { active, installing } = (await navigator.serviceWorker.getRegistration()) ?? {};
      return Boolean(active || installing);
    });
  await expect.poll(hasWorker).toBe(false);
  expect(await storedLies(page)).toEqual([]);

  network = () => 'up';
  await page.reload();
  await page.evaluate(() => navigator.serviceWorker.ready);
  network = () => 'down';
  await page.reload();
  const picture = page.getByRole('img', { name: 'Bexi in a colorful coding world' });
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
});
