/** The XP that games award. */
import { randomUUID } from 'node:crypto';
import { Type } from 'typebox';
import { dayNumber } from '../src/progress/play-streak.ts';
import type { Calls } from './calls.ts';
import { all, first, write } from './database.ts';
import { rankOf, refreshScores } from './leaderboard.ts';
import { signedIn } from './sessions.ts';

/** The most that one match can bring; the games themselves give up to 50. */
const MOST_XP_AN_AWARD = 100;
/** The most that counts in a day: some thirty matches. */
const MOST_XP_A_DAY = 1000;
/** More than there are; only a forged call names others. */
const MOST_GAMES = 50;
/**
 * An award is remembered, so that sending it again adds nothing, for this many days, or until this
 * many newer ones have come, which takes even a keen player a month.
 */
const REMEMBERED_DAYS = 60;
const REMEMBERED_AWARDS = 1000;
/** How often awards note that a child is here: those that bring nothing write nothing else. */
const SEEN_EVERY_MS = 60_000;

export function xpCalls(calls: Calls): void {
  const { db } = calls;

  const award = {
    game: Type.String({ pattern: '^[a-z0-9-]{1,32}$' }),
    xp: Type.Integer({ minimum: 1, maximum: MOST_XP_AN_AWARD }),
  };
  calls.post('/api/games/xp', signedIn, award, async ({ id }, { game, xp }, { headers }) => {
    const now = Date.now();
    const day = dayNumber(now);
    // Tells a repeated request from a second award.
    const name = `${headers['idempotency-key'] ?? randomUUID()}`.slice(0, 64);
    const results = await write(db, [
      // Awards beyond the day's limit are not stored.
      [
        `INSERT INTO awards (account_id, award, game, gained, day)
         SELECT ?1, ?2, ?3, min(?4, ?5 - today), ?6
         FROM (SELECT coalesce(sum(gained), 0) AS today FROM awards WHERE account_id = ?1 AND day = ?6)
         WHERE today < ?5
           AND (SELECT count(*) FROM game_xp WHERE account_id = ?1 AND game <> ?3) < ?7
         ON CONFLICT DO NOTHING`,
        id,
        name,
        game,
        xp,
        MOST_XP_A_DAY,
        day,
        MOST_GAMES,
      ],
      refreshScores(id),
      [
        'UPDATE progress SET last_seen = ?2 WHERE account_id = ?1 AND abs(?2 - last_seen) > ?3',
        id,
        now,
        SEEN_EVERY_MS,
      ],
      ['DELETE FROM awards WHERE account_id = ? AND day < ?', id, day - REMEMBERED_DAYS],
      [
        `DELETE FROM awards WHERE account_id = ?1 AND day < min(?2,
           (SELECT day FROM awards WHERE account_id = ?1 ORDER BY day DESC LIMIT 1 OFFSET ?3))`,
        id,
        day,
        REMEMBERED_AWARDS,
      ],
      [
        `SELECT xp,
           coalesce((SELECT gained FROM awards WHERE account_id = id AND award = ?2), 0) AS gained,
           (SELECT coalesce(sum(gained), 0) FROM awards WHERE account_id = id AND day = ?3) AS today
         FROM accounts WHERE id = ?1`,
        id,
        name,
        day,
      ],
    ]);
    return { ...(results.at(-1)![0] as object), cap: MOST_XP_A_DAY };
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
