import { expect, inject, test } from 'vitest';
import { pagePolicy } from '../shell/page-policy.ts';
import { openPage, returningChild } from './browser.ts';

test('a lesson runs under the policy of the desktop program', async () => {
  const { page, errors } = await openPage('about:blank', returningChild('en'));
  const address = `${inject('site')}learn/first-steps/`;
  await page.route(address, async (route) => {
    const answer = await route.fetch();
    const policy = pagePolicy(await answer.text());
    await route.fulfill({
      response: answer,
      headers: { ...answer.headers(), 'content-security-policy': policy },
    });
  });
  await page.goto(address);
  await page.getByRole('button', { name: 'Later' }).click();
  await page.getByRole('button', { name: 'Hello, Bexi!' }).click();
  await page.locator('canvas').waitFor();
  await page.getByRole('tab', { name: 'Code' }).click();
  await page.getByRole('textbox').fill('forward(3)');
  await page.getByRole('button', { name: '▶ Run' }).click();
  await page.getByRole('img', { name: '3/3' }).waitFor();
  expect(errors).toEqual([]);
  await page.evaluate(() => fetch('http://127.0.0.1:9/').catch(() => {}));
  expect(errors[0]).toContain('Content Security Policy');
});
