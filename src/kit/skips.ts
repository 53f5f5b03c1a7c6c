import { asTextList, readJson, writeJson } from './storage.ts';

const SKIPS_KEY = 'bexi:skips:v1';

/** How many levels a child may skip on this device, for good. */
export const SKIP_CHANCES = 3;

const skippedIds = (): string[] => readJson(SKIPS_KEY, asTextList);

export const skipsLeft = (): number => Math.max(0, SKIP_CHANCES - skippedIds().length);

export const wasSkipped = (id: string): boolean => skippedIds().includes(id);

/** Whether the level may be skipped; uses up a chance unless it was skipped before. */
export function spendSkip(id: string): boolean {
  const ids = skippedIds();
  if (ids.includes(id)) return true;
  return ids.length < SKIP_CHANCES && writeJson(SKIPS_KEY, [...ids, id]);
}
