import { isIPv6 } from 'node:net';
import { Refusal } from './refusal.ts';

const MINUTE_MS = 60_000;
const DAY_MINUTES = 24 * 60;

/** How much may be tried within how many minutes. */
const LIMITS = [
  /** Passwords for one account. A day's worth makes guessing four digits a matter of months. */
  { kind: 'account', most: 10, minutes: 10 },
  { kind: 'account', most: 100, minutes: DAY_MINUTES },
  /** Failed sign-ins, and registrations, from one network address: a whole school can share it. */
  { kind: 'address', most: 200, minutes: 10 },
  { kind: 'address', most: 2000, minutes: DAY_MINUTES },
  /** Class codes by one account. */
  { kind: 'code', most: 20, minutes: 10 },
] as const;

type Kind = (typeof LIMITS)[number]['kind'];

/** Counts tries, in memory: a restart forgives. */
export class Attempts {
  private readonly windows = LIMITS.map((limit) => ({
    ...limit,
    endsAt: 0,
    counts: new Map<string, number>(),
  }));

  /** Counts one try before its outcome is known, so that many at once gain nothing. */
  take(kind: Kind, who: string): void {
    const now = Date.now();
    const windows = this.windows.filter((window) => window.kind === kind);
    for (const window of windows) {
      if (now < window.endsAt) continue;
      window.counts.clear();
      window.endsAt = now + window.minutes * MINUTE_MS;
    }
    if (windows.some(({ counts, most }) => (counts.get(who) ?? 0) >= most)) {
      throw new Refusal('rate');
    }
    for (const { counts } of windows) counts.set(who, (counts.get(who) ?? 0) + 1);
  }

  /** A try that succeeded doesn't count. */
  giveBack(kind: Kind, who: string): void {
    for (const { kind: counted, counts } of this.windows) {
      if (counted === kind) counts.set(who, Math.max(0, (counts.get(who) ?? 0) - 1));
    }
  }
}

/**
 * What counts as one address. With IPv6 every household holds a whole network of them, named by the
 * first half.
 */
export function networkOf(address: string): string {
  if (!isIPv6(address) || address.includes('.')) return address;
  const [start, end] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const zeros = Array(8 - start!.length - (end?.length ?? 0)).fill('0');
  return [...start!, ...zeros, ...(end ?? [])].slice(0, 4).join(':');
}
