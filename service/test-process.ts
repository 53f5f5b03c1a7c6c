/** For tests and measurements: the service in its own process, as `npm run service` starts it. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';

const MAIN = fileURLToPath(new URL('main.ts', import.meta.url));

/** Answers each message with the processor time used so far, in microseconds. */
const TELL_TIME = `process.on('message', () => {
  const { user, system } = process.cpuUsage();
  process.send(user + system);
});
process.channel.unref(); // So that it ends as ever.`;

/** Starts it on a port, or on any free one; `processorMs` tells the processor time used so far. */
export async function startProcess(databaseUrl: string, port = 0) {
  const service = spawn(
    process.execPath,
    ['--import', `data:text/javascript,${encodeURIComponent(TELL_TIME)}`, '--import', 'tsx', MAIN],
    {
      env: { ...process.env, DATABASE_URL: databaseUrl, PORT: `${port}` },
      stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
    },
  );
  const processorMs = async (): Promise<number> => {
    service.send('time');
    const [microseconds] = await once(service, 'message');
    return microseconds / 1000;
  };
  for await (const text of service.stdout!) {
    const address = /http:\S+(?=\/play\/)/.exec(`${text}`)?.[0];
    if (address) return { process: service, address, processorMs };
  }
  throw new Error('The service ended before it listened.');
}
