import { readFile, stat } from 'node:fs/promises';
import { createServer, type IncomingMessage, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.webmanifest': 'application/manifest+json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
  '.xml': 'application/xml; charset=utf-8',
};

/** What is packed already gains nothing by it. */
const PACKED = ['.png', '.woff2'];
const pack = promisify(gzip);

const accepts = ({ headers }: IncomingMessage, name: 'accept' | 'accept-encoding', what: string) =>
  headers[name]?.includes(what) ?? false;

/** Answers requests below `base` with the files of a folder; a folder path gives its index.html. */
export function serveFolder(folder: string, base: string): RequestListener {
  return async (request, response) => {
    const refuse = (status: number, text: string) => {
      response.writeHead(status, { 'content-type': 'text/plain; charset=utf-8' }).end(text);
    };
    const redirect = (location: string) => void response.writeHead(302, { location }).end();

    const sendFile = async (status: number, file: string) => {
      const type = extname(file).toLowerCase();
      const packs = !PACKED.includes(type) && accepts(request, 'accept-encoding', 'gzip');
      const bytes = await readFile(file);
      const body = packs ? await pack(bytes) : bytes;
      response.writeHead(status, {
        'content-type': CONTENT_TYPES[type] ?? 'application/octet-stream',
        // The build names these files after what is in them.
        'cache-control': file.startsWith(join(folder, 'assets'))
          ? 'max-age=31536000, immutable'
          : 'no-cache',
        vary: 'accept-encoding',
        ...(packs && { 'content-encoding': 'gzip' }),
      });
      response.end(body);
    };
    const send = (status: number, file: string) =>
      sendFile(status, file).catch(() => refuse(404, 'Not found'));

    let url: URL;
    let path: string;
    try {
      url = new URL(request.url ?? '/', 'http://localhost');
      path = decodeURIComponent(url.pathname);
    } catch {
      return refuse(400, 'Bad request');
    }
    if (path !== base && (path === '/' || `${path}/` === base)) return redirect(base);
    if (!path.startsWith(base)) return refuse(404, 'Not found');
    const file = join(folder, path.slice(base.length), path.endsWith('/') ? 'index.html' : '');
    if (!file.startsWith(folder + sep)) return refuse(403, 'Forbidden');
    const found = await stat(file).catch(() => undefined);
    if (found?.isDirectory()) return redirect(`${url.pathname}/${url.search}`);
    if (found) return send(200, file);
    // A mistyped address shows the start page, as it does from the offline cache.
    if (accepts(request, 'accept', 'text/html')) return send(404, join(folder, 'index.html'));
    refuse(404, 'Not found');
  };
}

/** Serves a folder to this machine alone, on a free port; gives the address and what stops it. */
export async function startFolderServer(folder: string, base: string) {
  const server = createServer(serveFolder(folder, base));
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  const stop = () => {
    server.closeAllConnections();
    server.close();
  };
  return { address: `http://127.0.0.1:${port}${base}`, stop };
}
