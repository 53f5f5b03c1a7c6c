/**
 * Derives keys from passwords. Each keeps a processor busy for a sixth of a second, and a school
 * sends hundreds at once. So they wait in line for threads of their own, one for each processor but
 * one: the threads that Node shares also read the files of the pages.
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
  /** The line it waits in, such as an address. Lines take turns, so that none holds up another. */
  line?: string;
  /** Whether its line lets all others go first. */
  yields?: () => boolean;
  /** Whether its line has to wait, even where nobody else does. */
  rests?: () => boolean;
  /** Called right before the work; what it throws is the outcome. */
  begin?: () => void;
}

interface Job extends Turn {
  line: string;
  input: KeyInput;
  resolve: (key: Buffer) => void;
  reject: (error: unknown) => void;
}

/** How soon lines that rest are asked again. */
const REST_MS = 100;

/** Everybody who waits, by line: the one whose turn is next comes first. */
const lines = new Map<string, Job[]>();
const idle: Worker[] = [];
let workers = 0;
let alarm: NodeJS.Timeout | undefined;

/** The key that scrypt derives from a password. */
export const deriveKey = (input: KeyInput, turn: Turn = {}): Promise<Buffer> =>
  new Promise((resolve, reject) => {
    const job = { line: '', ...turn, input, resolve, reject };
    const line = lines.get(job.line);
    if (line) line.push(job);
    else lines.set(job.line, [job]);
    callNext();
  });

function callNext(): void {
  clearTimeout(alarm);
  while (lines.size > 0 && (idle.length > 0 || workers < MOST_WORKERS)) {
    const job = takeNext();
    if (!job) {
      alarm = setTimeout(callNext, REST_MS);
      return;
    }
    try {
      job.begin?.();
      void work(job);
    } catch (error) {
      job.reject(error);
    }
  }
}

function takeNext(): Job | undefined {
  const ready = [...lines.values()].filter(([first]) => !first!.rests?.());
  const line = ready.find(([first]) => !first!.yields?.()) ?? ready[0];
  const job = line?.shift();
  if (!line || !job) return undefined;
  lines.delete(job.line);
  if (line.length > 0) lines.set(job.line, line); // Behind all others.
  return job;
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
    reject(error);
  }
  callSoon();
}

/** Lets the finished job's caller go first: it gives back a try that doesn't count. */
const callSoon = () => void setImmediate(callNext);

function startWorker(): Worker {
  const worker = new Worker(new URL('./password-worker.js', import.meta.url), { execArgv: [] });
  workers += 1;
  // An error ends it; while it is idle, nobody else hears of that.
  worker.on('error', () => {});
  worker.on('exit', () => {
    workers -= 1;
    if (idle.includes(worker)) idle.splice(idle.indexOf(worker), 1);
    callSoon();
  });
  return worker;
}
