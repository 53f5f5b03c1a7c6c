/** Requests of the classroom and community screens, which carry the session. They never fail. */
import { getFromService, postToService, type ServiceReply } from './service-call.ts';
import { APP_ID, type SessionAuth, sessionAuth } from './session.ts';

/** The service's refusals that the classroom screens tell apart. */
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

/** The refusals that the screens of shared codes and comments tell apart. */
const COMMUNITY_REFUSALS: readonly ServiceError[] = [
  'not-teacher',
  'not-found',
  'limit',
  'invalid',
];

/** The service's whole reply, or a code that the screens have a text for. */
export type ServiceResult<Data = object, Failure = ServiceError> =
  { ok: true; data: Data } | { ok: false; error: Failure };

const mapError =
  (told: readonly ServiceError[]) =>
  (code: unknown): ServiceError =>
    code === 'device' || code === 'disabled'
      ? 'auth'
      : (told.find((refusal) => refusal === code) ?? 'network');

export const mapServiceError = mapError(CLASS_REFUSALS);
export const mapCommunityError = mapError(COMMUNITY_REFUSALS);

async function request<Data, Failure extends string = ServiceError>(
  send: (auth: SessionAuth & { app: string }) => Promise<ServiceReply>,
  errorOf: (code: unknown) => Failure | ServiceError,
): Promise<ServiceResult<Data, Failure | ServiceError>> {
  const auth = sessionAuth();
  if (!auth) return { ok: false, error: 'auth' };
  const { body } = await send({ app: APP_ID, ...auth });
  return body?.ok === true
    ? { ok: true, data: body as Data }
    : { ok: false, error: errorOf(body?.error) };
}

/** Fills the gaps in a reply's data, so that no screen meets a missing list or record. */
export async function reading<Data, Sound>(
  call: Promise<ServiceResult<Data>>,
  read: (data: Data) => Sound,
): Promise<ServiceResult<Sound>> {
  const result = await call;
  return result.ok ? { ok: true, data: read(result.data) } : result;
}

export const getWithSession = <Data>(path: string, params: Record<string, string> = {}) =>
  request<Data>((auth) => getFromService(path, { ...auth, ...params }), mapServiceError);

export const postWithSession = <Data>(path: string, fields: object) =>
  request<Data>((auth) => postToService(path, { ...auth, ...fields }), mapServiceError);

/** Like `postWithSession`, but reports too many attempts as "rate" instead of "network". */
export const postLimited = <Data>(path: string, fields: object) =>
  request<Data, 'rate'>(
    (auth) => postToService(path, { ...auth, ...fields }),
    (code) => (code === 'rate' ? code : mapServiceError(code)),
  );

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
