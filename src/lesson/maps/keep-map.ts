import type { BilingualText } from '../../kit/text.ts';
import { downloadMapFile, type MapFile } from './map-file.ts';
import { loadEditorMaps, type SavedMap, saveEditorMap } from './saved-maps.ts';

/** Whether a map was saved, in words for the child. */
export interface KeepReport {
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
