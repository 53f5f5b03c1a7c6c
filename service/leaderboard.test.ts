import { beforeAll, expect, test } from 'vitest';
import { type Session, startService } from './test-service.ts';

const service = await startService();
const players: Session[] = [];
let teacher: Session;
let classId: string;

/** Sixty players with 10, 10, 20, 20, ... up to 300 points; the first five share a class. */
beforeAll(async () => {
  teacher = await service.signUp('teacher', 'teacher');
  const fields = { name: 'A', league: 'league1' };
  const { cls } = await service.post('/api/teacher/classes', teacher, fields);
  classId = cls.id;
  for (let index = 0; index < 60; index++) {
    const player = await service.signUp(`player ${index}`);
    players.push(player);
    const lessons = Array.from({ length: Math.floor(index / 2) + 1 }, (_, id) => [id, { s: 1 }]);
    await service.post('/api/progress', player, {
      at: Date.now(),
      attempts: Object.fromEntries(lessons),
    });
    if (index < 5) await service.post('/api/class/join', player, { code: cls.code });
  }
});

test('equal scores share a place, and the caller is shown along with the top fifty', async () => {
  const { top, total, me } = await service.get('/api/leaderboard', players[1]!);
  const places = top.map(({ rank, score }: { rank: number; score: number }) => [rank, score]);
  expect(places).toHaveLength(50);
  expect(places.slice(0, 3)).toEqual([
    [1, 300],
    [1, 300],
    [3, 290],
  ]);
  expect(total).toBe(60);
  expect(me).toMatchObject({ id: players[1]!.accountId, rank: 59, score: 10 });
});

test('a class has its own board, for its members and its teacher', async () => {
  const board = (session: Session, league?: string) =>
    service.get('/api/leaderboard', session, { classId, ...(league && { league }) });
  const { top, total, me } = await board(players[0]!);
  expect(top.map(({ rank }: { rank: number }) => rank)).toEqual([1, 2, 2, 4, 4]);
  expect([total, me.rank]).toEqual([5, 4]);
  // Where nobody has points, nobody comes first.
  const empty = await board(players[0]!, 'league1');
  expect(empty).toMatchObject({ top: [], total: 0, me: { score: 0 } });
  expect(empty.me).not.toHaveProperty('rank');

  const seen = await board(teacher);
  expect(seen.top).toHaveLength(5);
  expect(seen).not.toHaveProperty('me');
  const hidden = { status: 404, ok: false, error: 'not-found' };
  expect(await board(players[9]!)).toEqual(hidden);
  // An account that is no longer a teacher's keeps its classes, but can't see the children's names.
  const become = (role: string) =>
    service.db.execute({
      sql: 'UPDATE accounts SET role = ? WHERE id = ?',
      args: [role, teacher.accountId],
    });
  await become('');
  expect(await board(teacher)).toEqual(hidden);
  await become('teacher');
});

test('a chosen flair and frame show on the player’s row', async () => {
  const player = players[59]!;
  expect(await service.post('/api/account/flair', player, { flair: 'crown' })).toMatchObject({
    ok: true,
  });
  await service.post('/api/account/frame', player, { frame: 'ice' });
  const { me } = await service.get('/api/leaderboard', player);
  expect(me).toMatchObject({ flair: 'crown', frame: 'ice' });
  expect((await service.get('/api/leaderboard', players[0]!)).me).not.toHaveProperty('flair');
});

test('places stay right as scores change and players leave', async () => {
  const { accountId } = players[58]!;
  await service.post('/api/games/xp', players[0]!, { game: 'paint', xp: 95 });
  await service.db.execute({ sql: 'DELETE FROM accounts WHERE id = ?', args: [accountId] });
  const { rows } = await service.db.execute(
    `SELECT s.account_id AS id, (SELECT count(*) + 1 FROM scores WHERE score > s.score) AS rank
     FROM scores s`,
  );
  expect(rows).toHaveLength(59);
  for (const { id, rank } of rows) {
    const player = players.find((session) => session.accountId === id)!;
    const { total, me } = await service.get('/api/leaderboard', player);
    expect([total, me.rank]).toEqual([59, rank]);
  }
});
