/** Starts the service with the built pages: `npm start`, or `npm run service` without a browser. */
import { spawn } from 'node:child_process';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { buildService } from './app.ts';
import { readSettings } from './settings.ts';

const HOST = process.env.HOST || '127.0.0.1';
const FIRST_PORT = Number(process.env.PORT || 5250);
/** Taken ports are passed over, up to this one. */
const LAST_PORT = FIRST_PORT + 20;

const pages = fileURLToPath(new URL('../dist', import.meta.url));
const service = await buildService(readSettings(), pages);

async function listen(port: number): Promise<void> {
  try {
    await service.listen({ host: HOST, port });
  } catch (error) {
    const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    if (isTaken && port < LAST_PORT) return listen(port + 1);
    throw new Error(`Bitvale can't be served on port ${port}`, { cause: error });
  }
}

await listen(FIRST_PORT);
const { port } = service.server.address() as AddressInfo;
const address = `http://localhost:${port}/play/`;
console.log(`Bitvale is at ${address}`);
if (process.argv.includes('--open')) openInBrowser(address);

// Calls that have begun are answered first.
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void service.close());
}

function openInBrowser(url: string): void {
  const opener = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
  const child = spawn(opener, [url], { stdio: 'ignore', detached: true });
  child.on('error', () => {}); // No browser to open: the printed address is enough.
  child.unref();
}
