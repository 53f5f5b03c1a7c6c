import type { Locator } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { openPage, openStage, withoutGraphics } from './browser.ts';

/** `columns` of a wide map are seen beside the tools that draw it. */
const WINDOWS = [
  { width: 640, height: 400, columns: 10 },
  { width: 740, height: 360, columns: 13 },
  { width: 1280, height: 800, columns: 30 },
];

const WORDS = {
  fa: { start: /^شروع/, next: /^بعدی|^شروع/, back: 'قبلی', more: 'بیشتر', width: 'عرض' },
  en: { start: /^Start/, next: /^Next|^Let’s/, back: 'Back', more: 'More', width: 'Width' },
};

/** How much of it a child sees without scrolling, 0 to 1; nothing where something lies over it. */
const shareInSight = (part: Locator) =>
  part.evaluate((element) => {
    const { left, right, top, bottom, width, height } = element.getBoundingClientRect();
    const seen = document.elementFromPoint((left + right) / 2, (top + bottom) / 2);
    if (!element.contains(seen)) return 0;
    const across = Math.min(right, innerWidth) - Math.max(left, 0);
    const down = Math.min(bottom, innerHeight) - Math.max(top, 0);
    return (across * down) / (width * height);
  });

const expectInSight = (part: Locator) => expect.poll(() => shareInSight(part)).toBeCloseTo(1);

test.each((['fa', 'en'] as const).flatMap((lang) => WINDOWS.map((view) => ({ lang, ...view }))))(
  'what leads on is in sight in a window of $width by $height ($lang)',
  async (row) => {
    const { lang, columns, ...viewport } = row;
    const words = WORDS[lang];
    const { page } = await openPage('about:blank', {}, { viewport });
    await withoutGraphics(page);
    const open = (stage: string) => page.goto(`${inject('workbench')}?stage=${stage}&lang=${lang}`);

    await open('intro');
    await expectInSight(page.getByRole('heading', { level: 1 }));
    await expectInSight(page.getByRole('button', { name: words.start }));

    await open('tour');
    for (let step = 1; step <= 6; step++) {
      await page.getByText(`${step} / 6`).waitFor();
      if (step > 1) await expectInSight(page.getByRole('button', { name: words.back }));
      await expectInSight(page.getByRole('button', { name: words.next }));
      await page.keyboard.press('Enter');
    }

    await open('lesson-player&lesson=typed');
    await page.getByRole('button', { name: words.more }).click();
    await expectInSight(page.getByRole('button', { name: '📒' }));

    await open('map-editor');
    const width = page.getByRole('textbox', { name: words.width });
    await width.fill('30');
    await width.press('Enter');
    const map = page.getByRole('application');
    const seen = () =>
      map.evaluate((cells) => {
        const place = cells.closest('[data-scroller]')!.clientWidth;
        return Math.floor((30 * place) / Math.max(place, cells.clientWidth));
      });
    await expect.poll(seen).toBe(columns);
  },
);

test('a phone with its keyboard open shows task, board, blocks and Run at once', async () => {
  const viewport = { width: 390, height: 510 };
  const { page } = await openStage('lesson-player&lesson=loop', 'en', { viewport });
  await expectInSight(page.getByText('Repeat a step until you are there.'));
  await expectInSight(page.getByRole('img', { name: 'Bexi’s world' }));
  await expectInSight(page.getByTitle('forward', { exact: true }));
  await expectInSight(page.getByRole('button', { name: '▶ Run' }));
});

test.each([
  { width: 1280, height: 720, world: { width: 420, height: 320 } },
  { width: 1024, height: 768, world: { width: 300, height: 220 } },
  // A school laptop at 125 % zoom.
  { width: 1093, height: 614, world: { width: 340, height: 200 } },
  { width: 640, height: 400, world: { width: 250, height: 80 } },
])(
  'console and sample solution leave the world its room in a window of $width by $height',
  async ({ world: least, ...viewport }) => {
    const { page } = await openStage('lesson-player&lesson=typed', 'en', { viewport });
    await page.getByRole('button', { name: 'Show hint' }).click();
    await page.getByText('repeat 8:').waitFor();
    const world = (await page.getByRole('img', { name: 'Bexi’s world' }).boundingBox())!;
    expect(world.width).toBeGreaterThan(least.width);
    expect(world.height).toBeGreaterThan(least.height);
    // Squeezed by its column, it would lose the dark ground under its texts.
    expect((await page.locator('.console').boundingBox())!.height).toBeGreaterThan(200);
  },
);
