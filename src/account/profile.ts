import { isRecord, readJson, removeKey, writeJson } from '../kit/storage.ts';

const PROFILE_KEY = 'vorel-dune:profile';

/** Who the child is to this device, without any account. */
export interface LocalProfile {
  firstName: string;
  /** The rest of the name; "-" when there is none. */
  lastName: string;
  ageGroup: string;
  /** When it was stored, in milliseconds. */
  createdAt: number;
}

const isName = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** The stored profile; null when there is none or its name is damaged. */
export const loadProfile = (): LocalProfile | null =>
  readJson(PROFILE_KEY, (stored) => {
    if (!isRecord(stored) || !isName(stored.firstName) || !isName(stored.lastName)) return null;
    return {
      firstName: stored.firstName,
      lastName: stored.lastName,
      ageGroup: typeof stored.ageGroup === 'string' ? stored.ageGroup : 'young',
      createdAt: typeof stored.createdAt === 'number' ? stored.createdAt : 0,
    };
  });

/** Stores a profile with the current time, and returns it even if storage refuses. */
export function saveProfile(profile: Omit<LocalProfile, 'createdAt'>): LocalProfile {
  const stored = { ...profile, createdAt: Date.now() };
  writeJson(PROFILE_KEY, stored);
  return stored;
}

export const clearProfile = (): boolean => removeKey(PROFILE_KEY);
