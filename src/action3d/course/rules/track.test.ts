import { expect, test } from 'vitest';
import { layTrack, loadPhysics } from './track.ts';

test('a track survives when the physics engine is asked for twice', async () => {
  const starts = [loadPhysics(), loadPhysics()];
  await Promise.race(starts);
  const { world, hero } = layTrack({ id: 'test', title: '', spawn: [0, 1, 0], items: [] });
  await Promise.all(starts);
  world.step();
  expect(hero.body.translation().y).toBe(1);
});
