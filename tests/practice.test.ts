import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openPage, pressRun, withoutGraphics } from './browser.ts';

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
