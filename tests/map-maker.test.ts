import { expect, inject, test } from 'vitest';
import { openPage } from './browser.ts';

test('a child sets up a board with mouse and keys, takes a slip back, and plays it', async () => {
  const { page, errors } = await openPage(
    `${inject('workbench')}?stage=map-maker`,
    { 'vorel-dune:lang': 'en', 'vimby3d:quality': 'low' },
    { viewport: { width: 640, height: 400 } },
  );
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const pieces = (count: number) => page.getByText(`Pieces: ${count}`, { exact: true }).waitFor();
  const board = page.getByRole('application');
  await board.locator('canvas').waitFor();
  const { x, y, width, height } = (await board.boundingBox())!;
  const middle = { x: x + width / 2, y: y + height / 2 };

  await press('Queen');
  await expect
    .poll(async () => {
      await page.mouse.click(middle.x, middle.y);
      return page.getByText('Pieces: 1').isVisible();
    })
    .toBe(true);

  // Turning the view puts nothing down.
  await press('Pawn');
  await page.mouse.move(middle.x, middle.y);
  await page.mouse.down();
  await page.mouse.move(middle.x + 40, middle.y, { steps: 4 });
  await page.mouse.move(middle.x + 4, middle.y, { steps: 4 });
  await page.mouse.up();
  await pieces(1);

  await press('Clear all');
  await pieces(0);
  await press('↩ Undo');
  await pieces(1);

  // The arrows go on from the square that was pointed at.
  await board.focus();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await pieces(2);
  await press('Test / Play');
  const asked = JSON.parse((await page.getByTestId('asked').textContent())!);
  expect(Object.values(asked.cells)).toEqual([
    { kind: 'piece', pieceType: 'queen', tone: 'dark' },
    { kind: 'piece', pieceType: 'pawn', tone: 'dark' },
  ]);
  expect(await page.evaluate(() => localStorage.getItem('bexi3d:custommap'))).toBe(
    JSON.stringify(asked),
  );
  expect(errors).toEqual([]);
});
