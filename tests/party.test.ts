import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openPage, returningChild, withoutGraphics } from './browser.ts';

const openParty = async (lang: 'fa' | 'en', options = {}) => {
  const opened = await openPage(
    `${inject('site')}games/party/`,
    { ...returningChild(lang), 'bitvale:party-3d': '0' },
    options,
  );
  await opened.page.getByRole('button', { name: /^(بعداً|Later)$/ }).click();
  return opened;
};

/** The middle of a cell on the page, on a board with `size` cells on each side. */
async function cellOf(page: Page, x: number, y: number, size: number) {
  const frame = (await page.getByRole('img', { name: 'Maze board' }).boundingBox())!;
  const side = frame.width / size;
  return { x: frame.x + (x + 0.5) * side, y: frame.y + (y + 0.5) * side };
}

test('a maze is drawn, saved and won solo by keyboard', async () => {
  const { page, errors } = await openParty('en');
  await page.getByRole('button', { name: '1 player (solo)' }).click();
  await page.getByRole('button', { name: '15×15' }).click();
  await page.getByRole('button', { name: 'Edit map' }).click();
  await page.getByRole('button', { name: 'Clear' }).click();
  // Dragging draws a wall near the first player's corner.
  const [from, to] = [await cellOf(page, 2, 2, 15), await cellOf(page, 5, 2, 15)];
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 8 });
  await page.mouse.up();
  await page.getByPlaceholder('Map name…').fill('Mine');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Saved ✅').waitFor();
  const [map] = await page.evaluate(() => JSON.parse(localStorage['bitvale:party-maps']));
  expect(map.grid.split('|')[2]).toBe('101111000000001');

  await page.getByRole('button', { name: 'Start game' }).click();
  for (const key of ['ArrowRight', 'ArrowDown']) {
    for (let step = 0; step < 6; step++) await page.keyboard.press(key);
  }
  await page.getByText('Well done! Solved it').waitFor();
  await page.getByText(/12 steps .* shortest path was 12 steps/).waitFor();
  await page.keyboard.press('Enter');
  await page.getByText('Move 0').waitFor();
  expect(errors).toEqual([]);
});

test('on a phone two take turns: one steps, the other drops a wall', async () => {
  // The room that a small phone leaves for the page.
  const viewport = { width: 375, height: 553 };
  const { page } = await openParty('en', { viewport, hasTouch: true });
  await page.getByRole('button', { name: '2 players' }).tap();
  await page.getByRole('button', { name: 'Start game' }).tap();
  const turn = page.locator('.now');
  await expect.poll(() => turn.innerText()).toContain('Player 1');
  // Board and arrows are in sight together.
  const pad = (await page.locator('.pad').boundingBox())!;
  expect(pad.y + pad.height).toBeLessThanOrEqual(viewport.height);
  // One of the ways is open.
  for (const way of ['Down', 'Right']) {
    if ((await turn.innerText()).includes('Player 1')) {
      await page.getByRole('button', { name: way, exact: true }).tap();
    }
  }
  await expect.poll(() => turn.innerText()).toContain('Player 2');
  await page.waitForTimeout(700);
  await page.getByRole('button', { name: 'Wall' }).tap();
  const flag = await cellOf(page, 10, 10, 21);
  await page.touchscreen.tap(flag.x, flag.y);
  await page.getByText('Not here').waitFor();
  // In some mazes, a cell diagonal to the flag is a player's only way and can't be walled up.
  for (const [column, row] of [
    [9, 9],
    [11, 11],
    [9, 11],
    [11, 9],
  ] as const) {
    if ((await turn.innerText()).includes('Player 1')) break;
    const free = await cellOf(page, column, row, 21);
    await page.touchscreen.tap(free.x, free.y);
    await page.waitForTimeout(500);
  }
  await expect.poll(() => turn.innerText()).toContain('Player 1');
});

test('where 3D can’t be drawn, the game goes on with the flat board', async () => {
  const { page } = await openPage(inject('site'), returningChild('en'));
  await withoutGraphics(page);
  await page.goto(`${inject('site')}games/party/`);
  await page.getByRole('button', { name: 'Later' }).click();
  await page.getByRole('button', { name: 'Start game' }).click();
  await page.getByRole('img', { name: 'Maze board' }).waitFor();
  expect(await page.getByRole('button', { name: '3D' }).count()).toBe(0);
});
