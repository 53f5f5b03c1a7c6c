import { expect, test } from 'vitest';
import { fakeDevice } from './fake-device.ts';
import { fetchLeaderboard } from './leaderboard-calls.ts';
import { flairEmoji, frameStyle, loadFlair, loadFrame, saveFlair, saveFrame } from './name-look.ts';

const device = fakeDevice();

test('unknown flairs and frames fall back to a default', () => {
  expect(['', undefined, 'crown', 'first-win', 'xyz', 'constructor'].map(flairEmoji)).toEqual([
    '',
    '',
    '👑',
    '🎉',
    '⭐',
    '⭐',
  ]);
  expect([undefined, 'ice', 'xyz'].map((id) => frameStyle(id).id)).toEqual(['gold', 'ice', 'gold']);
  expect([loadFlair(), loadFrame()]).toEqual(['star', 'gold']);
  device.stored.set('bexi:flair:v1', '');
  expect(loadFlair()).toBe('star');
});

test('a choice stays on the device, whether or not the boards take it', async () => {
  expect(await saveFlair('gem')).toBe(false);
  expect(device.sent).toEqual([]);
  device.signIn();
  expect(await saveFrame('ice')).toBe(true);
  expect(device.sent).toEqual([
    {
      method: 'POST',
      path: '/api/account/frame',
      fields: expect.objectContaining({
        app: 'bexi',
        accountId: 'sara',
        token: 'key',
        frame: 'ice',
      }),
    },
  ]);
  for (const answer of [{ ok: false }, {}, 'no JSON', { status: 500 }]) {
    device.answer = async () => answer;
    expect(await saveFrame('fire')).toBe(false);
  }
  expect([loadFlair(), loadFrame()]).toEqual(['gem', 'fire']);
});

test('a new device adopts what the boards show, but keeps choices of its own', async () => {
  device.signIn();
  device.stored.set('bexi:flair:v1', 'gem');
  device.answer = async () => ({ ok: true, me: { id: 'sara', flair: 'crown', frame: 'ice' } });
  await fetchLeaderboard();
  expect([loadFlair(), loadFrame()]).toEqual(['gem', 'ice']);
  expect(device.sent.length).toBe(1);
});

test('two quick choices reach the boards in their order', async () => {
  device.signIn();
  const answers: (() => void)[] = [];
  device.answer = () => new Promise((resolve) => answers.push(() => resolve({ ok: true })));
  const first = saveFlair('crown');
  const second = saveFlair('heart');
  await Promise.resolve();
  expect(device.sent.map(({ fields }) => fields.flair)).toEqual(['crown']);
  answers[0]!();
  expect(await first).toBe(true);
  await Promise.resolve();
  answers[1]!();
  expect(await second).toBe(true);
  expect(device.sent.map(({ fields }) => fields.flair)).toEqual(['crown', 'heart']);
});
