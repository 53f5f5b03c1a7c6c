import { expect, inject, test } from 'vitest';
import { DESKTOP, openPage, PHONE, shoot } from './browser.ts';

const DAYS = [
  {
    lang: 'fa',
    options: { viewport: PHONE, hasTouch: true },
    language: 'فارسی',
    signUp: 'ثبت‌نام',
    form: {
      اسمت: 'سارا',
      'شماره موبایل (پدر یا مادر)': '۰۹۱۲ ۱۱۱ ۲۲۳۳',
      'شماره موبایل یا نام کاربری': 'sara-fa',
      'رمز عبور': '۱۲۳۴',
    },
    ready: 'بزن بریم!',
    skipTour: 'رد کردن',
    level: 'تازه‌وارد',
    lessons: ['سلام بکسی!', 'سر پیچ، به راست', 'حالا بپیچ به چپ'],
    forward: 'جلو',
    run: '▶ اجرا',
    next: 'مرحله‌ی بعد',
    badge: 'بج جدید: اولین برد',
    code: 'کد',
    wrong: 'چپ\nجلو',
    reason: 'داری از زمین بیرون می‌ری!',
    hint: 'نمایش راهنما',
    right: 'جلو(3)\nراست\nجلو(3)',
  },
  {
    lang: 'en',
    options: { viewport: DESKTOP },
    language: 'English',
    signUp: 'Sign up',
    form: {
      'Your name': 'Sam',
      'Mobile number': '0912 111 2244',
      'Phone number or username': 'sam-en',
      Password: '1234',
    },
    ready: "Let's go!",
    skipTour: 'Skip',
    level: 'First steps',
    lessons: ['Hello, Bexi!', 'Right at the corner', 'Now turn left'],
    forward: 'forward',
    run: '▶ Run',
    next: 'Next level',
    badge: 'New badge: First win',
    code: 'Code',
    wrong: 'left\nforward',
    reason: 'You are about to leave the grid!',
    hint: 'Show hint',
    right: 'forward(3)\nright\nforward(3)',
  },
];

test.each(DAYS)('a new child signs up, solves two lessons and comes back ($lang)', async (day) => {
  const { page, errors } = await openPage(inject('site'), {}, day.options);
  const button = (name: string) => page.getByRole('button', { name });
  const threeStars = page.getByRole('img', { name: '3/3' });
  const lessonTitle = (index: number) =>
    page.getByRole('heading', { name: day.lessons[index] }).waitFor();

  await page.locator('button:focus').press('Enter'); // The intro's one large button.
  const dialog = page.getByRole('dialog').last();
  await dialog.getByRole('button', { name: day.language }).click();
  await dialog.getByRole('button', { name: day.signUp }).click();
  for (const [label, text] of Object.entries(day.form)) {
    // A second try can't sign the same child up again.
    const own = text.endsWith(`-${day.lang}`) ? `${text}-${Date.now() % 1e6}` : text;
    await dialog.getByLabel(label, { exact: label !== 'Mobile number' }).fill(own);
  }
  await dialog.getByRole('button', { name: day.signUp }).last().click();
  await button(day.ready).click();
  await button(day.skipTour).click();
  await button(day.level).click();

  await button(day.lessons[0]!).click();
  await lessonTitle(0);
  for (let step = 0; step < 3; step++) {
    await page.getByTitle(day.forward, { exact: true }).click();
  }
  await button(day.run).click();
  await threeStars.waitFor();
  await page.getByText(day.badge).waitFor();
  await button(day.next).click();

  await lessonTitle(1);
  await page.getByRole('tab', { name: day.code }).click();
  await page.getByRole('textbox').fill(day.wrong);
  await button(day.run).click();
  await page.getByRole('status').filter({ hasText: day.reason }).waitFor();
  await button(day.run).waitFor();
  await shoot(page, `first-day-${day.lang}`);
  await button(day.hint).click();
  await page.locator('pre').waitFor();
  await page.getByRole('textbox').fill(day.right);
  await button(day.run).click();
  await threeStars.waitFor();

  await page.reload();
  for (const title of day.lessons.slice(0, 2)) {
    expect(await button(title).innerText()).toContain('⭐⭐⭐');
  }
  const badges = await page.evaluate(() => localStorage.getItem('bexi:badges:v1'));
  expect(JSON.parse(badges!)).toContain('first-win');
  await page.locator('[aria-current=step]').click();
  await lessonTitle(2);
  expect(errors).toEqual([]);
});
