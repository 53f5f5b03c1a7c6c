import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { openStage } from './browser.ts';

test('a command plays to its end, even while the motion is paused', async () => {
  const { page } = await openStage('mascot', 'en');
  const jump = page.getByRole('button', { name: 'Jump' });
  const scene = page.locator('output');
  await page.getByText('Bexi is getting ready…').waitFor();
  expect(await jump.isDisabled()).toBe(true);

  await page.getByText('Start drawing').click();
  await page.getByText('Pause motion').click();
  await page.getByText('still:').waitFor();
  await page.clock.install();
  await jump.dblclick();
  await page.getByText('active: jump', { exact: true }).waitFor();
  await page.getByText('Look how high I can jump!').waitFor();
  await page.clock.runFor(1100);
  expect(await scene.innerText()).toBe('still: jump');
  expect(await jump.isEnabled()).toBe(true);
});

test('a scene that never draws gives way to a picture, and can be tried again', async () => {
  const { page } = await openStage('mascot', 'en');
  await page.getByText('Start drawing').waitFor();
  await page.clock.install();
  const picture = page.getByText('Meet Bexi, your robot friend!');
  await page.reload();
  await page.getByText('Start drawing').waitFor();
  await page.clock.runFor(20_000);
  await picture.waitFor();

  await page.getByRole('button', { name: 'Try the 3D scene again' }).click();
  await page.getByText('Start drawing').click();
  await page.clock.runFor(20_000);
  expect(await picture.count()).toBe(0);
  await page.getByText('Lose the surface').click();
  await picture.waitFor();
});

test('Bexi steps, jumps and spins on a real island', async () => {
  const { page, errors } = await openStage('mascot-scene', 'fa');
  for (const command of ['یه قدم', 'بپر', 'بچرخ']) {
    const button = page.getByRole('button', { name: command });
    // A click waits until the motion before it has ended.
    await button.click();
    expect(await button.isDisabled()).toBe(true);
  }
  await page.getByRole('button', { name: 'یه قدم' }).click({ trial: true });

  // A new name shows at once on the robot that is there.
  await page.evaluate(() => {
    localStorage.setItem('bexi:robot-custom:v1', JSON.stringify({ robotName: 'Sparky' }));
    dispatchEvent(new Event('bexi:custom-changed'));
  });
  const name = page.getByText('Sparky');
  await name.waitFor();
  // The name is in front of the robot, near the middle, and doesn't cover what Bexi says.
  const middleOf = async (element: Locator) => {
    const { x, y, width, height } = (await element.boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };
  const island = page.locator('canvas');
  await expect
    .poll(async () => Math.abs((await middleOf(name)).x - (await middleOf(island)).x))
    .toBeLessThan(60);
  expect((await middleOf(name)).y).toBeGreaterThan((await middleOf(island)).y);
  expect(errors).toEqual([]);
});
