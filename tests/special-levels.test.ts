import { expect, inject, test } from 'vitest';
import { openPage, returningChild, shoot } from './browser.ts';

/** The daily challenge was won on 2024-10-04, which is day 20000, and on the two days before. */
const ACHIEVED = {
  'bitvale:stars:v1': JSON.stringify({ 'boss-01': 2 }),
  'bexi:speed-best:v1': JSON.stringify({ 'boss-01': 90_000, 'boss-02': 75_100 }),
  'bexi:nohint-wins:v1': JSON.stringify(['boss-01']),
  'bexi:daily-wins:v1': JSON.stringify([19_998, 19_999, 20_000]),
};

test.each([
  {
    lang: 'fa',
    challenge: ['دو اسکله', '✅ امروز حلش کردی!', '🔥 استریک: 3 روز'],
    beaten: ['⚔️ مرحله 1 🙈', 'شاه مار', '⭐⭐☆', '⏱️ ۱:۳۰٫۰', '🏆 باس شکست خورد!'],
    missed: ['⚔️ مرحله 2', 'غول نقاش', '⏱️ ۱:۱۵٫۱', '🎯 زمان هدف ۱:۱۵٫۰'],
  },
  {
    lang: 'en',
    challenge: ['Two piers', '✅ Done today!', '🔥 Streak: 3 days'],
    beaten: ['⚔️ Level 1 🙈', 'Serpent king', '⭐⭐☆', '⏱️ 1:30.0', '🏆 Boss beaten!'],
    missed: ['⚔️ Level 2', 'Painter titan', '⏱️ 1:15.1', '🎯 Target 1:15.0'],
  },
])('the special levels show what was achieved ($lang)', async (texts) => {
  const stage = `${inject('workbench')}?stage=special-levels&lang=${texts.lang}`;
  const { page, errors } = await openPage(stage, ACHIEVED);
  const linesOf = async (title: string) => {
    const text = await page.getByRole('button', { name: title }).last().innerText();
    return text.split('\n').filter((line) => line.trim());
  };
  expect(await linesOf(texts.beaten[1])).toEqual(texts.beaten);
  expect(await linesOf(texts.missed[1])).toEqual(texts.missed);

  // A new day has begun: a child who comes back to the page sees its challenge.
  await page.clock.setFixedTime(new Date(2024, 9, 4, 12));
  await page.keyboard.press('Tab');
  const challenge = page.getByRole('button', { name: '📅' });
  expect((await challenge.innerText()).split('\n')).toEqual(
    expect.arrayContaining(texts.challenge),
  );
  await challenge.click();
  expect(await page.getByRole('status').innerText()).toBe('sp3-05');
  // It is a Friday, which is a day off for Persian children.
  expect(await page.getByText('⭐×2').count()).toBe(texts.lang === 'fa' ? 1 : 0);
  await shoot(page, `special-levels-${texts.lang}`);
  expect(errors).toEqual([]);
});

test('a special level is solved, leads to the next of its pack, and shows its record', async () => {
  const { page, errors } = await openPage(`${inject('site')}learn/primary/`, {
    ...returningChild('en'),
    'bexi:play-mode:v1': 'speed',
    'bexi:run-speed:v1': '50',
  });
  await page.getByRole('button', { name: 'Later' }).click();
  // On this day the level below is the challenge.
  await page.evaluate(
    (noon) => {
      Date.now = () => noon;
    },
    +new Date(2026, 0, 23, 12),
  );
  await page.getByRole('button', { name: 'Special levels' }).click();
  await page.getByRole('button', { name: 'Pearl string' }).last().click();
  await page.getByRole('tab', { name: 'Code' }).click();
  await page.getByRole('textbox').fill('repeat 6:\n  forward(2)\n  pick_up()');
  await page.getByRole('button', { name: 'Run' }).click();
  await page.getByRole('heading', { name: 'Level complete' }).waitFor();
  await page.getByText('new record!').waitFor();
  await shoot(page, 'special-level-solved');
  await page.getByRole('button', { name: 'Next level' }).click();

  await page.getByRole('heading', { name: 'Coral frame' }).waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: /Pearl string\s+⭐⭐⭐\s+⏱️ 0:/ }).waitFor();
  await page.getByRole('button', { name: /Pearl string\s+✅ Done today!/ }).waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('heading', { name: 'Lesson list' }).waitFor();
  expect(errors).toEqual([]);
});
