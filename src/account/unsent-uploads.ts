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
 * Uploads of one kind. An upload is stored on the device as soon as it is made, and removed when it
 * is answered. Each change starts from the queue as stored at that moment, so that a slow service,
 * a closed page or a second page loses nothing.
 */
export class UploadQueue<Entry extends Upload, Answer> {
  private lastTurn: Promise<unknown> = Promise.resolve();
  /** Uploads that don't fit on the device wait here as long as the page is open. */
  private unstored: readonly Entry[] = [];

  constructor(
    private readonly key: StorageKey,
    /** How many may still wait after a try; the oldest are dropped first. */
    private readonly length: number,
    /** Null when the upload has to wait. */
    private readonly post: (entry: Entry) => Promise<Answer | null>,
  ) {}

  /** The uploads that wait, the oldest first. */
  get waiting(): readonly Entry[] {
    return [...this.stored, ...this.unstored];
  }

  /** Adds an upload and drops the waiting ones that it `replaces`. */
  add(entry: Entry, replaces: (waiting: Entry) => boolean = () => false): void {
    this.save([...this.waiting.filter((waiting) => !replaces(waiting)), entry]);
  }

  /** Runs a job once all earlier ones have ended. */
  inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
    const turn = this.lastTurn.then(job);
    this.lastTurn = turn.catch(() => {});
    return turn;
  }

  /** Sends the waiting uploads up to `last` one by one, oldest first; returns the last answer. */
  async send(last: Entry | undefined = this.waiting.at(-1)): Promise<Answer | null> {
    const end = this.waiting.findIndex(({ at }) => at === last?.at) + 1;
    let lastAnswer: Answer | null = null;
    for (const entry of this.waiting.slice(0, end)) {
      lastAnswer = (await this.sendOne(entry)) ?? lastAnswer;
    }
    this.save(this.waiting.slice(-this.length));
    return lastAnswer;
  }

  /** Sends the latest upload before this call returns: the page may be about to close. */
  sendLatest(): void {
    const latest = this.waiting.at(-1);
    if (latest) void this.sendOne(latest);
  }

  private async sendOne(entry: Entry): Promise<Answer | null> {
    const answer = await this.post(entry);
    if (answer !== null) this.save(this.waiting.filter(({ at }) => at !== entry.at));
    return answer;
  }

  private get stored(): Entry[] {
    return readJson(this.key, (stored) => (Array.isArray(stored) ? stored.filter(isUpload) : []));
  }

  private save(entries: readonly Entry[]): void {
    const isStored = writeJson(this.key, entries);
    const known = new Set(this.stored.map(({ at }) => at));
    this.unstored = isStored ? [] : entries.filter(({ at }) => !known.has(at));
  }
}
