/** Registration, sign-in and what an account changes about itself. */
import { randomUUID } from 'node:crypto';
import { type Static, Type } from 'typebox';
import { networkOf } from './attempts.ts';
import { APP, type Calls } from './calls.ts';
import { myClasses } from './classes.ts';
import { type Database, first, write } from './database.ts';
import { checkPassword, hashPassword, NO_PASSWORD } from './passwords.ts';
import { Refusal } from './refusal.ts';
import { ACCOUNT_FIELDS, type Account, endSessions, openSession, signedIn } from './sessions.ts';
import { cleanLine, foldIdentifier, isBlank } from './texts.ts';

const IDENTIFIER = Type.String({ minLength: 1, maxLength: 60 });
const PASSWORD = Type.String({ minLength: 1, maxLength: 200 });
const NEW_PASSWORD = Type.String({ minLength: 4, maxLength: 200 });
/** A device that can't store its id can't keep a session either, and must not fill the account. */
const DEVICE = Type.String({ pattern: '^(?!no-storage$).{1,64}$' });
/** A flair or frame; the pages draw one they don't know as the first of their table. */
const LOOK = Type.String({ pattern: '^[a-z0-9-]{1,32}$' });

const MOBILE_NUMBER = /^09\d{9}$/;
const USER_NAME = /^[a-z][a-z0-9_.]{2,19}$/i;

/** All children see it, so it has to show something, and no phone number. */
const isName = (name: string): boolean =>
  !isBlank(name) && (name.match(/\p{Nd}/gu) ?? []).length < 7;

const REGISTRATION = Type.Object({
  app: APP,
  name: Type.String({ maxLength: 40 }),
  identifier: IDENTIFIER,
  password: NEW_PASSWORD,
  phone: Type.String({ maxLength: 40 }),
  deviceId: DEVICE,
});

const LOGIN = Type.Object({
  app: APP,
  identifier: IDENTIFIER,
  password: PASSWORD,
  deviceId: DEVICE,
});

/** What sign-in and refresh tell the device about its account. */
async function accountReply(db: Database, account: Account) {
  const progress = await first<{ badges: string }>(db, [
    'SELECT badges FROM progress WHERE account_id = ?',
    account.id,
  ]);
  return {
    role: account.role,
    name: account.name,
    approved: account.approved === 1,
    classes: await myClasses(db, account.id),
    identifier: account.identifier,
    canRename: !account.renamed,
    badges: JSON.parse(progress!.badges) as string[],
  };
}

export function accountCalls(calls: Calls): void {
  const { server, db, settings, attempts } = calls;

  server.post('/api/register', { schema: { body: REGISTRATION } }, async (request) => {
    const body = request.body as Static<typeof REGISTRATION>;
    const name = cleanLine(body.name);
    const identifier = cleanLine(body.identifier);
    const login = foldIdentifier(identifier);
    if (!MOBILE_NUMBER.test(body.phone)) throw new Refusal('phone');
    if (!isName(name) || login.length < 3) throw new Refusal('invalid');
    attempts.take('address', networkOf(request.ip));
    if (await first(db, ['SELECT 1 FROM accounts WHERE login = ?', login])) {
      throw new Refusal('duplicate');
    }
    const id = randomUUID();
    const password = await hashPassword(body.password, settings.passwordCost);
    const [created] = await write(db, [
      [
        `INSERT INTO accounts (id, identifier, login, name, phone, password, approved)
         VALUES (?, ?, ?, ?, ?, ?, ?) ON CONFLICT (login) DO NOTHING RETURNING id`,
        id,
        identifier,
        login,
        name,
        body.phone,
        password,
        !settings.requireApproval,
      ],
      ['INSERT INTO progress (account_id) SELECT id FROM accounts WHERE id = ?', id],
    ]);
    if (!created!.length) throw new Refusal('duplicate');
    return { ok: true };
  });

  server.post('/api/login', { schema: { body: LOGIN } }, async (request) => {
    const { identifier, password, deviceId } = request.body as Static<typeof LOGIN>;
    const login = foldIdentifier(identifier);
    const network = networkOf(request.ip);
    attempts.take('address', network);
    attempts.take('account', login);
    const account = await first<Account>(db, [
      `SELECT ${ACCOUNT_FIELDS} FROM accounts a WHERE a.login = ?`,
      login,
    ]);
    const matches = await checkPassword(password, account?.password ?? NO_PASSWORD);
    if (!account || !matches) throw new Refusal('invalid');
    attempts.giveBack('address', network);
    attempts.giveBack('account', login);
    if (account.disabled) throw new Refusal('disabled');
    const session = await openSession(db, settings, account, deviceId);
    return { ok: true, id: account.id, ...session, ...(await accountReply(db, account)) };
  });

  calls.get('/api/session', signedIn, {}, (account) => accountReply(db, account));

  // The new password counts at once and everywhere: only the device that set it stays signed in.
  const passwords = { current: PASSWORD, password: NEW_PASSWORD };
  calls.post('/api/account/password', signedIn, passwords, async (account, body) => {
    attempts.take('account', account.id);
    if (!(await checkPassword(body.current, account.password))) throw new Refusal('wrong-current');
    attempts.giveBack('account', account.id);
    const password = await hashPassword(body.password, settings.passwordCost);
    await write(db, [
      ['UPDATE accounts SET password = ? WHERE id = ?', password, account.id],
      endSessions(account.id, body.deviceId),
    ]);
    return openSession(db, settings, { ...account, password }, body.deviceId);
  });

  const rename = { identifier: IDENTIFIER };
  calls.post('/api/account/username', signedIn, rename, async (account, { identifier }) => {
    if (account.renamed) throw new Refusal('used');
    if (!USER_NAME.test(identifier)) throw new Refusal('invalid');
    const [renamed] = await write(db, [
      [
        `UPDATE accounts SET identifier = ?1, login = ?2, renamed = 1
         WHERE id = ?3 AND renamed = 0
           AND NOT EXISTS (SELECT 1 FROM accounts WHERE login = ?2 AND id <> ?3)
         RETURNING id`,
        identifier,
        foldIdentifier(identifier),
        account.id,
      ],
    ]);
    if (!renamed!.length) throw new Refusal('duplicate');
    return { identifier };
  });

  calls.post('/api/account/flair', signedIn, { flair: LOOK }, async ({ id }, { flair }) => {
    await write(db, [['UPDATE accounts SET flair = ? WHERE id = ?', flair, id]]);
  });
  calls.post('/api/account/frame', signedIn, { frame: LOOK }, async ({ id }, { frame }) => {
    await write(db, [['UPDATE accounts SET frame = ? WHERE id = ?', frame, id]]);
  });
}
