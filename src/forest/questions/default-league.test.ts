/*
 * Checks the fallback and the first-class rule on one shared fake device, so the sign-in steps
 * must stay in this order.
 */
import { expect, test } from 'vitest';
import { fakeDevice } from '../../account/fake-device.ts';
import { defaultLeague } from './default-league.ts';

const device = fakeDevice();

test('the forest asks questions from the league of the child’s first class', () => {
  expect(defaultLeague()).toBe('league2');
  device.signIn();
  expect(defaultLeague()).toBe('league2');
  const cls = { id: 'c', name: '', currentWeek: 1, lockPace: false };
  device.signIn({
    classes: [
      { ...cls, league: 'league4' },
      { ...cls, league: 'league1' },
    ] as never,
  });
  // List order decides here: league4 wins because it comes first.
  expect(defaultLeague()).toBe('league4');
});
