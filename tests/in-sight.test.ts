import type { Locator, Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openPage, openStage, returningChild, withoutGraphics } from './browser.ts';

const WINDOWS = [
  { width: 640, height: 400 },
  { width: 740, height: 360 },
  { width: 1280, height: 800 },
];
const CASES = WINDOWS.flatMap((viewport) =>
  (['fa', 'en'] as const).map((lang) => ({ lang, viewport, ...viewport })),
);

/** Whether the whole of it lies in the window. */
async function isInSight(page: Page, part: Locator): Promise<boolean> {
  const box = (await part.boundingBox())!;
  const { width, height } = page.viewportSize()!;
  return box.x >= 0 && box.y >= 0 && box.x + box.width <= width && box.y + box.height <= height;
}

test.each(CASES)('in $lang at $width × $height all that leads on is in sight', async (opened) => {
  const { lang, viewport } = opened;
  const intro = (await openStage('intro', lang, { viewport })).page;
  const picture = intro.getByRole('main').getByRole('img');
  await picture.waitFor();
  for (const part of [intro.getByRole('heading'), intro.getByRole('main').getByRole('button')]) {
    expect(await isInSight(intro, part)).toBe(true);
  }
  expect((await picture.boundingBox())!.y).toBeLessThan(viewport.height / 2);

  const tour = (await openStage('tour', lang, { viewport })).page;
  const card = tour.getByRole('dialog');
  for (let step = 1; step <= 6; step++) {
    await tour.getByText(`${step} / 6`).waitFor();
    for (const button of await card.getByRole('button').all()) {
      await expect.poll(() => isInSight(tour, button)).toBe(true);
    }
    await tour.keyboard.press('Enter');
  }
});

test.each(CASES)('in $lang at $width × $height tools hide nothing', async ({ lang, viewport }) => {
  const { page } = await openPage('about:blank', returningChild(lang), { viewport });
  await withoutGraphics(page);
  await page.goto(`${inject('site')}learn/secondary/`);
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: /^1/ }).first().click();
  await page.getByRole('button', { name: /^(More|بیشتر)$/ }).click();
  const notebook = page.getByRole('button', { name: /My code notebook|دفترچه‌ی کد من/ });
  await notebook.click({ trial: true });
  expect(await isInSight(page, notebook)).toBe(true);

  const editor = (await openStage('map-editor', lang, { viewport })).page;
  const board = editor.locator('[data-scroller]');
  await editor.getByRole('spinbutton').first().fill('24');
  await editor.getByText(/^24 × 6/).waitFor();
  const place = (await board.boundingBox())!.width;
  // One column of tools leaves the rest of the window to the map.
  expect(place).toBeGreaterThan(viewport.width - 340);
});
