import { type Client, createClient, type InStatement, type ResultSet } from '@libsql/client';
import { isLocked } from './shared-data.ts';

/** How long the client library itself waits for a lock, which blocks the whole process. */
const BUSY_MS = 5;

/** The connection to a data file, which stays usable when a write finds the file locked. */
export class DataFile {
  private client: Client;

  constructor(private readonly url: string) {
    this.client = this.connect();
  }

  // One connection: its calls end before the next begins, so more would only get in each other's
  // way.
  private connect = (): Client => createClient({ url: this.url, timeout: BUSY_MS, concurrency: 1 });

  execute = (statement: InStatement): Promise<ResultSet> => this.client.execute(statement);

  batch: Client['batch'] = async (statements, mode) => {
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
