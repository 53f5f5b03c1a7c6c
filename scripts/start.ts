/** `npm start`: serves the built pages on this machine and opens them where there is a browser. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import { fileURLToPath } from 'node:url';
import { serveFolder } from './serve-folder.ts';

const port = Number(process.env.PORT ?? 5250);
const address = `http://localhost:${port}/play/`;
const pages = fileURLToPath(new URL('../dist', import.meta.url));

createServer(serveFolder(pages, '/play/')).listen(port, '127.0.0.1', () => {
  console.log(`Bitvale is at ${address}`);
  openInBrowser(address);
});

function openInBrowser(url: string): void {
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
  const child = spawn(opener, [url], { stdio: 'ignore', detached: true });
  child.on('error', () => {}); // No browser to open: the printed address is enough.
  child.unref();
}
