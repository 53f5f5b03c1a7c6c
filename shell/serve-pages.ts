import { readFile } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { pagePolicy } from './page-policy.ts';
import { DIST } from './settings.ts';

/** Content types by file extension. */
const MIME: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
  '.ttf': 'font/ttf',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
};

/** Answers a request of the private scheme with a file of the built pages. */
export async function serveBundle(request: Request): Promise<Response> {
  let path: string;
  try {
    path = decodeURIComponent(new URL(request.url).pathname);
  } catch {
    return new Response('Bad request', { status: 400 });
  }
  if (path === '' || path === '/') path = '/index.html';

  // Decoding may have brought new ".." segments, so only the joined path tells where it leads.
  const file = join(DIST, path);
  if (!file.startsWith(DIST + sep)) return new Response('Forbidden', { status: 403 });
  try {
    const content = await readFile(file);
    const type = MIME[extname(file).toLowerCase()] ?? 'application/octet-stream';
    return new Response(content, {
      headers: {
        'Content-Type': type,
        'Access-Control-Allow-Origin': '*',
        'Cache-Control': 'no-cache',
        ...(type === MIME['.html'] && { 'Content-Security-Policy': pagePolicy(`${content}`) }),
      },
    });
  } catch (error) {
    console.error('[app://] failed to serve', path, error);
    return new Response('Not found', { status: 404 });
  }
}
