import { setTimeout } from 'node:timers/promises';
import type { Client, InStatement, ResultSet } from '@libsql/client';

/** How long a call waits while the data is locked. */
const PATIENCE_MS = 10_000;
/** A write that has waited longer than this for its turn is given up: nobody waits for it any more. */
export const LONGEST_WAIT_MS = 30_000;
/** The pause between two tries, during which all other calls go on. */
const PAUSE_MS = 25;

/** What only reads, so never waits for a writer, and what SQLite runs outside transactions. */
const OUTSIDE_TRANSACTIONS = /^\s*(SELECT|PRAGMA|VACUUM)\b/i;

type Source = Pick<Client, 'execute' | 'batch' | 'close'>;

/**
 * A file or server that other processes write to as well: a call that finds it locked tries again.
 */
export class SharedData implements Source {
  private lastWrite: Promise<unknown> = Promise.resolve();

  constructor(private readonly source: Source) {}

  async execute(statement: InStatement): Promise<ResultSet> {
    const isOutside = OUTSIDE_TRANSACTIONS.test(
      typeof statement === 'string' ? statement : statement.sql,
    );
    if (isOutside) return untilFree(() => this.source.execute(statement));
    const [result] = await this.batch([statement], 'write');
    return result!;
  }

  /**
   * Writes run one after another, so that only one at a time asks for the lock. A libSQL server that
   * gets many at once may stop taking any (tursodatabase/libsql#1195).
   */
  batch: Client['batch'] = (statements, mode) => {
    const start = performance.now();
    const write = this.lastWrite.then(() => {
      if (performance.now() - start > LONGEST_WAIT_MS) throw new Error('The database is too slow');
      return untilFree(() => this.source.batch(statements, mode), start + PATIENCE_MS);
    });
    this.lastWrite = write.catch(() => {});
    return write;
  };

  close(): void {
    this.source.close();
  }
}

export const isLocked = (error: unknown): boolean =>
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
