/** Who is calling: `signedIn`, `approved` and `teacher` each find the account or refuse the call. */
import { createHash, randomBytes } from 'node:crypto';
import { type Database, first, type Statement, write } from './database.ts';
import { Refusal } from './refusal.ts';
import type { Settings } from './settings.ts';

const DAY_MS = 86_400_000;

export interface Credentials {
  accountId: string;
  deviceId: string;
  exp: number | string;
  token: string;
}

export interface Account {
  id: string;
  identifier: string;
  name: string;
  password: string;
  role: string;
  approved: number;
  disabled: number;
  renamed: number;
}

export const ACCOUNT_FIELDS =
  'a.id, a.identifier, a.name, a.password, a.role, a.approved, a.disabled, a.renamed';

/** Bound to account, device and expiry: with any other value beside it a token is worthless. */
const hashOf = ({ accountId, deviceId, exp, token }: Credentials): string =>
  createHash('sha256')
    .update(JSON.stringify([accountId, deviceId, `${exp}`, token]))
    .digest('hex');

/** The account whose session the call carries. */
export async function signedIn(db: Database, credentials: Credentials): Promise<Account> {
  const account = await first<Account>(db, [
    `SELECT ${ACCOUNT_FIELDS} FROM sessions s JOIN accounts a ON a.id = s.account_id
     WHERE s.hash = ? AND s.expires > ?`,
    hashOf(credentials),
    Date.now(),
  ]);
  if (!account) throw new Refusal('device');
  if (account.disabled) throw new Refusal('disabled');
  return account;
}

/** The same for what other children see: the account must be approved. */
export async function approved(db: Database, credentials: Credentials): Promise<Account> {
  const account = await signedIn(db, credentials);
  if (!account.approved) throw new Refusal('disabled');
  return account;
}

export const isTeacher = ({ role }: Pick<Account, 'role'>): boolean =>
  role === 'teacher' || role === 'admin';

/** The same for what only teachers may do. */
export async function teacher(db: Database, credentials: Credentials): Promise<Account> {
  const account = await approved(db, credentials);
  if (!isTeacher(account)) throw new Refusal('not-teacher');
  return account;
}

/** A new session in the place of the device's last one; refused while others fill the account. */
export async function openSession(
  db: Database,
  { sessionDays, devicesPerAccount }: Settings,
  account: Account,
  deviceId: string,
): Promise<Pick<Credentials, 'token'> & { exp: number }> {
  const now = Date.now();
  const exp = now + sessionDays * DAY_MS;
  const token = randomBytes(32).toString('base64url');
  const [, opened] = await write(db, [
    [
      'DELETE FROM sessions WHERE account_id = ? AND (device_id = ? OR expires <= ?)',
      account.id,
      deviceId,
      now,
    ],
    [
      `INSERT INTO sessions (hash, account_id, device_id, expires)
       SELECT ?1, ?2, ?3, ?4
       WHERE ?5 OR (SELECT count(*) FROM sessions WHERE account_id = ?2) < ?6
       RETURNING account_id`,
      hashOf({ accountId: account.id, deviceId, exp, token }),
      account.id,
      deviceId,
      exp,
      isTeacher(account),
      devicesPerAccount,
    ],
  ]);
  if (!opened!.length) throw new Refusal('device');
  return { token, exp };
}

/** Signs an account out everywhere, or everywhere but on one device. */
export const endSessions = (accountId: string, exceptDevice = ''): Statement => [
  'DELETE FROM sessions WHERE account_id = ? AND device_id <> ?',
  accountId,
  exceptDevice,
];
