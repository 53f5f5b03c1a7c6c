/** A worker thread of password-queue.ts. Plain JavaScript, so that it starts without a loader. */
import { scryptSync } from 'node:crypto';
import { parentPort } from 'node:worker_threads';

parentPort.on('message', ({ password, salt, bytes, cost }) => {
  parentPort.postMessage(scryptSync(password, salt, bytes, cost));
});
