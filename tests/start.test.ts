import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { fillUpStorage, openPage, PHONE, returningChild, shoot } from './browser.ts';

const RETURNING = returningChild('en');

const start = (page: Page) =>
  page.getByRole('button', { name: 'Start your first coding adventure' }).click();

const enterHub = async (page: Page) => {
  await start(page);
  await page.getByRole('button', { name: 'Later' }).click();
  await page.getByText('What will we create today?').waitFor();
};

test.each([
  ['fa', 'rtl', 'شروع اولین برنامه‌نویسی', 'بعداً', 'امروز چی می‌سازیم؟'],
  ['en', 'ltr', 'Start your first coding adventure', 'Later', 'What will we create today?'],
] as const)('the intro leads to the hub (%s)', async (lang, direction, start, later, title) => {
  const { page, errors } = await openPage(inject('site'), returningChild(lang), {
    viewport: PHONE,
  });
  await page.getByRole('button', { name: start }).click();
  await page.getByRole('button', { name: later }).click();
  await page.getByRole('heading', { level: 1, name: title }).waitFor();
  expect(await page.getAttribute('html', 'dir')).toBe(direction);
  await shoot(page, `hub-${lang}`);
  expect(errors).toEqual([]);
});

test('a first visit asks for the language and shows the hub around, once', async () => {
  const { page, errors } = await openPage(inject('site'));
  const welcome = page.getByText('Welcome to Bitvale!');
  await page.locator('button:focus').press('Enter');
  const question = page.getByRole('dialog', { name: 'Choose your language' });
  await question.waitFor();
  expect(await page.getByRole('dialog').count()).toBe(1);
  // The first key leads up to the question, not to what lies beneath it.
  for (const key of ['Enter', 'Tab', 'Enter']) await page.keyboard.press(key);
  await question.waitFor({ state: 'detached' });
  await page.locator('button:focus[aria-label=Close]').waitFor();
  await page.getByRole('button', { name: 'Later' }).click();
  await welcome.waitFor();
  await page.keyboard.press('Escape');

  await page.reload();
  await enterHub(page);
  await page.waitForTimeout(1000); // Longer than the tour takes to begin.
  expect(await page.getByRole('dialog').count()).toBe(0);
  await page.getByRole('button', { name: 'Help' }).click();
  await welcome.waitFor();
  expect(errors).toEqual([]);
});

test('full storage loses only what it would have held', async () => {
  const { page, errors } = await openPage(inject('site'), { 'vorel-dune:lang': 'en' });
  await page.addInitScript(fillUpStorage);
  await page.reload();
  // Nobody is asked to sign in where that can't be kept.
  await start(page);
  await page.getByText('Welcome to Bitvale!').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Learn', exact: true }).click();
  await page.goBack();
  await page.waitForTimeout(1000);
  expect(await page.getByRole('dialog').count()).toBe(0);
  expect(errors).toEqual([]);
});

test('Back closes a dialog, asks the open screen, then leads to the hub’s home page, then out', async () => {
  const { page } = await openPage(inject('site'), RETURNING);
  const path = () => new URL(page.url()).pathname;
  const learn = () => page.getByRole('button', { name: 'Learn', exact: true }).click();
  await enterHub(page);

  await learn();
  await page.getByRole('button', { name: 'Bitvale' }).click();
  await page.getByRole('dialog', { name: 'About Bexi' }).waitFor();
  await page.goBack();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(path()).toBe('/play/learn/');

  await page.evaluate(() => {
    const handle = (event: Event) => Object.assign(event, { handled: true });
    window.addEventListener('bitvale:back', handle, { once: true });
  });
  await page.goBack();
  await page.waitForURL('**/play/learn/');
  await page.goBack();
  await page.waitForURL('**/play/');
  await page.getByText('What will we create today?').waitFor();

  await page.goBack();
  await page.waitForURL('about:blank');
  await page.goForward();
  await page.waitForURL('**/play/');
  await enterHub(page);
  await learn();
  await page.goBack();
  await page.getByText('What will we create today?').waitFor();
  expect(path()).toBe('/play/');
});

