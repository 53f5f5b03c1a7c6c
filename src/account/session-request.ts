/** Requests of the classroom and community screens, which carry the session. They never fail. */
import { getFromService, postToService, type ServiceReply } from './service-call.ts';
import { APP_ID, type SessionAuth, sessionAuth } from './session.ts';

/** Why the service refuses a call, as far as the classroom screens tell it. */
const CLASS_REFUSALS = [
  'no-class',
  'own-class',
  'full',
  'not-teacher',
  'not-found',
  'no-user',
  'limit',
  'invalid',
] as const;

export type ServiceError = (typeof CLASS_REFUSALS)[number] | 'auth' | 'network';

/** Why it refuses one, as far as the screens of shared codes and comments tell it. */
const COMMUNITY_REFUSALS: readonly ServiceError[] = [
  'not-teacher',
  'not-found',
  'limit',
  'invalid',
];

/** The service's whole reply, or a code that the screens have a text for. */
export type ServiceResult<Data = object> =
  { ok: true; data: Data } | { ok: false; error: ServiceError };

const mapError =
  (told: readonly ServiceError[]) =>
  (code: unknown): ServiceError =>
    code === 'device' || code === 'disabled'
      ? 'auth'
      : (told.find((refusal) => refusal === code) ?? 'network');

export const mapServiceError = mapError(CLASS_REFUSALS);
export const mapCommunityError = mapError(COMMUNITY_REFUSALS);

async function request<Data>(
  send: (auth: SessionAuth & { app: string }) => Promise<ServiceReply>,
  errorOf: (code: unknown) => ServiceError,
): Promise<ServiceResult<Data>> {
  const auth = sessionAuth();
  if (!auth) return { ok: false, error: 'auth' };
  const { body } = await send({ app: APP_ID, ...auth });
  return body?.ok === true
    ? { ok: true, data: body as Data }
    : { ok: false, error: errorOf(body?.error) };
}

export const getWithSession = <Data>(path: string, params: Record<string, string> = {}) =>
  request<Data>((auth) => getFromService(path, { ...auth, ...params }), mapServiceError);

export const postWithSession = <Data>(path: string, fields: object) =>
  request<Data>((auth) => postToService(path, { ...auth, ...fields }), mapServiceError);

export const communityRequest = <Data>(
  method: 'GET' | 'POST',
  path: string,
  params: Record<string, string | boolean> = {},
) =>
  request<Data>(
    (auth) =>
      method === 'GET'
        ? getFromService(path, { ...auth, ...params })
        : postToService(path, { ...auth, ...params }),
    mapCommunityError,
  );
