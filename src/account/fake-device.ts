import { beforeEach, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import { getDeviceId, type SessionRecord, saveSession } from './session.ts';

export const NOW = 1_800_000_000_000;

/** One request as the service would see it; `fields` are its query or its body. */
interface SentCall {
  method: 'GET' | 'POST';
  path: string;
  fields: Record<string, unknown>;
  /** The idempotency key, which reveals a repeated request, if there is one. */
  key?: string;
}

/** An object is a reply with status 200; a string is a body that is not JSON. */
type Answer = object | string | { status: number; body?: object };

/** Storage, clock and web service of a device that was never used; fresh for every test. */
export function fakeDevice() {
  const device = Object.assign(fakeStorage(), {
    sent: [] as SentCall[],
    /** Tests replace this; if it throws, the service is out of reach. */
    answer: async (_call: SentCall): Promise<Answer> => ({ ok: true }),
    json: (key: string): unknown => JSON.parse(device.stored.get(key) ?? 'null'),
    signIn: (changes: Partial<SessionRecord> = {}) =>
      saveSession({
        ...{ id: 'sara', deviceId: getDeviceId(), token: 'key', exp: NOW + 1e9, role: '' },
        ...{ name: 'Sara', classes: [], canRename: true },
        ...changes,
      }),
  });

  async function fetch(address: string, { body, headers }: RequestInit): Promise<Response> {
    const { pathname: path, searchParams } = new URL(address);
    const call: SentCall = body
      ? { method: 'POST', path, fields: JSON.parse(`${body}`) }
      : { method: 'GET', path, fields: Object.fromEntries(searchParams) };
    const key = new Headers(headers).get('idempotency-key');
    if (key) call.key = key;
    device.sent.push(call);
    const answer = await device.answer(call);
    if (typeof answer === 'string') return new Response(answer);
    if (!('status' in answer)) return Response.json(answer);
    const text = answer.body ? JSON.stringify(answer.body) : '';
    return new Response(text, { status: answer.status });
  }

  beforeEach(() => {
    device.sent = [];
    device.answer = async () => ({ ok: true });
    vi.useFakeTimers({ now: NOW });
    vi.stubGlobal('fetch', fetch);
    return () => vi.useRealTimers();
  });
  return device;
}
