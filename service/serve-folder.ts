import { readFile, stat } from 'node:fs/promises';
import { createServer, type IncomingMessage, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, sep } from 'node:path';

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

/** The packed forms that the build lays beside a file, the smallest first. */
const PACKED = [
  { encoding: 'br', ending: '.br' },
  { encoding: 'gzip', ending: '.gz' },
];

const PROTECTION = new Map([
  ['x-content-type-options', 'nosniff'],
  ['referrer-policy', 'same-origin'],
  // The pages may show each other in frames, as for printing.
  ['x-frame-options', 'SAMEORIGIN'],
]);

const accepts = ({ headers }: IncomingMessage, name: 'accept' | 'accept-encoding', what: string) =>
  headers[name]?.includes(what) ?? false;

const find = (file: string) => stat(file).catch(() => undefined);

/** The form of a file that the caller gets: packed, where there is such a one and it can read it. */
async function formFor(request: IncomingMessage, file: string) {
  for (const { encoding, ending } of PACKED) {
    if (!accepts(request, 'accept-encoding', encoding)) continue;
    if (await find(file + ending)) return { form: file + ending, encoding };
  }
  return { form: file };
}

/** Answers requests below `base` with the files of a folder; a folder path gives its index.html. */
export function serveFolder(folder: string, base: string): RequestListener {
  return async (request, response) => {
    response.setHeaders(PROTECTION);
    const refuse = (status: number, text: string) => {
      response.writeHead(status, { 'content-type': 'text/plain; charset=utf-8' }).end(text);
    };
    const redirect = (location: string) => void response.writeHead(302, { location }).end();

    const sendFile = async (status: number, file: string) => {
      const { form, encoding } = await formFor(request, file);
      const { mtimeMs, size } = await stat(form);
      const etag = `"${mtimeMs.toString(36)}-${size.toString(36)}"`;
      const headers = {
        'content-type': CONTENT_TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream',
        // The build names these files after what is in them.
        'cache-control': file.startsWith(join(folder, 'assets'))
          ? 'max-age=31536000, immutable'
          : 'no-cache',
        vary: 'accept-encoding',
        etag,
        ...(encoding && { 'content-encoding': encoding }),
      };
      if (status === 200 && request.headers['if-none-match']?.includes(etag)) {
        response.writeHead(304, headers).end();
        return;
      }
      const body = await readFile(form);
      response.writeHead(status, { ...headers, 'content-length': body.length }).end(body);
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
    const found = await find(file);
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
