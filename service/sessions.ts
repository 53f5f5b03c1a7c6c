/** Who is calling: `signedIn`, `approved` and `teacher` find the account or refuse the call. */
import { createHash, randomBytes } from 'node:crypto';
import { type Database, first, type Statement, write } from './database.ts';
import { Refusal } from './refusal.ts';
import type { Settings } from './settings.ts';

const MINUTE_MS = 60_000;
const DAY_MS = 86_400_000;

/**
 * A session's use is noted again after this long. An open page refreshes every 5 minutes, so the
 * note of a device in use is never much older than 10.
 */
const NOTED_EVERY_MS = 8 * MINUTE_MS;

/** Teachers may sign in at school, at home and on every board; forgotten sign-ins give way. */
const TEACHER_DEVICES = 50;
/** How many devices of an account are known; a school hands out another tablet every day. */
const KNOWN_DEVICES = 50;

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

/** Binds the token to account, device and expiry: with any other value, it is worthless. */
const hashOf = ({ accountId, deviceId, exp, token }: Credentials): string =>
  createHash('sha256')
    .update(JSON.stringify([accountId, deviceId, `${exp}`, token]))
    .digest('hex');

/** The account whose session the call carries. */
export async function signedIn(db: Database, credentials: Credentials): Promise<Account> {
  const hash = hashOf(credentials);
  const now = Date.now();
  const account = await first<Account & { used: number }>(db, [
    `SELECT ${ACCOUNT_FIELDS}, s.used FROM sessions s JOIN accounts a ON a.id = s.account_id
     WHERE s.hash = ? AND s.expires > ?`,
    hash,
    now,
  ]);
  if (!account) throw new Refusal('device');
  if (account.disabled) throw new Refusal('disabled');
  if (Math.abs(now - account.used) > NOTED_EVERY_MS) {
    // Nobody waits for this, and it may fail: on a full disk, children can still read.
    write(db, [['UPDATE sessions SET used = ? WHERE hash = ?', now, hash]]).catch(() => {});
  }
  return account;
}

/** Like `signedIn`, for what involves other children: the account must be approved. */
export async function approved(db: Database, credentials: Credentials): Promise<Account> {
  const account = await signedIn(db, credentials);
  if (!account.approved) throw new Refusal('disabled');
  return account;
}

export const isTeacher = ({ role }: Pick<Account, 'role'>): boolean =>
  role === 'teacher' || role === 'admin';

/** Like `approved`, for what only teachers may do. */
export async function teacher(db: Database, credentials: Credentials): Promise<Account> {
  const account = await approved(db, credentials);
  if (!isTeacher(account)) throw new Refusal('not-teacher');
  return account;
}

/**
 * Opens a session in place of the device's last one. Signing out happens on the device alone, so a
 * device that hasn't used its session for a while is taken to have left: its session ends if the
 * account needs the room. Refused while other devices in use fill the account.
 */
export async function openSession(
  db: Database,
  { sessionDays, devicesPerAccount, activeMinutes }: Settings,
  account: Pick<Account, 'id' | 'role' | 'password'>,
  deviceId: string,
): Promise<Pick<Credentials, 'token'> & { exp: number }> {
  const now = Date.now();
  const exp = now + sessionDays * DAY_MS;
  const token = randomBytes(32).toString('base64url');
  const mostDevices = isTeacher(account) ? TEACHER_DEVICES : devicesPerAccount;
  const [, , opened] = await write(db, [
    // A clock that was ahead leaves future times, which would keep the account busy until then.
    ['UPDATE sessions SET used = ?2 WHERE account_id = ?1 AND used > ?2', account.id, now],
    [
      'DELETE FROM sessions WHERE account_id = ? AND (device_id = ? OR expires <= ?)',
      account.id,
      deviceId,
      now,
    ],
    // The password was checked a moment ago; it must not have been changed since.
    [
      `INSERT INTO sessions (hash, account_id, device_id, expires, used)
       SELECT ?1, id, ?3, ?4, ?5 FROM accounts WHERE id = ?2 AND password = ?6
         AND (SELECT count(*) FROM sessions WHERE account_id = ?2 AND used > ?7) < ?8
       RETURNING account_id`,
      hashOf({ accountId: account.id, deviceId, exp, token }),
      account.id,
      deviceId,
      exp,
      now,
      account.password,
      now - activeMinutes * MINUTE_MS,
      mostDevices,
    ],
    [
      `DELETE FROM sessions WHERE account_id = ?1 AND hash NOT IN (
         SELECT hash FROM sessions WHERE account_id = ?1 ORDER BY used DESC LIMIT ?2)`,
      account.id,
      mostDevices,
    ],
    [
      `INSERT INTO devices SELECT account_id, device_id, used FROM sessions
       WHERE account_id = ? AND device_id = ?
       ON CONFLICT DO UPDATE SET used = excluded.used`,
      account.id,
      deviceId,
    ],
    [
      `DELETE FROM devices WHERE account_id = ?1 AND device_id NOT IN (
         SELECT device_id FROM devices WHERE account_id = ?1 ORDER BY used DESC LIMIT ?2)`,
      account.id,
      KNOWN_DEVICES,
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
