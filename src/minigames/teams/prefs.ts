import { asTextList, isRecord, readJson, writeJson } from '../../kit/storage.ts';
import type { ReplaySpeed } from './replay-speed.ts';

const PREFS_KEY = 'bitvale:teams:v1';

/** All together at the corners of the board, or one after another behind a curtain. */
export type TeamEntry = 'corners' | 'turns';

/** What all team games remember on this device. */
interface TeamPrefs {
  /** By slot; empty where nobody has typed one. */
  names?: readonly string[];
  /** The upper panels are turned for the children who sit opposite. */
  flip?: boolean;
  entry?: TeamEntry;
  speed?: ReplaySpeed;
}

const oneOf = <Value extends string>(value: unknown, values: readonly Value[]) =>
  values.find((known) => known === value);

export const loadTeamPrefs = (): TeamPrefs =>
  readJson(PREFS_KEY, (stored) => {
    if (!isRecord(stored)) return {};
    const entry = oneOf(stored.entry, ['corners', 'turns']);
    const speed = oneOf(stored.speed, ['slow', 'normal', 'fast']);
    return {
      ...(Array.isArray(stored.names) && { names: asTextList(stored.names) }),
      ...(typeof stored.flip === 'boolean' && { flip: stored.flip }),
      ...(entry && { entry }),
      ...(speed && { speed }),
    };
  });

export const saveTeamPrefs = (changes: TeamPrefs): boolean =>
  writeJson(PREFS_KEY, { ...loadTeamPrefs(), ...changes });
