/** What every call has in common: who may make it, and how it meets hostile requests. */
import { expect, test, vi } from 'vitest';
import { type Session, startService } from './test-service.ts';

const service = await startService();

type Who = 'signedIn' | 'approved' | 'teacher';

/** Every call that needs a session, with fields that pass its schema. */
const CALLS: [method: 'GET' | 'POST', path: string, who: Who, fields?: object][] = [
  ['GET', '/api/session', 'signedIn'],
  ['POST', '/api/account/password', 'signedIn', { current: '1234', password: '12345' }],
  ['POST', '/api/account/username', 'signedIn', { identifier: 'bexi_star' }],
  ['POST', '/api/account/flair', 'signedIn', { flair: 'crown' }],
  ['POST', '/api/account/frame', 'signedIn', { frame: 'ice' }],
  ['GET', '/api/account/support', 'signedIn'],
  ['POST', '/api/account/support', 'signedIn', { text: 'Hello' }],
  ['POST', '/api/progress', 'signedIn', { at: 1 }],
  ['GET', '/api/games/xp', 'signedIn'],
  ['POST', '/api/games/xp', 'signedIn', { game: 'paint', xp: 10 }],
  ['GET', '/api/leaderboard', 'approved'],
  ['GET', '/api/class/mine', 'approved'],
  ['POST', '/api/class/join', 'approved', { code: 'ABC123' }],
  ['POST', '/api/class/leave', 'approved', { id: 'c' }],
  ['POST', '/api/class/answer', 'approved', { classId: 'c', qid: 'q', answer: 0 }],
  ['GET', '/api/community/level', 'approved', { levelKey: 'lesson:fs-01' }],
  [
    'POST',
    '/api/community/share',
    'approved',
    { levelKey: 'lesson:fs-01', title: '', code: 'forward', note: '' },
  ],
  [
    'POST',
    '/api/community/comment',
    'approved',
    { levelKey: 'lesson:fs-01', title: '', text: 'Nice' },
  ],
  ['GET', '/api/teacher/classes', 'teacher'],
  ['POST', '/api/teacher/classes', 'teacher', { name: '4A', league: 'league2' }],
  ['GET', '/api/teacher/class', 'teacher', { classId: 'c' }],
  ['POST', '/api/teacher/classes/update', 'teacher', { id: 'c', newCode: true }],
  ['POST', '/api/teacher/classes/delete', 'teacher', { id: 'c' }],
  ['POST', '/api/teacher/classes/add', 'teacher', { id: 'c', identifier: 'sara' }],
  ['POST', '/api/teacher/classes/remove', 'teacher', { id: 'c', studentId: 's' }],
  [
    'POST',
    '/api/teacher/classes/question',
    'teacher',
    { id: 'c', text: '?', options: [], correct: null },
  ],
  ['POST', '/api/teacher/classes/question/delete', 'teacher', { id: 'c', qid: 'q' }],
  ['GET', '/api/teacher/moderation', 'teacher'],
  ['POST', '/api/teacher/moderate', 'teacher', { kind: 'share', id: 's', approve: true }],
];

const send = (method: string, path: string, session: Session, fields: object = {}) =>
  method === 'GET'
    ? service.get(path, session, fields as Record<string, string>)
    : service.post(path, session, fields);

const sara = await service.signUp('sara');
const reza = await service.signUp('reza');
const expired = { ...(await service.signUp('expired')) };
await service.db.execute({
  sql: 'UPDATE sessions SET expires = ? WHERE account_id = ?',
  args: [Date.now(), expired.accountId],
});
const waiting = await service.signUp('waiting', 'teacher');
const closed = await service.signUp('closed', 'admin');
await service.db.batch([
  { sql: 'UPDATE accounts SET approved = 0 WHERE id = ?', args: [waiting.accountId] },
  { sql: 'UPDATE accounts SET disabled = 1 WHERE id = ?', args: [closed.accountId] },
]);

