/** The XP that games award. */
import { randomUUID } from 'node:crypto';
import { Type } from 'typebox';
import { dayNumber } from '../src/progress/play-streak.ts';
import type { Calls } from './calls.ts';
import { all, first, write } from './database.ts';
import { rankOf } from './leaderboard.ts';
import { refreshScores } from './progress.ts';
import { signedIn } from './sessions.ts';

/** The most that one match can bring; the games themselves give up to 50. */
const MOST_AN_AWARD = 100;
/** The most that counts in a day: some thirty matches. */
const MOST_A_DAY = 1000;
/** How long an award is remembered, in days, so that sending it again adds nothing. */
const REMEMBERED_DAYS = 60;

export function xpCalls(calls: Calls): void {
  const { db } = calls;

  const award = {
    game: Type.String({ pattern: '^[a-z0-9-]{1,32}$' }),
    xp: Type.Integer({ minimum: 1, maximum: MOST_AN_AWARD }),
  };
  calls.post('/api/games/xp', signedIn, award, async ({ id }, { game, xp }, headers) => {
    const now = Date.now();
    const day = dayNumber(now);
    // Tells a repeated request from a second award.
    const name = `${headers['idempotency-key'] ?? randomUUID()}`.slice(0, 64);
    const results = await write(db, [
      [
        `INSERT INTO awards (account_id, award, game, gained, day)
         SELECT ?1, ?2, ?3, max(0, min(?4, ?5 - coalesce(sum(gained), 0))), ?6
         FROM awards WHERE account_id = ?1 AND day = ?6
         ON CONFLICT DO NOTHING`,
        id,
        name,
        game,
        xp,
        MOST_A_DAY,
        day,
      ],
      refreshScores(id),
      ['UPDATE progress SET last_seen = ? WHERE account_id = ?', now, id],
      ['DELETE FROM awards WHERE account_id = ? AND day < ?', id, day - REMEMBERED_DAYS],
      [
        `SELECT a.xp, award.gained,
           (SELECT coalesce(sum(gained), 0) FROM awards
            WHERE account_id = a.id AND day = ?) AS today
         FROM accounts a JOIN awards award ON award.account_id = a.id
         WHERE a.id = ? AND award.award = ?`,
        day,
        id,
        name,
      ],
    ]);
    return { ...(results.at(-1)![0] as object), cap: MOST_A_DAY };
  });

  calls.get('/api/games/xp', signedIn, {}, async ({ id }) => {
    const account = await first<{ xp: number }>(db, ['SELECT xp FROM accounts WHERE id = ?', id]);
    const games = await all<{ game: string; xp: number }>(db, [
      'SELECT game, xp FROM game_xp WHERE account_id = ?',
      id,
    ]);
    const score = await first<{ score: number }>(db, [
      `SELECT score FROM scores WHERE account_id = ? AND board = 'all'`,
      id,
    ]);
    return {
      xp: account!.xp,
      byGame: Object.fromEntries(games.map(({ game, xp }) => [game, xp])),
      ...(score && { rank: await rankOf(db, 'all', score.score) }),
    };
  });
}
