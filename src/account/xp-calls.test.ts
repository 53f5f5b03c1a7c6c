import { expect, test, vi } from 'vitest';
import { fakeDevice, NOW } from './fake-device.ts';
import { awardXp, fetchXp, getXpTotal, XP_EVENT, type XpQueueEntry } from './xp-calls.ts';

const device = fakeDevice();

const queued = () => (device.json('bitvale:xp:queue') as XpQueueEntry[]).map(({ xp }) => xp);
const sent = () => device.sent.map(({ fields }) => fields.xp);

test('awards wait until the service counts them, and then go out in order', async () => {
  const totals: number[] = [];
  const window = new EventTarget();
  window.addEventListener(XP_EVENT, (event) => totals.push((event as CustomEvent).detail));
  vi.stubGlobal('window', window);

  expect(await awardXp('party', 10)).toBe(null);
  device.signIn();
  expect(await awardXp('party', 0)).toBe(null);
  expect(device.sent).toEqual([]);

  device.answer = async () => ({ status: 503 });
  for (let xp = 1; xp <= 31; xp++) expect(await awardXp('party', xp)).toBe(null);
  expect(queued()).toEqual(Array.from({ length: 30 }, (_, index) => index + 2));

  device.sent = [];
  device.answer = async ({ fields }) => ({ ok: true, xp: 100 + Number(fields.xp), gained: 1 });
  expect(await awardXp('mines', 12.7)).toMatchObject({ xp: 112 });
  expect(sent()).toEqual([...Array.from({ length: 30 }, (_, index) => index + 2), 12]);
  expect([queued(), getXpTotal(), totals.length]).toEqual([[], 112, 31]);
  expect(Object.keys(device.sent[0]!.fields).join()).toBe('accountId,deviceId,exp,token,game,xp');

  device.answer = async () => ({ status: 400 });
  expect(await awardXp('mines', 5)).toEqual({ xp: 112, gained: 0, today: 0, cap: 0 });
  expect(queued()).toEqual([]);
});

test('awards given at once are each sent once, under the account that earned them', async () => {
  device.signIn({ id: 'omid' });
  device.answer = async () => ({ status: 503 });
  await awardXp('party', 1);

  device.signIn();
  device.answer = async ({ fields }) => ({ ok: true, xp: 0, gained: fields.xp });
  const results = await Promise.all([awardXp('party', 2), awardXp('party', 3)]);
  expect(results).toMatchObject([{ gained: 2 }, { gained: 3 }]);
  expect(sent()).toEqual([1, 2, 3]);
  expect(new Set(device.sent.map(({ key }) => key)).size).toBe(3);
  expect(queued()).toEqual([1]);
});

test('an award is stored while the previous one still awaits its reply', async () => {
  device.signIn();
  let answer = (_reply: object) => {};
  const slow = new Promise<object>((resolve) => {
    answer = resolve;
  });
  device.answer = () => slow;
  const awards = [awardXp('party', 1), awardXp('party', 2)];
  expect(queued()).toEqual([1, 2]);
  answer({ ok: true, xp: 3, gained: 1 });
  await Promise.all(awards);
  expect(queued()).toEqual([]);
});

test('fetching the summary updates the total', async () => {
  expect(await fetchXp()).toBe(null);
  device.signIn();
  device.answer = async () => ({ ok: true, xp: 250, byGame: { party: 250 } });
  expect(await fetchXp()).toMatchObject({ byGame: { party: 250 } });
  expect(getXpTotal()).toBe(250);
  const { deviceId } = device.sent[0]!.fields;
  expect(device.sent[0]!.fields).toEqual({
    id: 'sara',
    deviceId,
    exp: `${NOW + 1e9}`,
    token: 'key',
  });
  device.stored.set('bitvale:xp:total', 'many');
  expect(getXpTotal()).toBe(0);
});
