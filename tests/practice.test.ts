import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openPage, pressRun, returningChild, withoutGraphics } from './browser.ts';

async function open(choices: string) {
  const { page } = await openPage('about:blank');
  await withoutGraphics(page);
  await page.goto(`${inject('workbench')}?stage=practice&lang=en${choices}`);
  return page;
}

async function run(page: Page, code: string) {
  await page.getByRole('tab', { name: 'Code' }).click();
  await page.getByRole('textbox', { name: 'Your code' }).fill(code);
  await pressRun(page);
}

const says = (page: Page, text: string) => page.getByRole('status').getByText(text).waitFor();
const asked = (page: Page) => page.getByTestId('asked').innerText();

test('a goal is reached across a mine, missed, and reached again on the last map', async () => {
  const page = await open('&goal');
  await run(page, 'forward(2)');
  await page.getByText('Not there yet — Reach the target 💪').waitFor();
  await run(page, 'forward(3)');
  await page.getByText('Ready for the next map?').waitFor();
  expect(await page.getByText('Not there yet').count()).toBe(0);
  await page.keyboard.press('Enter');
  expect(await asked(page)).toBe('next');

  const last = await open('&goal&last');
  await run(last, 'left\nforward\nforward\nright\nforward(3)\nright\nforward');
  await last.getByText('That was the last map — great job!').waitFor();
  await says(last, '💥');
  await last.keyboard.press('Enter');
  await last.getByRole('dialog').waitFor({ state: 'detached' });
  await last.getByRole('button', { name: 'Reset' }).click();
  await says(last, 'Ready');
});

test('who reads Bexi’s answer in the other language keeps it until the blocks change', async () => {
  const page = await open('&goal');
  const add = () => page.locator('.toolbox .block-piece').first().click();
  await add();
  await pressRun(page);
  await says(page, 'Not there yet');
  await page.getByRole('button', { name: 'Bitvale' }).click();
  await page.getByRole('button', { name: 'Language: فارسی' }).click();
  await says(page, 'هنوز نشد');
  await page.keyboard.press('Escape');
  await add();
  await page.getByText('هنوز نشد').waitFor({ state: 'detached' });
});

test('without a goal a run just ends; a program that makes no sense gets an error', async () => {
  const page = await open('');
  await run(page, 'forward(3)\nback(5)');
  await says(page, '💥');
  await run(page, 'forward(3)');
  await says(page, 'Ready');
  await run(page, 'forward(');
  await says(page, 'Error at line 1 —');
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('an empty field shows the robot close up, a map chosen from its menu shows whole', async () => {
  const { page } = await openPage(`${inject('site')}learn/first-steps/`, returningChild('en'), {
    // Drawing without a graphics card takes long.
    viewport: { width: 800, height: 600 },
    reducedMotion: 'reduce',
  });
  const press = (name: string) => page.getByRole('button', { name }).click();
  await press('Later');
  await press('Free practice');
  const zoom = page.getByTitle('Fit map');
  await zoom.getByText('75%').waitFor();
  await press('Bitvale');
  await press('Choose a map');
  await press('Big Sandbox');
  await expect.poll(async () => Number.parseInt(await zoom.innerText(), 10)).toBeLessThan(75);
});
