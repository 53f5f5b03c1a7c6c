/** Shared codes and comments on levels. Others see a child's once a teacher has approved them. */
import { randomUUID } from 'node:crypto';
import { Type } from 'typebox';
import type { CommunityFeed, ModerationItem } from '../src/account/community-calls.ts';
import { type Calls, ID } from './calls.ts';
import { cleanLine, cleanText, isBlank } from './clean-text.ts';
import { all, type Database, write } from './database.ts';
import { Refusal } from './refusal.ts';
import { type Account, approved, isTeacher, teacher } from './sessions.ts';

const LONGEST_CODE = 20_000;
/** What a child writes beside a shared code. */
const LONGEST_NOTE = 300;
const LONGEST_COMMENT = 600;

/** How many codes, and how many comments, a level shows: the latest ones. */
const FEED_LENGTH = 50;
/** How many posts a teacher is shown at a time. */
const QUEUE_LENGTH = 100;
/** How many posts of one child may wait for approval. */
const MOST_WAITING = 10;

const LEVEL_KEY = Type.String({ pattern: '^(lesson|story|bexi3d):.{1,80}$' });
const TITLE = Type.String({ maxLength: 200 });

interface Post {
  kind: 'share' | 'comment';
  id: string;
  accountId: string;
  name: string;
  title: string;
  levelKey: string;
  text: string;
  code: string;
  approved: number;
  at: number;
}

const POST = `p.kind, p.id, p.account_id AS accountId, a.name, p.title, p.level_key AS levelKey,
  p.text, p.code, p.approved, p.at`;

/** What an account sees on a level: the approved posts of open accounts, and all of its own. */
async function feedOf(db: Database, accountId: string, levelKey: string): Promise<CommunityFeed> {
  const posts = (kind: Post['kind']) =>
    all<Post>(db, [
      `SELECT ${POST} FROM posts p JOIN accounts a ON a.id = p.account_id
       WHERE p.level_key = ? AND p.kind = ?
         AND (p.approved = 1 AND a.disabled = 0 OR p.account_id = ?)
       ORDER BY p.at DESC LIMIT ?`,
      levelKey,
      kind,
      accountId,
      FEED_LENGTH,
    ]);
  const status = (post: Post) => (post.approved ? 'approved' : 'pending');
  return {
    shares: (await posts('share')).map((post) => ({
      id: post.id,
      name: post.name,
      status: status(post),
      note: post.text,
      code: post.code,
    })),
    comments: (await posts('comment')).map((post) => ({
      id: post.id,
      name: post.name,
      status: status(post),
      text: post.text,
    })),
  };
}

/** Stores a post. A teacher's own needs no approval. */
async function publish(
  db: Database,
  account: Account,
  post: Pick<Post, 'kind' | 'levelKey' | 'title' | 'text' | 'code'>,
) {
  const [stored] = await write(db, [
    [
      `INSERT INTO posts (id, kind, account_id, level_key, title, text, code, approved, at)
       SELECT ?1, ?2, ?3, ?4, ?5, ?6, ?7, ?8, ?9
       WHERE (SELECT count(*) FROM posts WHERE account_id = ?3 AND approved = 0) < ?10
       RETURNING id`,
      randomUUID(),
      post.kind,
      account.id,
      post.levelKey,
      cleanLine(post.title),
      cleanText(post.text),
      cleanText(post.code),
      isTeacher(account),
      Date.now(),
      MOST_WAITING,
    ],
  ]);
  if (!stored!.length) throw new Refusal('limit');
  return { feed: await feedOf(db, account.id, post.levelKey) };
}

/**
 * The waiting posts that an account decides on: a teacher on those of their own students, an admin
 * on all. The account's id is parameter 1.
 */
const decidesOn = ({ role }: Account): string =>
  role === 'admin'
    ? 'approved = 0'
    : `approved = 0 AND account_id IN (
         SELECT m.account_id FROM classes c JOIN members m ON m.class_id = c.id
         WHERE c.teacher_id = ?1)`;

/** What waits for a teacher's decision, the longest waiting first. */
async function queueOf(db: Database, account: Account): Promise<ModerationItem[]> {
  // Chosen from the indexes alone: in a large school many more wait than are read.
  const posts = await all<Post>(db, [
    `SELECT ${POST} FROM posts p JOIN accounts a ON a.id = p.account_id
     WHERE p.rowid IN (
       SELECT rowid FROM posts
       WHERE ${decidesOn(account)} AND account_id NOT IN (SELECT id FROM accounts WHERE disabled = 1)
       ORDER BY at LIMIT ?2)
     ORDER BY p.at`,
    account.id,
    QUEUE_LENGTH,
  ]);
  return posts.map(({ kind, id, name, title, levelKey, at, text, code }) => ({
    ...{ kind, id, name, title, levelKey, at },
    ...(kind === 'share' ? { note: text, code } : { text }),
  }));
}

export function communityCalls(calls: Calls): void {
  const { db } = calls;

  calls.get('/api/community/level', approved, { levelKey: LEVEL_KEY }, ({ id }, { levelKey }) =>
    feedOf(db, id, levelKey),
  );

  const share = {
    levelKey: LEVEL_KEY,
    title: TITLE,
    code: Type.String({ maxLength: LONGEST_CODE }),
    note: Type.String({ maxLength: LONGEST_NOTE }),
  };
  calls.post('/api/community/share', approved, share, async (account, body) => {
    const { levelKey, title, code, note } = body;
    if (isBlank(code)) throw new Refusal('invalid');
    return publish(db, account, { kind: 'share', levelKey, title, text: note, code });
  });

  const comment = {
    levelKey: LEVEL_KEY,
    title: TITLE,
    text: Type.String({ maxLength: LONGEST_COMMENT }),
  };
  calls.post('/api/community/comment', approved, comment, async (account, body) => {
    const { levelKey, title, text } = body;
    if (isBlank(text)) throw new Refusal('invalid');
    return publish(db, account, { kind: 'comment', levelKey, title, text, code: '' });
  });

  calls.get('/api/teacher/moderation', teacher, {}, async (account) => ({
    items: await queueOf(db, account),
  }));

  const decision = { kind: Type.Enum(['share', 'comment']), id: ID, approve: Type.Boolean() };
  calls.post('/api/teacher/moderate', teacher, decision, async (account, body) => {
    const { kind, id, approve } = body;
    const [decided] = await write(db, [
      [
        `${approve ? 'UPDATE posts SET approved = 1' : 'DELETE FROM posts'}
         WHERE id = ?2 AND kind = ?3 AND ${decidesOn(account)} RETURNING id`,
        account.id,
        id,
        kind,
      ],
    ]);
    if (!decided!.length) throw new Refusal('not-found');
    return { items: await queueOf(db, account) };
  });
}
