import { setTimeout } from 'node:timers/promises';
import { type Client, createClient, type InStatement, type ResultSet } from '@libsql/client';

/** How long a call waits for another process that writes to the same file. */
const PATIENCE_MS = 10_000;
/** In between, all other calls go on. */
const PAUSE_MS = 25;
/** While the client library itself waits, the whole process stands still. */
const BUSY_MS = 5;

/** What reads, and so never waits for a writer, and what SQLite runs in no transaction. */
const OUTSIDE_TRANSACTIONS = /^\s*(SELECT|PRAGMA|VACUUM)\b/i;

/** A data file, to which other processes write too: what finds it locked tries again. */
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

  /** Writes go one after the other, so that a single one asks for the lock. */
  batch: Client['batch'] = (statements, mode) => {
    const end = performance.now() + PATIENCE_MS;
    const write = this.lastWrite.then(() => untilFree(() => this.write(statements, mode), end));
    this.lastWrite = write.catch(() => {});
    return write;
  };

  private write: Client['batch'] = async (statements, mode) => {
    const { client } = this;
    // Asked for in this way, a lock that isn't free leaves nothing open.
    await client.executeMultiple('BEGIN IMMEDIATE; ROLLBACK');
    try {
      return await client.batch(statements, mode);
    } catch (error) {
      if (isLocked(error)) {
        // Here the statement that met the lock stays open, and a connection with an open statement
        // commits nothing any more.
        this.client = this.connect();
        setImmediate(() => client.close()); // What has begun on it ends before.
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

/** Makes a call again for as long as it finds the data locked and its time isn't up. */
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
