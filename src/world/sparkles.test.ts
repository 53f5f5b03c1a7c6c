import { expect, test, vi } from 'vitest';
import { Sparkles } from './sparkles.ts';

// PixiJS reads `navigator` as it loads.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));

test('a loop that paints on the spot throws up no more sparks than a frame can draw', () => {
  const sparkles = new Sparkles();
  for (let round = 0; round < 1000; round++) sparkles.spawn('orange', { x: 0, y: 0 });
  expect(sparkles.container.children.length).toBeLessThan(300);
  // Once they have died, the next ones fly.
  sparkles.update(1);
  sparkles.spawn('gold', { x: 0, y: 0 });
  expect(sparkles.container.children.filter(({ visible }) => visible)).toHaveLength(10);
});
