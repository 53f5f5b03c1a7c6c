/*
 * Drives the player by hand with made-up times, so no test waits for a real clock. Each checks
 * both the values drawn and when the promise resolves.
 */
import { expect, test } from 'vitest';
import { easeOutCubic } from './robot-moves.ts';
import { TweenPlayer } from './tween.ts';

test('an animation ends exactly, and only then does its promise resolve', async () => {
  const player = new TweenPlayer(easeOutCubic);
  const seen: number[] = [];
  let ended = false;
  const played = player
    .play(28, (eased) => seen.push(eased), 1000)
    .then(() => {
      ended = true;
    });
  // 14 of 28 ms is progress 0.5, eased to 1 - 0.5³ = 0.875.
  player.step(1014);
  // Gives a promise resolved too early the chance to set `ended`.
  await Promise.resolve();
  expect([seen, ended]).toEqual([[0.875], false]);
  player.step(1029);
  await played;
  player.step(1040);
  expect(seen).toEqual([0.875, 1]);
});

test('a second animation starts from the end of the first', async () => {
  const player = new TweenPlayer(easeOutCubic);
  let x = 0;
  const stepRight = () => {
    const start = x;
    return player.play(
      100,
      (eased) => {
        x = start + eased;
      },
      0,
    );
  };
  const first = stepRight();
  player.step(20);
  expect(x).toBeLessThan(1);
  // `stepRight` reads `x` before `play` can finish the old animation, so without this call the
  // second would start from about 0.49.
  player.finish();
  const second = stepRight();
  expect(x).toBe(1);
  player.step(100);
  expect(x).toBe(2);
  await Promise.all([first, second]);
});

test('an abandoned animation resolves without drawing another frame', async () => {
  const player = new TweenPlayer(easeOutCubic);
  let pictures = 0;
  const played = player.play(
    100,
    () => {
      pictures++;
    },
    0,
  );
  // Unlike `finish`, this skips the closing call with 1, so the count stays 0.
  player.abandon();
  await played;
  player.step(500);
  expect(pictures).toBe(0);
});
