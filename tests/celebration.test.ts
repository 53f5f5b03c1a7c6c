import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openStage } from './browser.ts';

const LOOK_KEY = 'bexi:robot-custom:v1';

/** The stage with a clock that only the test moves, and a robot that has something to say. */
async function openCelebrations(winMessage: string, reducedMotion?: 'reduce'): Promise<Page> {
  const { page } = await openStage('celebration', 'en', { reducedMotion });
  await page.evaluate(([key, look]) => localStorage.setItem(key, look), [
    LOOK_KEY,
    JSON.stringify({ winMessage }),
  ] as const);
  await page.getByRole('button').first().waitFor();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 10_000);
  return page;
}

const celebrate = (page: Page, name: string) => page.getByRole('button', { name }).click();
const overlay = (page: Page) => page.locator('body > [aria-hidden=true]');

test('a celebration shows the shapes and the message, lets presses through and goes', async () => {
  const page = await openCelebrations(`  ${'hurray '.repeat(10)} `);
  await celebrate(page, 'Fireworks');
  expect(await overlay(page).locator('span').count()).toBe(130);
  expect(await overlay(page).innerText()).toBe('hurray '.repeat(10).slice(0, 60));

  // Within four seconds no other one is accepted, not even a preview.
  await page.clock.runFor(3900);
  await celebrate(page, 'Confetti');
  expect(await overlay(page).locator('span').count()).toBe(130);
  await page.clock.runFor(200);
  await celebrate(page, 'Confetti');
  expect(await overlay(page).count()).toBe(2);
  await page.clock.runFor(4500);
  expect(await overlay(page).count()).toBe(0);

  // Only the message remains of a celebration without shapes.
  await celebrate(page, 'None');
  expect(await overlay(page).locator('span').count()).toBe(0);
  expect(await overlay(page).count()).toBe(1);
});

test('children who prefer reduced motion see a still picture', async () => {
  const page = await openCelebrations('', 'reduce');
  await celebrate(page, 'Hearts');
  expect(await overlay(page).locator('span').count()).toBe(40);
  const states = await page.evaluate(() =>
    document.getAnimations().map(({ playState }) => playState),
  );
  expect(new Set(states)).toEqual(new Set(['paused']));
});

test('a win on a hidden page is celebrated when the child comes back', async () => {
  const page = await openCelebrations('');
  const show = (state: string) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', {
        configurable: true,
        value: visibilityState,
      });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await show('hidden');
  await celebrate(page, 'Confetti');
  expect(await overlay(page).count()).toBe(0);
  await show('visible');
  expect(await overlay(page).locator('span').count()).toBe(90);
});
