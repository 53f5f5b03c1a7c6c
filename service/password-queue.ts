/**
 * Where passwords are worked on. Each takes a processor for a sixth of a second, and a school sends
 * hundreds at once. So they wait in line for threads of their own, one for each processor but one:
 * the threads that Node shares also read the files of the pages.
 */
import type { ScryptOptions } from 'node:crypto';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

const MOST_WORKERS = Math.max(1, availableParallelism() - 1);

interface KeyInput {
  password: string;
  salt: Uint8Array;
  bytes: number;
  cost: ScryptOptions;
}

/** What is decided only when a password's turn comes, which can be long after it was sent. */
export interface Turn {
  /** Whether it lets those behind it go first. */
  yields?: () => boolean;
  /** Called right before the work; what it throws is the outcome. */
  begin?: () => void;
}

interface Job extends Turn {
  input: KeyInput;
  resolve: (key: Buffer) => void;
  reject: (error: unknown) => void;
}

const line: Job[] = [];
const idle: Worker[] = [];
let workers = 0;

/** The key that scrypt makes of a password. */
export const deriveKey = (input: KeyInput, turn: Turn = {}): Promise<Buffer> =>
  new Promise((resolve, reject) => {
    line.push({ ...turn, input, resolve, reject });
    callNext();
  });

function callNext(): void {
  while (line.length > 0 && (idle.length > 0 || workers < MOST_WORKERS)) {
    const first = line.findIndex((job) => !job.yields?.());
    const [job] = line.splice(Math.max(0, first), 1);
    try {
      job!.begin?.();
      void work(job!);
    } catch (error) {
      job!.reject(error);
    }
  }
}

async function work({ input, resolve, reject }: Job): Promise<void> {
  try {
    const worker = idle.pop() ?? startWorker();
    worker.ref();
    worker.postMessage(input);
    const [key] = await once(worker, 'message');
    resolve(Buffer.from(key));
    worker.unref(); // An idle one doesn't keep the process from ending.
    idle.push(worker);
  } catch (error) {
    workers -= 1; // It has ended.
    reject(error);
  }
  // Whoever waited for this one goes on first: a try that doesn't count is given back by then.
  setImmediate(callNext);
}

function startWorker(): Worker {
  workers += 1;
  return new Worker(new URL('./password-worker.js', import.meta.url), { execArgv: [] });
}
