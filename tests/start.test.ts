import { expect, inject, test } from 'vitest';
import { openPage } from './browser.ts';

test('the built start page comes up in Persian without an error', async () => {
  const { page, errors } = await openPage(inject('site'));
  await page.getByText('بیتویل').first().waitFor();
  expect(await page.getAttribute('html', 'dir')).toBe('rtl');
  expect(errors).toEqual([]);
});
