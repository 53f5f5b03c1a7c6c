/**
 * How a call is declared: its path, who may make it, its own fields and its answer. The caller's
 * account is looked up from the session before the answer runs, so that no call can forget to; the
 * answer returns the reply's fields, without `ok`.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { type Static, type TObject, type TProperties, Type } from 'typebox';
import type { Database } from './database.ts';
import type { Attempts } from './rate-limits.ts';
import type { Account, Credentials } from './sessions.ts';
import type { Settings } from './settings.ts';

/** The id of a device, an account or a record. */
export const ID = Type.String({ minLength: 1, maxLength: 64 });

/** All of the game's own pages send this; the XP calls don't. */
export const APP = Type.Optional(Type.Literal('bexi'));

const TOKEN = Type.String({ minLength: 1, maxLength: 100 });

const BODY_SESSION = { app: APP, accountId: ID, deviceId: ID, exp: Type.Number(), token: TOKEN };

/** Some calls name the account `accountId`, others `id`. */
const QUERY_SESSION = {
  app: APP,
  accountId: Type.Optional(ID),
  id: Type.Optional(ID),
  deviceId: ID,
  exp: Type.String({ pattern: '^\\d{1,16}$' }),
  token: TOKEN,
};

/** `signedIn`, `approved` or `teacher`. */
type Who = (db: Database, credentials: Credentials) => Promise<Account>;

type Answer<Fields extends TProperties> = (
  account: Account,
  fields: Static<TObject<Fields>> & { deviceId: string },
  request: FastifyRequest,
) => Promise<object> | Promise<void>;

export class Calls {
  constructor(
    readonly server: FastifyInstance,
    readonly db: Database,
    readonly settings: Settings,
    readonly attempts: Attempts,
  ) {}

  get<Fields extends TProperties>(
    path: string,
    who: Who,
    fields: Fields,
    answer: Answer<Fields>,
  ): void {
    const querystring = Type.Object({ ...QUERY_SESSION, ...fields });
    this.server.get(path, { schema: { querystring } }, async (request) => {
      const { accountId, id, ...rest } = request.query as Static<TObject<typeof QUERY_SESSION>>;
      const account = await who(this.db, { ...rest, accountId: accountId ?? id ?? '' });
      return { ok: true, ...(await answer(account, request.query as never, request)) };
    });
  }

  post<Fields extends TProperties>(
    path: string,
    who: Who,
    fields: Fields,
    answer: Answer<Fields>,
    { bodyLimit }: { bodyLimit?: number } = {},
  ): void {
    const schema = { body: Type.Object({ ...BODY_SESSION, ...fields }) };
    this.server.post(path, { schema, bodyLimit }, async (request) => {
      const account = await who(this.db, request.body as Static<TObject<typeof BODY_SESSION>>);
      return { ok: true, ...(await answer(account, request.body as never, request)) };
    });
  }
}