test('Back leads from a lesson to its list, on the one history entry that a press has added', async () => {
  const { page } = await openPage(`${inject('site')}learn/primary/`, RETURNING);
  const length = () => page.evaluate(() => history.length);
  const entry = () => page.evaluate(() => navigation.currentEntry?.key);
  const later = page.getByRole('button', { name: 'Later' });
  await later.waitFor();
  // The Back buttons of browsers pass over what a page adds without a press.
  const before = await length();
  await later.click();
  expect(await length()).toBe(before + 1);
  const guard = await entry();
  await page.getByRole('button', { name: 'Hello, Bexi!' }).click();
  await page.getByRole('button', { name: '▶ Run' }).waitFor();
  await page.goBack();
  await page.getByRole('heading', { name: 'Lesson list' }).waitFor();
  await expect.poll(entry).toBe(guard);
});

test('Back stays inside even after a reload has merged the page with its guard', async () => {
  const { page } = await openPage('about:blank', RETURNING);
  await page.addInitScript(() => history.replaceState({ bitvaleBack: 1 }, ''));
  await page.goto(inject('site'));
  await enterHub(page);
  await page.getByRole('button', { name: 'Learn', exact: true }).click();
  await page.goBack();
  await page.getByText('What will we create today?').waitFor();
});

test('a Back with nowhere to go leaves the page working', async () => {
  const opener = await openPage(inject('site'), RETURNING);
  const opened = opener.page.waitForEvent('popup');
  await opener.page.evaluate(() => void window.open(location.href));
  const page = await opened;
  await enterHub(page);
  await page.evaluate(() => {
    const count = { backs: 0 };
    Object.assign(window, { count });
    window.addEventListener('bitvale:back', () => count.backs++);
  });
  const backs = () =>
    page.evaluate(() => (window as unknown as { count: { backs: number } }).count.backs);

  await page.evaluate(() => history.back());
  await expect.poll(backs).toBe(1);
  await page.evaluate(() => history.forward());
  await expect.poll(() => page.evaluate(() => history.state)).toEqual({ bitvaleBack: 1 });
  expect(await backs()).toBe(1);

  await page.evaluate(() => history.back());
  await expect.poll(backs).toBe(2);
  await page.getByRole('button', { name: 'Learn', exact: true }).click();
  await page.waitForURL('**/play/learn/');
  await page.evaluate(() => history.back());
  await page.getByText('What will we create today?').waitFor();
  expect(await backs()).toBe(3);
});

test('files missing at the start and failing scripts are reported over the page', async () => {
  const { page } = await openPage('about:blank');
  await page.route('**/assets/index-*.js', (route) => route.abort());
  await page.goto(inject('site'));
  const panel = page.locator('#boot-error');
  await panel.getByText(/RESOURCE FAILED TO LOAD: http.+\/play\/assets\/index-.+\.js/).waitFor();
  await panel.getByRole('button', { name: 'دوباره بارگذاری' }).waitFor();

  await page.evaluate(() => {
    document.body.append(Object.assign(new Image(), { src: 'none.png' }));
    for (const rel of ['stylesheet', 'modulepreload']) {
      document.head.append(Object.assign(document.createElement('link'), { rel, href: rel }));
    }
    Promise.reject('a plain reason');
    setTimeout(() => {
      throw new Error('a broken script');
    });
  });
  await panel.getByText('PROMISE REJECTION: a plain reason\n\n').waitFor();
  await panel.getByText(/ERROR: .*a broken script\n.*:\d+\n\nError: a broken script\n/).waitFor();
  await panel.getByText(/^RESOURCE FAILED TO LOAD: .+\/stylesheet$/m).waitFor();
  expect(await panel.innerText()).not.toMatch(/none\.png|modulepreload/);
});
