import { isRecord, readJson, writeJson } from '../kit/storage.ts';
import type { StorageKey } from '../kit/storage-keys.ts';

interface Upload {
  /** The account that earned it; it is sent under no other. */
  accountId: string;
  /** When it was made, in milliseconds; tells the uploads of a queue apart. */
  at: number;
}

const isUpload = (value: unknown): boolean =>
  isRecord(value) && typeof value.accountId === 'string' && typeof value.at === 'number';

/**
 * Uploads of one kind. They run one at a time, and what fails waits on the device for the next of
 * its kind. An upload is stored before it is sent and taken out when it is answered, each time from
 * the queue as it stands then, so that a closed page or a second one loses nothing.
 */
export class UploadQueue<Entry extends Upload, Answer> {
  private lastTurn: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly key: StorageKey,
    /** How many may wait; the oldest are dropped first. */
    private readonly length: number,
    /** Null when the upload has to wait. */
    private readonly post: (entry: Entry) => Promise<Answer | null>,
  ) {}

  /** Runs a job once all earlier ones have ended. */
  inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
    const turn = this.lastTurn.then(job);
    this.lastTurn = turn.catch(() => {});
    return turn;
  }

  /** Sends what waits, the oldest first, and then a new one; gives the last answer. */
  async send(entry: Entry): Promise<Answer | null> {
    const entries = [...this.load(), entry];
    this.save(entries);
    let lastAnswer: Answer | null = null;
    for (const sent of entries) {
      const answer = await this.post(sent);
      if (answer === null) continue;
      lastAnswer = answer;
      this.save(this.load().filter(({ at }) => at !== sent.at));
    }
    this.save(this.load().slice(-this.length));
    return lastAnswer;
  }

  private load(): Entry[] {
    return readJson(this.key, (stored) => (Array.isArray(stored) ? stored.filter(isUpload) : []));
  }

  private save(entries: readonly Entry[]): void {
    writeJson(this.key, entries);
  }
}
