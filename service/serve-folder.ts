import { join } from 'node:path';
import serveFiles from '@fastify/static';
import Fastify, { type FastifyInstance } from 'fastify';

const PROTECTION = {
  'x-content-type-options': 'nosniff',
  'referrer-policy': 'same-origin',
  // The pages may show each other in frames, for example to print.
  'x-frame-options': 'SAMEORIGIN',
};

/** Answers requests below `base` with the files of a folder; a folder path gives its index.html. */
export async function serveFolder(
  server: FastifyInstance,
  folder: string,
  base: string,
): Promise<void> {
  const named = join(folder, 'assets');
  await server.register(
    async (site) => {
      await site.register(serveFiles, {
        root: folder,
        // The build puts compressed copies beside the files.
        preCompressed: true,
        redirect: true,
        cacheControl: false,
        setHeaders(reply, file) {
          // The names of these files contain a hash of their content.
          const isNamed = file.startsWith(named);
          reply.headers({
            ...PROTECTION,
            'cache-control': isNamed ? 'max-age=31536000, immutable' : 'no-cache',
          });
        },
      });
      site.setNotFoundHandler((request, reply) => {
        reply.status(404);
        // A mistyped address shows the start page, as it does from the offline cache.
        if (!request.headers.accept?.includes('text/html')) return reply.send('Not found');
        return reply.sendFile('index.html', { etag: false, lastModified: false });
      });
    },
    { prefix: base },
  );
}

/** Serves a folder to this machine alone, on a free port; returns the address and a way to stop. */
export async function startFolderServer(folder: string, base: string) {
  const server = Fastify({ forceCloseConnections: true });
  await serveFolder(server, folder, base);
  const address = await server.listen({ host: '127.0.0.1', port: 0 });
  return { address: address + base, stop: () => server.close() };
}
