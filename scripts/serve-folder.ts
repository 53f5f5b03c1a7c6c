import { readFile, stat } from 'node:fs/promises';
import type { RequestListener } from 'node:http';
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

/** Answers requests below `base` with the files of a folder; a folder path gives its index.html. */
export function serveFolder(folder: string, base: string): RequestListener {
  return async (request, response) => {
    const refuse = (status: number, text: string) => {
      response.writeHead(status, { 'content-type': 'text/plain; charset=utf-8' }).end(text);
    };
    const redirect = (location: string) => void response.writeHead(302, { location }).end();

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
    try {
      if ((await stat(file)).isDirectory()) return redirect(`${url.pathname}/${url.search}`);
      const bytes = await readFile(file);
      response.writeHead(200, {
        'content-type': CONTENT_TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream',
        'cache-control': 'no-cache',
      });
      response.end(bytes);
    } catch {
      refuse(404, 'Not found');
    }
  };
}
