import { expect, test } from 'vitest';
import { messageFilter } from './messages.ts';
import type { IslandEvent } from './state.ts';

test('an event that lasts is reported every three seconds, and never hides other news', () => {
  const newsOf = messageFilter();
  const locked: IslandEvent = { kind: 'gateLocked', id: 'gate1' };
  const told = Array.from({ length: 70 }, (_, tenth) => newsOf([locked], tenth / 10).length);
  expect(told.flatMap((count, tenth) => (count ? [tenth] : []))).toEqual([0, 30, 60]);

  const hit: IslandEvent = { kind: 'boulderHit', id: 'boulder1', hp: 2 };
  expect(newsOf([locked, hit, hit], 6.9).map(({ text }) => text.en)).toEqual([
    '🪨 Cracked! 2 more',
    '🪨 Cracked! 2 more',
  ]);

  // The next child's visit begins at 0.
  expect(newsOf([locked], 0.5)).toHaveLength(1);
});
