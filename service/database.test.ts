import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createClient } from '@libsql/client';
import { afterAll, expect, test } from 'vitest';
import { openDatabase } from './database.ts';
import { SCHEMA_STEPS } from './schema.ts';

const folder = mkdtempSync(join(tmpdir(), 'bitvale-database-'));
afterAll(() => rmSync(folder, { recursive: true }));

const ACCOUNT = `INSERT INTO accounts (id, identifier, login, name, phone, password, approved)
  VALUES ('a', 'a', 'a', 'a', '', '', 1)`;

test('processes that start together on a new file set it up once; later ones keep its data', async () => {
  const url = `file:${join(folder, 'test.db')}`;
  const together = await Promise.all([openDatabase(url), openDatabase(url), openDatabase(url)]);
  await together[1]!.execute(ACCOUNT);
  for (const db of together) db.close();
  const later = await openDatabase(url);
  expect((await later.execute('SELECT id FROM accounts')).rows).toEqual([{ id: 'a' }]);
  later.close();
});

test('a file from an earlier release keeps its data and gets what came later', async () => {
  const url = `file:${join(folder, 'earlier.db')}`;
  const earlier = createClient({ url });
  await earlier.batch([
    'CREATE TABLE schema_steps (step INTEGER PRIMARY KEY)',
    'INSERT INTO schema_steps VALUES (1)',
    ...SCHEMA_STEPS[0]!,
    ACCOUNT,
    "INSERT INTO sessions VALUES ('hash', 'a', 'tablet', 1)",
  ]);
  earlier.close();
  const db = await openDatabase(url);
  const { rows } = await db.execute('SELECT account_id, used FROM sessions');
  expect(rows).toEqual([{ account_id: 'a', used: 0 }]);
  db.close();
});

test('nothing is stored for an account that is not there', async () => {
  const db = await openDatabase(`file:${join(folder, 'other.db')}`);
  const orphan = "INSERT INTO game_xp VALUES ('nobody', 'paint', 1)";
  await expect(db.execute(orphan)).rejects.toThrow('FOREIGN KEY');
  db.close();
});
