import { Refusal } from './refusal.ts';

const WINDOW_MS = 10 * 60_000;

/** What may be tried how often in ten minutes. A whole school can share one address. */
const LIMITS = {
  /** Passwords tried for one account. */
  account: 10,
  /** Failed sign-ins, and registrations, from one network address. */
  address: 200,
  /** Class codes tried by one account. */
  code: 20,
} as const;

/** Counts tries, in memory: a restart forgives. */
export class Attempts {
  private counts = new Map<string, number>();
  private endsAt = 0;

  /** Counts one try before its outcome is known, so that many at once gain nothing. */
  take(kind: keyof typeof LIMITS, who: string): void {
    const now = Date.now();
    if (now >= this.endsAt) {
      this.counts.clear();
      this.endsAt = now + WINDOW_MS;
    }
    const key = `${kind} ${who}`;
    const count = (this.counts.get(key) ?? 0) + 1;
    if (count > LIMITS[kind]) throw new Refusal('rate');
    this.counts.set(key, count);
  }

  /** A try that succeeded doesn't count. */
  giveBack(kind: keyof typeof LIMITS, who: string): void {
    const key = `${kind} ${who}`;
    this.counts.set(key, Math.max(0, (this.counts.get(key) ?? 0) - 1));
  }
}
