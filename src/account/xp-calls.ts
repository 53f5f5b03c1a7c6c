/**
 * The experience points that games award. The service counts them, up to a limit for each day
 * (`service/xp.ts`); the device adds none itself.
 */
import { isRecord, readText, writeText } from '../kit/storage.ts';
import { getFromService, isTaken, postToService } from './service-call.ts';
import { authById, isStillHere, sessionAuth } from './session.ts';
import { UploadQueue } from './unsent-uploads.ts';

/** The last total from the service, as decimal text. */
const TOTAL_KEY = 'bitvale:xp:total';
const QUEUE_KEY = 'bitvale:xp:queue';
const QUEUE_LENGTH = 30;

/** Sent to the window with the total as its detail, each time one is stored. */
export const XP_EVENT = 'bexi:xp';

export interface XpQueueEntry {
  accountId: string;
  game: string;
  xp: number;
  /** When it was awarded, in milliseconds. */
  at: number;
}

export interface XpAwardResult {
  ok?: true;
  /** The account's new total. */
  xp: number;
  /** What this award added to it. */
  gained: number;
  today: number;
  cap: number;
}

export interface XpSummary {
  ok: true;
  xp: number;
  byGame: Record<string, number>;
  /** The account's place; absent when it has none. */
  rank?: number;
}

export const getXpTotal = (): number => Number(readText(TOTAL_KEY)) || 0;

export function setXpTotal(total: number): void {
  writeText(TOTAL_KEY, `${total}`);
  announceXpTotal(total);
}

/** Set while storing a total that a page has asked for: it gives nobody a reason to ask again. */
let isAnswer = false;

export function announceXpTotal(total = getXpTotal()): void {
  if (typeof window === 'undefined') return;
  window.dispatchEvent(new CustomEvent(XP_EVENT, { detail: total }));
}

/** Calls back when a game has awarded points, but not for a total that was only asked for. */
export function onXpAward(listener: () => void): () => void {
  const hear = () => {
    if (!isAnswer) listener();
  };
  window.addEventListener(XP_EVENT, hear);
  return () => window.removeEventListener(XP_EVENT, hear);
}

async function postXp({ accountId, game, xp, at }: XpQueueEntry): Promise<XpAwardResult | null> {
  const auth = sessionAuth();
  if (auth?.accountId !== accountId) return null;
  // If its answer was lost, the service recognises by this key an award it has already counted.
  const headers = { 'Idempotency-Key': `${at}` };
  const reply = await postToService('/api/games/xp', { ...auth, game, xp }, { headers });
  // The service will never take this one.
  if (reply.status === 400) return { xp: getXpTotal(), gained: 0, today: 0, cap: 0 };
  return isTaken(reply) ? (reply.body as unknown as XpAwardResult) : null;
}

const queue = new UploadQueue(QUEUE_KEY, QUEUE_LENGTH, async (entry: XpQueueEntry) => {
  const answer = await postXp(entry);
  if (answer && isStillHere(entry)) setXpTotal(answer.xp);
  return answer;
});

let lastAwardAt = 0;

/** Sends an award and those that wait. Null when signed out, or when the awards have to wait. */
export async function awardXp(game: string, xp: number): Promise<XpAwardResult | null> {
  const auth = sessionAuth();
  if (!auth || !(xp > 0)) return null;
  lastAwardAt = Math.max(Date.now(), lastAwardAt + 1); // No two awards have the same time.
  const entry = { accountId: auth.accountId, game, xp: Math.floor(xp), at: lastAwardAt };
  queue.add(entry);
  return queue.inTurn(() => queue.send(entry));
}

/** Sends the awards that had to wait, if there are some. */
export async function uploadXp(): Promise<void> {
  if (queue.waiting.length > 0) await queue.inTurn(() => queue.send());
}

/** The account's points; null when signed out, or without an answer. */
export async function fetchXp(): Promise<XpSummary | null> {
  const auth = sessionAuth();
  if (!auth) return null;
  const { body } = await getFromService('/api/games/xp', authById(auth));
  if (body?.ok !== true) return null;
  const xp = Number(body.xp) || 0;
  if (isStillHere(auth)) {
    isAnswer = true;
    setXpTotal(xp);
    isAnswer = false;
  }
  return {
    ok: true,
    xp,
    byGame: isRecord(body.byGame) ? (body.byGame as Record<string, number>) : {},
    ...(typeof body.rank === 'number' && { rank: body.rank }),
  };
}
