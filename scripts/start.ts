/** `npm start`: serves the built pages on this machine and opens them where there is a browser. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import { fileURLToPath } from 'node:url';
import { serveFolder } from './serve-folder.ts';

const FIRST_PORT = Number(process.env.PORT ?? 5250);
/** Taken ports are passed over, up to this one. */
const LAST_PORT = FIRST_PORT + 20;

const pages = fileURLToPath(new URL('../dist', import.meta.url));
const server = createServer(serveFolder(pages, '/play/'));

let port = FIRST_PORT;
const listen = () => server.listen(port, '127.0.0.1');

server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code === 'EADDRINUSE' && port < LAST_PORT) {
    port += 1;
    listen();
  } else {
    console.error(`Bitvale can't be served on port ${port}: ${error.message}`);
    process.exitCode = 1;
  }
});
server.on('listening', () => {
  const address = `http://localhost:${port}/play/`;
  console.log(`Bitvale is at ${address}`);
  openInBrowser(address);
});
listen();

function openInBrowser(url: string): void {
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
  const child = spawn(opener, [url], { stdio: 'ignore', detached: true });
  child.on('error', () => {}); // No browser to open: the printed address is enough.
  child.unref();
}