const NO_SESSIONS: [string, Session][] = [
  ['a forged token', { ...sara, token: 'x'.repeat(43) }],
  ['another one’s token', { ...sara, token: reza.token }],
  ['another one’s account', { ...sara, accountId: reza.accountId }],
  ['another device', { ...sara, deviceId: reza.deviceId }],
  ['a later expiry', { ...sara, exp: sara.exp + 1 }],
  ['an expired session', expired],
  ['SQL in place of a token', { ...sara, token: "' OR '1'='1" }],
];

test('the table above lists every call but registration and sign-in', () => {
  const routes = service.server.printRoutes({ commonPrefix: false });
  expect(routes.match(/GET|POST/g)).toHaveLength(CALLS.length + 2);
});

test.each(CALLS)('%s %s asks for a valid session (%s)', async (method, path, who, fields) => {
  const refused = (status: number, error: string) => ({ status, ok: false, error });
  for (const [what, session] of NO_SESSIONS) {
    const reply = await send(method, path, session, fields);
    expect(reply, what).toEqual(refused(401, 'device'));
  }
  expect(await send(method, path, closed, fields)).toEqual(refused(403, 'disabled'));
  if (who !== 'signedIn') {
    expect(await send(method, path, waiting, fields)).toEqual(refused(403, 'disabled'));
  }
  if (who === 'teacher') {
    expect(await send(method, path, sara, fields)).toEqual(refused(403, 'not-teacher'));
  }
});

test.each<[string, object, number]>([
  ['a text that is no JSON', { payload: '{"app":' }, 400],
  ['a list', { payload: '[]' }, 400],
  ['nothing', { payload: '' }, 400],
  ['a form', { payload: 'a=b', type: 'application/x-www-form-urlencoded' }, 415],
  ['JSON that says it is plain text', { payload: '{"app":"bexi"}', type: 'text/plain' }, 400],
  ['an attack on prototypes', { payload: '{"__proto__":{"role":"admin"}}' }, 400],
  ['a record nested 10,000 deep', { payload: `${'{"at":'.repeat(1e4)}1${'}'.repeat(1e4)}` }, 400],
  ['a body of 300 KB', { payload: JSON.stringify({ at: 'x'.repeat(3e5) }) }, 413],
])('%s is refused in the usual form', async (_what, request, status) => {
  const { payload, type = 'application/json' } = request as { payload: string; type?: string };
  const reply = await service.server.inject({
    method: 'POST',
    url: '/api/progress',
    headers: { 'content-type': type },
    payload,
  });
  expect([reply.statusCode, reply.json()]).toEqual([status, { ok: false, error: 'invalid' }]);
});

test('an unknown address is answered as not found', async () => {
  expect(await service.post('/api/nothing', sara)).toEqual({
    status: 404,
    ok: false,
    error: 'not-found',
  });
});

test('an internal failure reveals no details and logs no credentials', async () => {
  const lines: unknown[][] = [];
  const log = vi.spyOn(console, 'error').mockImplementation((...line) => void lines.push(line));
  await service.db.execute('ALTER TABLE support RENAME TO elsewhere');
  const reply = await service.get('/api/account/support', sara);
  await service.db.execute('ALTER TABLE elsewhere RENAME TO support');
  log.mockRestore();
  expect(reply).toEqual({ status: 500 });
  expect(String(lines)).toContain('GET /api/account/support');
  expect(String(lines)).not.toContain(sara.token);
});

test.each([
  ['http://localhost:5250', true],
  ['app://bundle', true],
  ['https://elsewhere.example', false],
  ['null', false],
])('pages from %s may call: %s', async (origin, isWelcome) => {
  const { headers } = await service.server.inject({
    method: 'OPTIONS',
    url: '/api/progress',
    headers: { origin, 'access-control-request-method': 'POST' },
  });
  expect(headers['access-control-allow-origin']).toBe(isWelcome ? origin : undefined);
});
