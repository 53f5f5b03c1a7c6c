/** The child's conversation with the support staff. */
import { asRecordList } from '../kit/storage.ts';
import { getFromService, postToService } from './service-call.ts';
import { APP_ID, authById, sessionAuth } from './session.ts';

export interface SupportMessage {
  id: string | number;
  /** "admin" for the staff; anything else is the child. */
  from: string;
  text: string;
  /** In milliseconds, or as a date text. */
  at: number | string;
}

export type SupportError = 'session' | 'limit' | 'refused' | 'network';

const threadOf = (value: unknown): SupportMessage[] =>
  asRecordList(value) as unknown as SupportMessage[];

/** Null when signed out, or without an answer. */
export async function loadSupportThread(): Promise<SupportMessage[] | null> {
  const auth = sessionAuth();
  if (!auth) return null;
  const { body } = await getFromService('/api/account/support', {
    app: APP_ID,
    ...authById(auth),
  });
  return body?.ok === true ? threadOf(body.thread) : null;
}

/** Sends a message as it was typed; the whole conversation comes back. */
export async function sendSupportMessage(text: string): Promise<SupportMessage[] | SupportError> {
  const auth = sessionAuth();
  if (!auth) return 'session';
  const { body } = await postToService('/api/account/support', { app: APP_ID, ...auth, text });
  if (!body) return 'network';
  if (body.ok === true) return threadOf(body.thread);
  return body.error === 'limit' ? 'limit' : 'refused';
}
