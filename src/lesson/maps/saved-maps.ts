import { checkWorldConfig, type WorldConfig } from '../../engine/world-config.ts';
import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import type { BilingualText } from '../../kit/text.ts';
import { downloadMapFile, type MapFile } from './map-file.ts';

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

const storedMaps = (): unknown[] =>
  readJson(MAPS_KEY, (stored) => (Array.isArray(stored) ? stored : []));

/** The saved maps, newest first. */
export const loadEditorMaps = (): SavedMap[] => storedMaps().flatMap(parseMap);

/** Keeps a map, replacing an older one of the same name; undefined when the device refuses. */
export function saveEditorMap(name: string, config: WorldConfig): SavedMap | undefined {
  const createdAt = Date.now();
  const saved: SavedMap = { id: `map-${createdAt}`, name, config, createdAt };
  // The others keep their stored text: one that changes signed out would pass to the next child.
  const others = storedMaps().filter((map) => parseMap(map).some((other) => other.name !== name));
  return writeJson(MAPS_KEY, [saved, ...others]) ? saved : undefined;
}

/** Whether a map was saved, in words for the child. */
interface KeepReport {
  readonly text: BilingualText;
  readonly kind: 'ok' | 'error';
}

const TEXTS = {
  saved: (name: string) => ({ fa: `«${name}» ذخیره شد ✓`, en: `Saved “${name}” ✓` }),
  notSaved: {
    fa: 'ذخیره نشد — حافظه‌ی مرورگر پر یا بسته است. با دکمه‌ی ⬇ آن را دانلود کن.',
    en: 'Not saved — the browser’s storage is full or closed. Download the map with ⬇ instead.',
  },
  downloaded: (name: string) => ({
    fa: `فایل «${name}.json» دانلود شد ⬇`,
    en: `Downloaded “${name}.json” ⬇`,
  }),
  savedInstead: {
    fa: 'دانلود انجام نشد — نقشه با دکمه‌ی 💾 ذخیره شد و در «اخیر» هست.',
    en: 'The download was blocked — the map is saved under “Recents” instead.',
  },
};

/** Keeps a map on the device, among the recent ones. */
export function saveMap(map: MapFile): KeepReport {
  const saved = keep(map);
  return saved
    ? { text: TEXTS.saved(saved.name), kind: 'ok' }
    : { text: TEXTS.notSaved, kind: 'error' };
}

/** Hands a map out as a file; where that is refused, it is kept on the device. */
export function downloadMap(map: MapFile): KeepReport {
  const name = map.name || 'map';
  if (downloadMapFile(name, map.config)) {
    return { text: TEXTS.downloaded(name), kind: 'ok' };
  }
  return { text: keep(map) ? TEXTS.savedInstead : TEXTS.notSaved, kind: 'error' };
}

const keep = ({ name, config }: MapFile): SavedMap | undefined =>
  saveEditorMap(name || unusedName(), config);

/** Unnamed maps are named after the current time and never replace each other. */
function unusedName(): string {
  const taken = new Set(loadEditorMaps().map(({ name }) => name));
  // Swedish writes dates as 2026-01-31 16:05:09, which is easy to read and sorts well.
  const name = `Map ${new Date().toLocaleString('sv')}`;
  let unused = name;
  for (let count = 2; taken.has(unused); count++) unused = `${name} (${count})`;
  return unused;
}
