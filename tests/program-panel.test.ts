import { readFile } from 'node:fs/promises';
import type { Locator, Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openStage, shoot } from './browser.ts';

/** Waits until the program text, which follows the blocks, is the expected one. */
const expectProgram = (page: Page, text: string) =>
  expect.poll(() => page.getByTestId('code').textContent()).toBe(text);
const tool = (page: Page, name: string) =>
  page.locator('section').filter({ hasText: 'Toolbox' }).last().getByTitle(name, { exact: true });

async function center(place: Locator, fraction = 0.5) {
  const box = (await place.boundingBox())!;
  return { x: box.x + box.width / 2, y: box.y + box.height * fraction };
}

/** Drags with the mouse as a hand does, in a few steps. */
async function drag(page: Page, from: Locator, to: Locator, fraction?: number) {
  const start = await center(from);
  const end = await center(to, fraction);
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(start.x + 10, start.y, { steps: 2 });
  await page.mouse.move(end.x, end.y, { steps: 5 });
  await page.mouse.up();
}

describe('blocks', () => {
  test('are clicked and dragged into a program that runs and lights up', async () => {
    const { page, errors } = await openStage('program-panel', 'en');
    await tool(page, 'repeat').click();
    await tool(page, 'forward').click();
    await tool(page, 'right').click();
    await expectProgram(page, 'repeat 3 {\n  forward()\n  right()\n}');

    const rows = page.locator('[data-block-row]');
    await drag(page, tool(page, 'jump'), rows.nth(0), 0.1);
    await expectProgram(page, 'jump()\nrepeat 3 {\n  forward()\n  right()\n}');
    await drag(page, rows.nth(0).locator('[data-grip]'), rows.nth(3), 0.9);
    await expectProgram(page, 'repeat 3 {\n  forward()\n  right()\n  jump()\n}');
    await shoot(page, 'program-panel-blocks-en');

    await page.getByRole('button', { name: 'Run' }).click();
    const running = page.locator('[data-running]');
    await running.filter({ hasText: 'forward' }).waitFor();
    await running.filter({ hasText: 'right' }).waitFor();
    await page.getByRole('button', { name: '■ Stop' }).click();
    await page.getByRole('button', { name: 'Run' }).waitFor();
    expect(errors).toEqual([]);
  });

  test('are moved by keyboard alone, and leave no program behind when they go', async () => {
    const { page } = await openStage('program-panel', 'fa');
    await page.getByTitle('جلو', { exact: true }).press('Enter');
    await page.getByTitle('راست', { exact: true }).press('Enter');
    await page.getByTitle('تکرار', { exact: true }).press('Enter');
    await page.locator('[data-grip]').nth(1).press('ArrowUp');
    await expectProgram(page, 'راست()\nجلو()\nتکرار 3 {\n\n}');
    // The focus stays on the block, also when it goes into another one and out again.
    for (const expected of [
      'جلو()\nراست()\nتکرار 3 {\n\n}',
      'جلو()\nتکرار 3 {\n  راست()\n}',
      'جلو()\nتکرار 3 {\n\n}\nراست()',
    ]) {
      await page.keyboard.press('ArrowDown');
      await expectProgram(page, expected);
    }
    await page.getByTitle('حذف', { exact: true }).first().press('Enter');
    await page.getByTitle('حذف', { exact: true }).first().press('Enter');
    await page.getByTitle('حذف', { exact: true }).first().press('Enter');
    await expectProgram(page, '');
  });

  test('are dragged by a finger that rests first; one that sets off at once scrolls', async () => {
    const { page } = await openStage('program-panel', 'en', {
      viewport: { width: 390, height: 844 },
      hasTouch: true,
    });
    const touch = await page.context().newCDPSession(page);
    const send = (type: string, point?: { x: number; y: number }) =>
      touch.send('Input.dispatchTouchEvent', {
        type: type as 'touchStart',
        touchPoints: point ? [point] : [],
      });
    for (const [rest, expected] of [
      [0, ''],
      [300, 'forward()'],
    ] as const) {
      await tool(page, 'forward').scrollIntoViewIfNeeded();
      const from = await center(tool(page, 'forward'));
      const to = await center(page.getByText('Click (or drag) a block'));
      await send('touchStart', from);
      await page.waitForTimeout(rest);
      for (const part of [0.3, 0.6, 1]) {
        await send('touchMove', { x: from.x, y: from.y + (to.y - from.y) * part });
      }
      await send('touchEnd');
      await page.waitForTimeout(100);
      await expectProgram(page, expected);
    }
  });
});

