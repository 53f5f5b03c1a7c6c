/** The web service with 100,000 accounts in its data, called over HTTP by as many as a school. */
import { spawn } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Database, openDatabase } from '../../service/database.ts';
import { type Credentials, openSession } from '../../service/sessions.ts';
import { readSettings } from '../../service/settings.ts';
import type { Figure } from '../bench.ts';

const ACCOUNTS = 100_000;
const PLAYERS = 500;
const AT_ONCE = 32;
const CALLS = 4000;
const BOARDS = 100;
const WRITES = 500;
const GOAL_MS = 50;
/** A device refreshes its session every 5 minutes. */
const REFRESHES = ACCOUNTS / 300;
/** A device uploads at most once a minute, after a win. */
const UPLOADS = 10_000 / 60;

export async function measure(): Promise<Figure[]> {
  const folder = await mkdtemp(join(tmpdir(), 'bitvale-bench-'));
  const databaseUrl = `file:${join(folder, 'bench.db')}`;
  const { players, writes } = await fill(databaseUrl);
  const service = spawn(
    process.execPath,
    ['--import', 'tsx', fileURLToPath(new URL('../../service/main.ts', import.meta.url))],
    { env: { ...process.env, DATABASE_URL: databaseUrl, PORT: '0' }, stdio: 'pipe' },
  );
  try {
    const line = await new Promise<string>((done) => {
      service.stdout.once('data', (text) => done(`${text}`));
    });
    const site = /http:\S+(?=\/play\/)/.exec(line)![0];

    const get = async (path: string, { accountId, ...session }: Credentials) => {
      const query = new URLSearchParams({ ...session, exp: `${session.exp}`, id: accountId });
      return expectOk(await fetch(`${site}${path}?${query}`));
    };
    const upload = async (session: Credentials, index: number) => {
      const attempts = Object.fromEntries(
        Array.from({ length: 60 }, (_, lesson) => [`fs-${lesson}`, { f: 2, s: index, st: 3 }]),
      );
      const body = JSON.stringify({ ...session, at: Date.now(), attempts, badges: ['first-win'] });
      const headers = { 'content-type': 'application/json' };
      return expectOk(await fetch(`${site}/api/progress`, { method: 'POST', headers, body }));
    };

    const refreshes = await load(CALLS, AT_ONCE, (index) =>
      get('/api/session', players[index % PLAYERS]!),
    );
    const uploads = await load(CALLS, AT_ONCE, (index) => upload(players[index % PLAYERS]!, index));
    const boards = await load(BOARDS, 1, (index) =>
      get('/api/leaderboard', players[index % PLAYERS]!),
    );
    return [
      {
        what: 'session refreshes a second',
        measured: refreshes.perSecond.toFixed(0),
        goal: `at least ${REFRESHES.toFixed(0)} (every account online)`,
      },
      {
        what: 'progress uploads a second',
        measured: uploads.perSecond.toFixed(0),
        goal: `at least ${UPLOADS.toFixed(0)} (10,000 children winning)`,
      },
      {
        what: `leaderboard of ${ACCOUNTS.toLocaleString('en')} accounts, slowest in 20`,
        measured: `${boards.slowest.toFixed(0)} ms`,
        goal: `under ${GOAL_MS} ms`,
      },
      {
        what: 'a write that waits for the disk',
        measured: `${writes.FULL.toFixed(2)} ms`,
        goal: `under ${(1000 / UPLOADS).toFixed(0)} ms (${writes.NORMAL.toFixed(2)} without waiting)`,
      },
    ];
  } finally {
    service.kill();
    await rm(folder, { recursive: true });
  }
}

interface Load {
  seconds: number;
  perSecond: number;
  /** The time that 19 in 20 calls stay under, in milliseconds. */
  slowest: number;
}

async function load(
  calls: number,
  atOnce: number,
  call: (index: number) => Promise<void>,
): Promise<Load> {
  const times: number[] = [];
  let next = 0;
  const start = performance.now();
  const work = async () => {
    while (next < calls) {
      const before = performance.now();
      await call(next++);
      times.push(performance.now() - before);
    }
  };
  await Promise.all(Array.from({ length: atOnce }, work));
  const seconds = (performance.now() - start) / 1000;
  times.sort((a, b) => a - b);
  return { seconds, perSecond: calls / seconds, slowest: times[Math.floor(calls * 0.95)]! };
}

async function expectOk(response: Response): Promise<void> {
  if (!(await response.json()).ok) throw new Error(`${response.url} answered ${response.status}`);
}

/** Fills a new data file, signs some of its accounts in and times its writes. */
async function fill(databaseUrl: string) {
  const db = await openDatabase(databaseUrl);
  const numbers = `WITH RECURSIVE numbers (n) AS (
    SELECT 0 UNION ALL SELECT n + 1 FROM numbers WHERE n < ${ACCOUNTS - 1})`;
  await db.batch(
    [
      `INSERT INTO accounts (id, identifier, login, name, phone, password, approved, xp)
       ${numbers} SELECT 'id' || n, n, n, 'Child ' || n, '', '', 1, n % 977 FROM numbers`,
      `INSERT INTO progress (account_id, points, attempts, badges)
       ${numbers} SELECT 'id' || n, json_object('all', n % 5003), (
         SELECT json_group_object('lesson ' || value, json('{"f":1,"s":2,"st":3}'))
         FROM json_each('[1,2,3,4,5,6,7,8,9,10,11,12,13,14,15,16,17,18,19,20]')
       ), '["first-win","stars-1"]' FROM numbers`,
      `INSERT INTO scores SELECT 'all', a.id, a.xp + p.points ->> 'all' AS score
       FROM accounts a JOIN progress p ON p.account_id = a.id WHERE score > 0`,
    ],
    'write',
  );
  const players = [];
  for (let index = 0; index < PLAYERS; index++) {
    players.push(await signIn(db, `id${index * (ACCOUNTS / PLAYERS)}`));
  }
  // The service waits (FULL); without that, a power cut could undo what was acknowledged.
  const writes = { NORMAL: await writeMs(db, 'NORMAL'), FULL: await writeMs(db, 'FULL') };
  db.close();
  return { players, writes };
}

async function writeMs(db: Database, synchronous: string): Promise<number> {
  await db.execute(`PRAGMA synchronous = ${synchronous}`);
  const { seconds } = await load(WRITES, 1, async (index) => {
    await db.execute(`UPDATE accounts SET xp = xp + 1 WHERE id = 'id${index}'`);
  });
  return (seconds * 1000) / WRITES;
}

async function signIn(db: Database, accountId: string): Promise<Credentials> {
  const account = { id: accountId, role: '', password: '' };
  const session = await openSession(db, readSettings({ DATABASE_URL: '-' }), account, 'tablet');
  return { accountId, deviceId: 'tablet', ...session };
}
