import { isRecord } from '../kit/storage.ts';
import { SERVICE_BASE_URL } from './session.ts';

/** A child doesn't wait longer for an answer than this. */
const TIME_LIMIT_MS = 20_000;

export interface ServiceReply {
  /** The HTTP status; 0 when the service was not reached. */
  status: number;
  /** Null when there is no reply, or none that can be read. */
  body: Record<string, unknown> | null;
}

/** Whether the service has taken what was sent. */
export const isTaken = ({ status, body }: ServiceReply): boolean =>
  status >= 200 && status <= 299 && body?.ok === true;

export const getFromService = (
  path: string,
  query: Record<string, string | number>,
): Promise<ServiceReply> => {
  const values = Object.entries(query).map(([name, value]) => [name, `${value}`]);
  return call(`${path}?${new URLSearchParams(values)}`, {});
};

export const postToService = (
  path: string,
  fields: object,
  headers: Record<string, string> = {},
): Promise<ServiceReply> =>
  call(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(fields),
  });

/** One request to the web service; it never fails. */
async function call(path: string, request: RequestInit): Promise<ServiceReply> {
  let status = 0;
  try {
    const signal = AbortSignal.timeout(TIME_LIMIT_MS);
    const response = await fetch(SERVICE_BASE_URL + path, { ...request, signal });
    status = response.status;
    const body: unknown = await response.json();
    return { status, body: isRecord(body) ? body : null };
  } catch {
    return { status, body: null };
  }
}
