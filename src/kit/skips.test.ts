import { expect, test } from 'vitest';
import { fakeStorage } from './fake-storage.ts';
import { skipsLeft, spendSkip, wasSkipped } from './skips.ts';

const device = fakeStorage();

test('three levels may be skipped on a device, each as often as one likes', () => {
  expect(['a', 'b', 'a', 'c', 'd', 'a'].map(spendSkip)).toEqual([
    true,
    true,
    true,
    true,
    false,
    true,
  ]);
  expect([skipsLeft(), wasSkipped('c'), wasSkipped('d')]).toEqual([0, true, false]);

  device.stored.set('bexi:skips:v1', '["a", 5, null]');
  device.canStore = false;
  expect([spendSkip('b'), skipsLeft()]).toEqual([false, 2]);
});
