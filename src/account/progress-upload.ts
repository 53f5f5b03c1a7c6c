import { readText, writeText } from '../kit/storage.ts';
import type { ProgressParts } from '../progress/achievements.ts';
import { isTaken, postToService } from './service-call.ts';
import { APP_ID, currentAccount, getDeviceId, isSignedIn, sessionAuth } from './session.ts';
import { UploadQueue } from './upload-queue.ts';

const QUEUE_KEY = 'bitvale:progress-queue:v1';
const QUEUE_LENGTH = 5;
/** When an upload last succeeded, as decimal text. */
const SENT_KEY = 'bitvale:progress-sent:v1';
const PAUSE_MS = 60_000;

/** The whole progress at one moment, under the account that it belongs to. */
export interface ProgressSnapshot extends ProgressParts {
  accountId: string;
  deviceId: string;
  name: string;
  /** In milliseconds. */
  at: number;
}

/** Null when no account is stored. */
export function progressSnapshot(parts: ProgressParts): ProgressSnapshot | null {
  const account = currentAccount();
  if (!account) return null;
  const { id: accountId, name } = account;
  return { accountId, deviceId: getDeviceId(), name, at: Date.now(), ...parts };
}

/** Whether the service took the snapshot; it goes out only under its own account. */
export async function postProgress(snapshot: ProgressSnapshot): Promise<boolean> {
  const auth = sessionAuth();
  if (auth?.accountId !== snapshot.accountId) return false;
  const { token, exp } = auth;
  const fields = { app: APP_ID, token, exp, ...snapshot };
  return isTaken(await postToService('/api/progress', fields));
}

const queue = new UploadQueue(
  QUEUE_KEY,
  QUEUE_LENGTH,
  async (snapshot: ProgressSnapshot) => (await postProgress(snapshot)) || null,
);

/** A time that lies ahead, from a clock that was set back since, doesn't count. */
function wasJustSent(): boolean {
  const passed = Date.now() - Number(readText(SENT_KEY));
  return passed >= 0 && passed < PAUSE_MS;
}

/**
 * Uploads a snapshot and those that wait. Soon after an upload it is dropped instead: the next one
 * holds everything again.
 */
export const sendProgress = (snapshot: ProgressSnapshot): Promise<void> =>
  queue.inTurn(async () => {
    if (!isSignedIn() || wasJustSent()) return;
    if (await queue.send(snapshot)) writeText(SENT_KEY, `${Date.now()}`);
  });
