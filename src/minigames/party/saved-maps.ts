import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import { encodeGrid, type PartyGrid } from './maze.ts';

const MAPS_KEY = 'bitvale:party-maps';
const MOST_MAPS = 20;
export const MAX_MAP_NAME = 24;

export interface SavedPartyMap {
  readonly id: string;
  readonly name: string;
  /** As `encodeGrid` writes it. */
  readonly grid: string;
  /** When it was saved, in ms. */
  readonly at: number;
}

const isMap = (entry: unknown): entry is SavedPartyMap =>
  isRecord(entry) &&
  typeof entry.id === 'string' &&
  typeof entry.name === 'string' &&
  typeof entry.grid === 'string';

/** Newest first; a damaged entry is passed over. */
export const loadSavedMaps = (): SavedPartyMap[] =>
  readJson(MAPS_KEY, (stored) => (Array.isArray(stored) ? stored.filter(isMap) : []));

/** Replaces a map of the same name. False if the device has no room for it. */
export function saveMap(name: string, grid: PartyGrid): boolean {
  const at = Date.now();
  const others = loadSavedMaps().filter((map) => map.name !== name);
  const maps = [{ id: `${at}`, name, grid: encodeGrid(grid), at }, ...others];
  return writeJson(MAPS_KEY, maps.slice(0, MOST_MAPS));
}

export const deleteMap = (id: string): boolean =>
  writeJson(
    MAPS_KEY,
    loadSavedMaps().filter((map) => map.id !== id),
  );
