import { expect, inject, test } from 'vitest';
import { lessonsForMode } from '../src/content/lessons/level-lessons.ts';
import { openPage, returningChild, shoot } from './browser.ts';

test('a finished level has a certificate to print, with a window of its own or without', async () => {
  const stars = Object.fromEntries(lessonsForMode('firstStep').map(({ id }) => [id, 3]));
  const storage = { ...returningChild('en'), 'bitvale:stars:v1': JSON.stringify(stars) };
  const { page, errors } = await openPage(`${inject('site')}workshop/`, storage);
  await page.getByRole('button', { name: 'Later' }).click();
  await page.getByRole('button', { name: 'My stats' }).click();
  const print = page.getByRole('button', { name: 'Print certificate' });
  expect(await print.nth(1).isDisabled()).toBe(true);

  const [opened] = await Promise.all([page.waitForEvent('popup'), print.first().click()]);
  await opened.getByRole('heading', { name: 'Certificate of Completion' }).waitFor();
  expect(await opened.title()).toBe('Certificate — Newcomer league');
  await opened.close();

  await page.evaluate(() => {
    window.open = () => null;
  });
  await print.first().click();
  const frame = page.frameLocator('iframe');
  await frame.getByText('Bexi friend').waitFor();
  await shoot(page, 'certificate');
  const hasPrinted = page
    .frame({ url: 'about:blank' })!
    .evaluate(() => new Promise((resolve) => (window.print = () => resolve(true))));
  await frame.getByRole('button', { name: 'Print' }).click();
  expect(await hasPrinted).toBe(true);
  expect(errors).toEqual([]);
});