describe('typed code', () => {
  test('takes the key rules, and one undo takes back one of them', async () => {
    const { page, errors } = await openStage('program-panel', 'en');
    await page.getByRole('tab', { name: 'Code' }).click();
    const editor = page.getByRole('textbox', { name: 'Your code' });
    await editor.click();
    await page.keyboard.type('repeat 3:\nforward\nprint("hi")');
    expect(await editor.inputValue()).toBe('repeat 3:\n    forward\n    print("hi")');
    await page.keyboard.press('Shift+Tab');
    expect(await editor.inputValue()).toBe('repeat 3:\n    forward\nprint("hi")');
    await page.keyboard.press('Control+z');
    expect(await editor.inputValue()).toBe('repeat 3:\n    forward\n    print("hi")');
    await page.keyboard.press('Control+z');
    expect((await editor.inputValue()).startsWith('repeat 3:\n')).toBe(true);
    await page.keyboard.press('Control+Shift+z');

    await page.getByRole('button', { name: 'Show all commands' }).click();
    await page.getByTitle('Turn left', { exact: true }).click();
    expect(await editor.inputValue()).toBe('repeat 3:\n    forward\n    print("hi")\nleft()\n');
    await editor.press('Control+z');
    expect(await editor.inputValue()).toBe('repeat 3:\n    forward\n    print("hi")');

    await page.getByRole('button', { name: 'Run' }).click();
    await page.getByTestId('running-line').waitFor();
    await page.getByText('› hi').first().waitFor();
    await shoot(page, 'program-panel-code-en');
    expect(errors).toEqual([]);
  });

  test('is kept in the notebook and loaded over blocks', async () => {
    const { page } = await openStage('program-panel', 'en');
    await tool(page, 'forward').click();
    const openNotebook = async () => {
      await page.getByRole('button', { name: 'More' }).click();
      await page.getByRole('button', { name: 'My code notebook' }).click();
    };
    await openNotebook();
    await page.getByRole('button', { name: 'Save' }).click();
    await page.getByText('Saved ✓').waitFor();
    await page.keyboard.press('Escape');
    await tool(page, 'jump').click();
    await openNotebook();
    await page.getByRole('button', { name: 'Open' }).click();
    await page.getByRole('textbox', { name: 'Your code' }).waitFor();
    await expectProgram(page, 'forward()');
  });
});

test('a program leaves as a picture and its run as a video', async () => {
  const { page, errors } = await openStage('program-panel&world', 'en');
  await page.locator('canvas').waitFor();
  await tool(page, 'forward').click();
  await tool(page, 'right').click();
  await page.getByRole('button', { name: 'More' }).click();
  await page.getByRole('button', { name: 'My code notebook' }).click();
  const save = async (button: string) => {
    const download = page.waitForEvent('download');
    await page.getByRole('button', { name: button }).click();
    return readFile(await (await download).path());
  };
  const picture = await save('Picture');
  expect([picture.readUInt32BE(16), picture.readUInt32BE(20)]).toEqual([840, 440]);

  const video = await save('Record run');
  const widths = await page.evaluate(async (data) => {
    const player = document.createElement('video');
    player.src = `data:video/webm;base64,${data}`;
    await new Promise((done, failed) => {
      player.onloadeddata = done;
      player.onerror = () => failed(new Error('The video does not play'));
    });
    return [player.videoWidth, document.querySelector('canvas')?.width];
  }, video.toString('base64'));
  expect(widths[0]).toBe(widths[1]);
  expect(errors).toEqual([]);
});
