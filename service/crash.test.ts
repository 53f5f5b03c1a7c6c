import type { ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { startProcess } from './service-process.ts';

const folder = mkdtempSync(join(tmpdir(), 'bitvale-crash-'));
let running: ChildProcess | undefined;
afterAll(() => {
  running?.kill('SIGKILL');
  rmSync(folder, { recursive: true });
});

/** Starts the service, on the same data every time. */
async function start() {
  const started = await startProcess(`file:${join(folder, 'test.db')}`);
  running = started.process;
  return started;
}

test('what was acknowledged before the process was killed is there after it', async () => {
  let { process: service, address } = await start();
  const post = async (path: string, fields: object) => {
    const response = await fetch(address + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ app: 'bexi', ...fields }),
    });
    return response.json();
  };
  const login = { identifier: 'sara', password: '1234', deviceId: 'tablet' };
  await post('/api/register', { ...login, name: 'Sara', phone: '09123456789' });
  const { id, token, exp } = await post('/api/login', login);
  const session = { accountId: id, deviceId: 'tablet', token, exp };

  // Four devices' worth of uploads and awards at once, until the service is gone.
  let lessons = 0;
  let xp = 0;
  const play = async (device: number) => {
    for (let round = 0; ; round++) {
      const attempts = { [`lesson ${device} ${round}`]: { s: 1 } };
      if ((await post('/api/progress', { ...session, at: Date.now(), attempts })).ok) lessons++;
      if ((await post('/api/games/xp', { ...session, game: 'paint', xp: 1 })).ok) xp++;
      if (lessons >= 60) service.kill('SIGKILL');
    }
  };
  const ended = once(service, 'exit');
  const outcomes = await Promise.allSettled([1, 2, 3, 4].map(play));
  await ended;
  expect(outcomes.map(({ status }) => status)).toEqual(Array(4).fill('rejected'));

  ({ process: service, address } = await start());
  const query = new URLSearchParams({ id, deviceId: 'tablet', token, exp: `${exp}` });
  const { me } = await (await fetch(`${address}/api/leaderboard?${query}`)).json();
  // What was under way may have been stored as well: at most one request a device.
  const solved = (me.score - me.xp) / 10;
  expect(solved).toBeGreaterThanOrEqual(lessons);
  expect(solved).toBeLessThanOrEqual(lessons + 4);
  expect(me.xp).toBeGreaterThanOrEqual(xp);
  expect(me.xp).toBeLessThanOrEqual(xp + 4);
}, 60_000);
