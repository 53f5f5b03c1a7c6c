/*
 * Sends spoken tokens through `runDirectCommand` on small drawn worlds, then reads back the paint
 * and the robot's place. The trail colour is module state that outlives a world, so both tests
 * switch it off with `stopPaint`.
 */
import { expect, test } from 'vitest';
import { drawnWorld } from '../../engine/drawn-map.ts';
import { NULL_RENDERER } from '../../engine/world-renderer.ts';
import { runDirectCommand } from './run-voice-command.ts';

test('a spoken command moves the robot, and leaves a trail between start and stop', async () => {
  const world = drawnWorld('>..#');
  const say = (token: string) => runDirectCommand(world, NULL_RENDERER, token);
  const painted = () => [0, 1, 2].map((x) => world.getTile(x, 0)?.paint);

  expect(await say('startPaint')).toEqual({ ok: true });
  expect(await say('forward')).toEqual({ ok: true });
  expect(painted()).toEqual(['orange', 'orange', undefined]);
  await say('stopPaint');
  await say('forward');
  expect(painted()).toEqual(['orange', 'orange', undefined]);
  expect(await say('forward')).toEqual({ ok: false });
  expect(world.robot.position).toEqual({ x: 2, y: 0 });
  // Every object inherits `constructor`, so only the table's own keys may count as commands.
  expect(await say('constructor')).toBeUndefined();
});

test('commands spoken in one breath leave no gap in the trail', async () => {
  const world = drawnWorld('>...');
  const animateMove = () => new Promise<void>((done) => setTimeout(done, 10));
  const say = (token: string) =>
    runDirectCommand(world, { ...NULL_RENDERER, animateMove }, token, 'blue');
  await say('startPaint');
  // Each call moves and paints before its first wait. Painting after the 10 ms animation would
  // find the robot on cell 3 every time, leaving 1 and 2 bare.
  await Promise.all([say('forward'), say('forward'), say('forward')]);
  await say('stopPaint');
  expect([0, 1, 2, 3].map((x) => world.getTile(x, 0)?.paint)).toEqual(Array(4).fill('blue'));
});
