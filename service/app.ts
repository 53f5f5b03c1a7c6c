/** The web service: the calls under /api/, the lines of those who play together, and the built pages where a folder of them is given. */
import cors from '@fastify/cors';
import Fastify, { type FastifyError, type FastifyInstance } from 'fastify';
import { accountCalls } from './accounts.ts';
import { Attempts } from './attempts.ts';
import { Calls } from './calls.ts';
import { classCalls } from './classes.ts';
import { communityCalls } from './community.ts';
import { openDatabase } from './database.ts';
import { leaderboardCalls } from './leaderboard.ts';
import { progressCalls } from './progress.ts';
import { Refusal } from './refusal.ts';
import { openSockets } from './rooms/sockets.ts';
import { serveFolder } from './serve-folder.ts';
import type { Settings } from './settings.ts';
import { supportCalls } from './support.ts';
import { teacherCalls } from './teacher.ts';
import { xpCalls } from './xp.ts';

const FAMILIES = [
  accountCalls,
  progressCalls,
  xpCalls,
  leaderboardCalls,
  classCalls,
  teacherCalls,
  communityCalls,
  supportCalls,
];

/** Where the desktop program's pages come from. */
const SHELL_ORIGIN = 'app://bundle';
/** Where the pages stand on the site. */
const PAGES_BASE = '/play/';

const BODY_BYTES = 64 * 1024;
const REQUEST_MS = 30_000;

/** Builds the service on its database; `pages` is the folder of the built pages. */
export async function buildService(settings: Settings, pages?: string): Promise<FastifyInstance> {
  const server = Fastify({
    bodyLimit: BODY_BYTES,
    requestTimeout: REQUEST_MS,
    trustProxy: (_address, hop) => hop < settings.proxies,
    // A text stays a text, also one that reads like a number.
    ajv: { customOptions: { coerceTypes: false, removeAdditional: false } },
  });
  await server.register(cors, { origin: [settings.siteOrigin, SHELL_ORIGIN] });

  const db = await openDatabase(settings.databaseUrl, settings.databaseToken);
  server.addHook('onClose', async () => db.close());
  // Replies hold children's data, and the address of a GET its credentials.
  server.addHook('onSend', async (request, reply) => {
    if (request.url.startsWith('/api/')) reply.header('cache-control', 'no-store');
  });

  server.setErrorHandler((error: FastifyError | Refusal, request, reply) => {
    if (error instanceof Refusal) {
      return reply.status(error.status).send({ ok: false, error: error.code });
    }
    const status = error.statusCode ?? 500;
    if (status < 500) return reply.status(status).send({ ok: false, error: 'invalid' });
    // The pattern of the address, never the address itself: it may hold a token.
    console.error(`${request.method} ${request.routeOptions.url}:`, error.stack);
    // Without a reply to read, the pages speak of the connection and not of a wrong password.
    return reply.status(500).send();
  });
  server.setNotFoundHandler((_request, reply) =>
    reply.status(404).send({ ok: false, error: 'not-found' }),
  );

  const attempts = new Attempts();
  const calls = new Calls(server, db, settings, attempts);
  for (const family of FAMILIES) family(calls);
  openSockets(server, db, attempts);
  if (pages) {
    const serve = serveFolder(pages, PAGES_BASE);
    server.get('/*', (request, reply) => {
      if (request.url.startsWith('/api/')) return reply.callNotFound();
      reply.hijack();
      serve(request.raw, reply.raw);
    });
  }
  return server;
}
