import type { LeagueId } from '../content/leagues/league-id.ts';
import { asRecordList, isRecord } from '../kit/storage.ts';
import { adoptNameLook } from './name-look.ts';
import { getFromService } from './service-call.ts';
import { APP_ID, authById, isStillHere, sessionAuth } from './session.ts';

/** One player's place, as the service computes it. */
export interface LeaderboardRow {
  /** The account's id. */
  id: string;
  name: string;
  /** 1 for the first place; missing for players without points. */
  rank?: number;
  level: number;
  /** Play days in a row. */
  streak: number;
  /** Points that games have awarded; absent counts as 0. */
  xp?: number;
  score: number;
  /** How many badges; the ids of some are in `topBadges`. */
  badges?: number;
  topBadges?: string[];
  flair?: string;
  frame?: string;
}

export interface LeaderboardResult {
  top: LeaderboardRow[];
  /** How many players have a place. */
  total: number;
  /** The signed-in child. */
  me: (LeaderboardRow & { bestStreak?: number }) | null;
  /** The badges that the service holds for the child. */
  badgeList: { id: string }[];
}

export interface LeaderboardOptions {
  league?: LeagueId | 'all';
  classId?: string;
}

/** The best players and the child's own place; null when signed out, or without an answer. */
export async function fetchLeaderboard({
  league = 'all',
  classId,
}: LeaderboardOptions = {}): Promise<LeaderboardResult | null> {
  const auth = sessionAuth();
  if (!auth) return null;
  const { body } = await getFromService('/api/leaderboard', {
    app: APP_ID,
    ...authById(auth),
    ...(league !== 'all' && { league }),
    ...(classId && { classId }),
  });
  if (body?.ok !== true) return null;
  if (isRecord(body.me) && isStillHere(auth)) adoptNameLook(body.me);
  return {
    top: asRecordList(body.top) as unknown as LeaderboardRow[],
    total: Number(body.total) || 0,
    me: isRecord(body.me) ? (body.me as unknown as LeaderboardResult['me']) : null,
    badgeList: asRecordList(body.badgeList) as { id: string }[],
  };
}
