/** The conversation between an account and the support staff, who answer with `npm run account`. */
import { Type } from 'typebox';
import type { Calls } from './calls.ts';
import { cleanText, isBlank } from './clean-text.ts';
import { all, type Database, write } from './database.ts';
import { Refusal } from './refusal.ts';
import { signedIn } from './sessions.ts';

const LONGEST_MESSAGE = 1500;
/** An account may send this many messages within this time. */
const MOST_MESSAGES = 5;
const MESSAGES_WITHIN_MS = 10 * 60_000;
/** Older messages are no longer shown. */
const THREAD_LENGTH = 200;

async function threadOf(db: Database, accountId: string) {
  const messages = await all<{ id: number; fromStaff: number; text: string; at: number }>(db, [
    `SELECT id, from_staff AS fromStaff, text, at FROM support
     WHERE account_id = ? ORDER BY id DESC LIMIT ?`,
    accountId,
    THREAD_LENGTH,
  ]);
  return messages
    .reverse()
    .map(({ id, fromStaff, text, at }) => ({ id, from: fromStaff ? 'admin' : 'child', text, at }));
}

export function supportCalls(calls: Calls): void {
  const { db } = calls;

  calls.get('/api/account/support', signedIn, {}, async ({ id }) => ({
    thread: await threadOf(db, id),
  }));

  const message = { text: Type.String({ maxLength: LONGEST_MESSAGE }) };
  calls.post('/api/account/support', signedIn, message, async ({ id }, { text }) => {
    if (isBlank(text)) throw new Refusal('invalid');
    const now = Date.now();
    const [sent] = await write(db, [
      [
        `INSERT INTO support (account_id, from_staff, text, at) SELECT ?1, 0, ?2, ?3
         WHERE (SELECT count(*) FROM support
           WHERE account_id = ?1 AND from_staff = 0 AND at > ?4 AND at <= ?3) < ?5
         RETURNING id`,
        id,
        cleanText(text),
        now,
        now - MESSAGES_WITHIN_MS,
        MOST_MESSAGES,
      ],
    ]);
    if (!sent!.length) throw new Refusal('limit');
    return { thread: await threadOf(db, id) };
  });
}
