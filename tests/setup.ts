import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import type { TestProject } from 'vitest/node';
import { serveFolder } from '../scripts/serve-folder.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    /** Address of the built pages, served under the site's base. */
    site: string;
    /** Address of the built workbench. */
    workbench: string;
  }
}

const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));

async function start(folder: string, base: string) {
  const server = createServer(serveFolder(folder, base));
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  return { server, address: `http://127.0.0.1:${port}${base}` };
}

/** Builds the workbench and serves it and the built pages for the browser tests. */
export default async function setup(project: TestProject) {
  await build({ configFile: path('workbench/vite.config.ts'), logLevel: 'warn' });
  const site = await start(path('../dist'), '/play/');
  const workbench = await start(path('../.cache/workbench'), '/');
  project.provide('site', site.address);
  project.provide('workbench', workbench.address);
  return () => {
    for (const { server } of [site, workbench]) {
      server.closeAllConnections();
      server.close();
    }
  };
}
