import { checkWorldConfig, type WorldConfig } from '../../engine/world-config.ts';
import { isRecord, readJson, writeJson } from '../../kit/storage.ts';

/** A map that the child made in the editor and kept on this device. */
export interface SavedMap {
  readonly id: string;
  readonly name: string;
  readonly config: WorldConfig;
  /** When it was saved, in milliseconds. */
  readonly createdAt: number;
}

const MAPS_KEY = 'vorel-dune:maps';

function parseMap(stored: unknown): SavedMap[] {
  if (!isRecord(stored) || typeof stored.id !== 'string' || typeof stored.name !== 'string') {
    return [];
  }
  const config = checkWorldConfig(stored.config);
  const createdAt = typeof stored.createdAt === 'number' ? stored.createdAt : 0;
  return config ? [{ id: stored.id, name: stored.name, config, createdAt }] : [];
}

/** The saved maps, newest first. */
export const loadEditorMaps = (): SavedMap[] =>
  readJson(MAPS_KEY, (stored) => (Array.isArray(stored) ? stored.flatMap(parseMap) : []));

/** Keeps a map, replacing an older one of the same name; undefined when the device refuses. */
export function saveEditorMap(name: string, config: WorldConfig): SavedMap | undefined {
  const createdAt = Date.now();
  const saved: SavedMap = { id: `map-${createdAt}`, name, config, createdAt };
  const others = loadEditorMaps().filter((map) => map.name !== name);
  return writeJson(MAPS_KEY, [saved, ...others]) ? saved : undefined;
}
