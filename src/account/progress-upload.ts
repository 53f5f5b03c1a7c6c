import { readText, writeText } from '../kit/storage.ts';
import type { ProgressParts } from '../progress/achievements.ts';
import { isTaken, postToService } from './service-call.ts';
import {
  APP_ID,
  currentAccount,
  getDeviceId,
  isSignedIn,
  isStillHere,
  sessionAuth,
} from './session.ts';
import { UploadQueue } from './unsent-uploads.ts';
import { uploadXp } from './xp-calls.ts';

const QUEUE_KEY = 'bitvale:progress-queue:v1';
/** How many uploads may wait on the device. */
const QUEUE_LENGTH = 5;
/** When an upload last succeeded, as decimal text. */
const SENT_KEY = 'bitvale:progress-sent:v1';
/** The least time between two uploads. */
const PAUSE_MS = 60_000;

/** The whole progress at one moment, under the account that it belongs to. */
export interface ProgressSnapshot extends ProgressParts {
  accountId: string;
  deviceId: string;
  name: string;
  /** When it was made, in milliseconds. */
  at: number;
}

/** The snapshot of this moment; null when no account is stored. */
export function progressSnapshot(parts: ProgressParts): ProgressSnapshot | null {
  const account = currentAccount();
  if (!account) return null;
  const { id: accountId, name } = account;
  return { accountId, deviceId: getDeviceId(), name, at: Date.now(), ...parts };
}

/** True when the service took the snapshot. It is sent only under its own account. */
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

const lastSent = (): number => Number(readText(SENT_KEY)) || 0;

/** A last upload in the future doesn't count: the clock was set back since. */
function pauseLeft(): number {
  const passed = Date.now() - lastSent();
  return passed >= 0 ? Math.max(0, PAUSE_MS - passed) : 0;
}

/** Uploads a snapshot and those that wait, as soon as the last upload is a minute old. */
export async function sendProgress(snapshot: ProgressSnapshot): Promise<void> {
  if (!isSignedIn()) return;
  const isPaused = pauseLeft() > 0;
  // Each snapshot holds everything, so the latest one made during the pause is enough.
  queue.add(
    snapshot,
    ({ accountId, at }) => isPaused && accountId === snapshot.accountId && at > lastSent(),
  );
  await uploadProgress();
}

let pause: ReturnType<typeof setTimeout> | undefined;

const uploadProgress = (): Promise<void> =>
  queue.inTurn(async () => {
    clearTimeout(pause);
    const auth = sessionAuth();
    if (!auth || queue.waiting.length === 0) return;
    const left = pauseLeft();
    if (left > 0) pause = setTimeout(uploadProgress, left);
    else if ((await queue.send()) && isStillHere(auth)) writeText(SENT_KEY, `${Date.now()}`);
  });

/** Uploads the latest progress of a child who leaves: the request is sent before this returns. */
export const sendLatestProgress = (): void => queue.sendLatest();

/** Sends what the child has won and earned while nothing could be sent. */
export function uploadWaiting(): void {
  void uploadProgress();
  void uploadXp();
}

/** While the page is open, sends what waits when it can, at the latest when the page closes. */
export function keepUploading(): () => void {
  const end = new AbortController();
  const { signal } = end;
  uploadWaiting();
  window.addEventListener('online', uploadWaiting, { signal });
  // Tablets may end a hidden page without any further event.
  document.addEventListener('visibilitychange', () => document.hidden && sendLatestProgress(), {
    signal,
  });
  return () => end.abort();
}
