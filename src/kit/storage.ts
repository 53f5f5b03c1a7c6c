/**
 * The device's key-value storage. Reading never throws: what is missing, damaged or out of reach
 * gives the caller's default. Writing tells whether it worked; most callers need not care.
 *
 * It accepts only the keys of `storage-keys.ts`: add a new key there first.
 */
import type { StorageKey } from './storage-keys.ts';

/** The text under a key; null when there is none, `whenUnreadable` when storage itself fails. */
export function readText(key: StorageKey, whenUnreadable: string | null = null): string | null {
  try {
    return localStorage.getItem(key);
  } catch {
    return whenUnreadable;
  }
}

export function writeText(key: StorageKey, text: string): boolean {
  try {
    localStorage.setItem(key, text);
    return true;
  } catch {
    return false;
  }
}

export function removeKey(key: StorageKey): boolean {
  try {
    localStorage.removeItem(key);
    return true;
  } catch {
    return false;
  }
}

/** Every key with something under it, including those of other programs. */
export function storedKeys(): string[] {
  try {
    return Array.from({ length: localStorage.length }, (_, index) => localStorage.key(index)!);
  } catch {
    return [];
  }
}

/**
 * The JSON value under a key, as `parse` understands it. What is stored is outside input, so
 * `parse` takes anything (undefined when there is nothing usable) and always yields a sound value.
 */
export function readJson<T>(key: StorageKey, parse: (stored: unknown) => T): T {
  const text = readText(key);
  if (text === null) return parse(undefined);
  let stored: unknown;
  try {
    stored = JSON.parse(text);
  } catch {
    stored = undefined;
  }
  return parse(stored);
}

export function writeJson(key: StorageKey, value: unknown): boolean {
  return writeText(key, JSON.stringify(value));
}

/** True for a plain keyed record: not null, not a list. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The texts of a stored list; anything else counts as empty. */
export const asTextList = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((entry): entry is string => typeof entry === 'string') : [];

/** The entries of a stored or received record whose values are records; others are left out. */
export const recordsOf = (value: unknown): [string, Record<string, unknown>][] =>
  Object.entries(isRecord(value) ? value : {}).filter(
    (entry): entry is [string, Record<string, unknown>] => isRecord(entry[1]),
  );

/** The records of a stored or received list; anything else counts as empty. */
export const asRecordList = (value: unknown): Record<string, unknown>[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];
