import { setTimeout } from 'node:timers/promises';
import { type Client, createClient, type InStatement, type ResultSet } from '@libsql/client';

/** How long a call waits for another process that writes to the same file. */
const PATIENCE_MS = 10_000;
/** The pause between two tries, during which all other calls go on. */
const PAUSE_MS = 25;
/** How long the client library itself waits for a lock, which blocks the whole process. */
const BUSY_MS = 5;

/** What only reads, so never waits for a writer, and what SQLite runs outside transactions. */
const OUTSIDE_TRANSACTIONS = /^\s*(SELECT|PRAGMA|VACUUM)\b/i;

/** A data file that other processes write to as well: a call that finds it locked tries again. */
export class DataFile implements Pick<Client, 'execute' | 'batch' | 'close'> {
  private client: Client;
  private lastWrite: Promise<unknown> = Promise.resolve();

  constructor(private readonly url: string) {
    this.client = this.connect();
  }

  // One connection: its calls end before the next begins, so more would only get in each other's
  // way.
  private connect = (): Client => createClient({ url: this.url, timeout: BUSY_MS, concurrency: 1 });

  async execute(statement: InStatement): Promise<ResultSet> {
    const isOutside = OUTSIDE_TRANSACTIONS.test(
      typeof statement === 'string' ? statement : statement.sql,
    );
    if (isOutside) return untilFree(() => this.client.execute(statement));
    const [result] = await this.batch([statement], 'write');
    return result!;
  }

  /** Writes run one after another, so that only one at a time asks for the lock. */
  batch: Client['batch'] = (statements, mode) => {
    const end = performance.now() + PATIENCE_MS;
    const write = this.lastWrite.then(() => untilFree(() => this.write(statements, mode), end));
    this.lastWrite = write.catch(() => {});
    return write;
  };

  private write: Client['batch'] = async (statements, mode) => {
    const { client } = this;
    // If the lock isn't free, asking for it this way leaves no statement open.
    await client.executeMultiple('BEGIN IMMEDIATE; ROLLBACK');
    try {
      return await client.batch(statements, mode);
    } catch (error) {
      if (isLocked(error)) {
        // The statement that met the lock stays open here, and a connection with an open statement
        // can no longer commit.
        this.client = this.connect();
        setImmediate(() => client.close()); // What has begun on it ends first.
      }
      throw error;
    }
  };

  close(): void {
    this.client.close();
  }
}

const isLocked = (error: unknown): boolean =>
  `${(error as { code?: unknown }).code}`.startsWith('SQLITE_BUSY');

/** Repeats a call while it finds the data locked and its time isn't up. */
async function untilFree<Result>(
  call: () => Promise<Result>,
  end = performance.now() + PATIENCE_MS,
): Promise<Result> {
  for (;;) {
    try {
      return await call();
    } catch (error) {
      if (!isLocked(error) || performance.now() > end) throw error;
    }
    await setTimeout(PAUSE_MS);
  }
}
