import { expect, test } from 'vitest';
import { bumpPath, easeOutBack, easeOutCubic, jumpPath, shakePath } from './robot-moves.ts';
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
  player.step(1014);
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
  player.abandon();
  await played;
  player.step(500);
  expect(pictures).toBe(0);
});

test('the sticker robot swings past the end and settles, the standard robot never passes it', () => {
  const peak = Math.max(...Array.from({ length: 101 }, (_, k) => easeOutBack(k / 100)));
  expect(peak).toBeCloseTo(1.057, 3);
  expect([easeOutBack(0), easeOutBack(1), easeOutCubic(0), easeOutCubic(1)]).toEqual([0, 1, 0, 1]);
});

test('every path comes to rest where it should', () => {
  const start = { x: 36, y: 36 };
  const end = { x: 180, y: 36 };
  expect(jumpPath(start, end, 0.5)).toEqual({ x: 108, y: 36 - 50.4 });
  expect(jumpPath(start, end, 1).y).toBeCloseTo(36);
  expect(shakePath(start, 1)).toEqual(start);
  expect(bumpPath(start, 'east', 'forward', 0.4).x).toBeCloseTo(36 + 25.2 * 0.8);
  expect(bumpPath(start, 'east', 'backward', 0.4).x).toBeCloseTo(36 - 25.2 * 0.8);
  expect(bumpPath(start, 'north', 'forward', 0.4).y).toBeCloseTo(36 - 25.2 * 0.8);
  for (const side of ['forward', 'backward'] as const) {
    expect(bumpPath(start, 'south', side, 1)).toEqual(start);
  }
});
