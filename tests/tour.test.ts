import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openStage } from './browser.ts';

/** Presses a key and tells which step shows then; 0 when the tour has closed. */
async function press(page: Page, key: string): Promise<number> {
  await page.keyboard.press(key);
  const progress = page.getByText(/^\d \/ 6$/);
  return (await progress.count()) ? Number((await progress.innerText())[0]) : 0;
}

test.each([
  ['en', 'ArrowRight', 'ArrowLeft'],
  ['fa', 'ArrowLeft', 'ArrowRight'],
] as const)('in %s %s leads on and %s back', async (lang, forward, backward) => {
  const { page } = await openStage('tour', lang);
  await page.getByRole('dialog').waitFor();
  expect(await press(page, backward)).toBe(1);
  expect(await press(page, forward)).toBe(2);
  expect(await press(page, forward)).toBe(3);
  expect(await press(page, backward)).toBe(2);
  // The tour takes all keys, whichever button has the focus.
  await page.getByRole('button', { name: lang === 'en' ? 'Back' : 'قبلی' }).focus();
  expect(await press(page, 'Enter')).toBe(3);
  await page.getByRole('button', { name: lang === 'en' ? 'Skip' : 'رد کردن' }).focus();
  expect(await press(page, ' ')).toBe(4);
  expect(await press(page, 'Escape')).toBe(0);
});

test('each control is lit where it stands, and a press beside the card leads on', async () => {
  const { page } = await openStage('tour', 'en');
  const card = page
    .getByRole('dialog')
    .locator('div', { has: page.getByRole('heading') })
    .last();
  await card.waitFor();
  await page.mouse.click(40, 20);
  await page.getByRole('heading', { name: /Learn — start here/ }).waitFor();
  const learn = (await page.locator('[data-tour=learn]').boundingBox())!;
  await expect
    .poll(async () => (await card.boundingBox())!)
    .toMatchObject({ x: 12, y: learn.y + learn.height + 8 + 14, width: 320 });

  // The light lets no press through to the control.
  await page.mouse.click(40, 20);
  await page.getByRole('heading', { name: /Story Mode/ }).waitFor();
  expect(await page.getByText('Learn 0').count()).toBe(1);
  await expect
    .poll(async () => (await page.locator('[data-tour=story]').boundingBox())!.y)
    .toBeLessThan(800);

  // No control has the next step's name, so the card is in the middle.
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: /Settings/ }).waitFor();
  const { y, height } = (await card.boundingBox())!;
  expect(Math.abs(y + height / 2 - 400)).toBeLessThan(2);

  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /Let’s go/ }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});
