/** The code notebook: programs that the child keeps on the device under names of their own. */
import { isRecord, readJson, writeJson } from '../../kit/storage.ts';
import { cutText } from '../../kit/text.ts';

const NOTEBOOK_KEY = 'bitvale:notebook:v1';
const MAX_NAME_LENGTH = 60;

export interface NotebookEntry {
  readonly id: string;
  /** Trimmed and unique in the notebook: saving under it again replaces the program. */
  readonly name: string;
  readonly code: string;
  readonly createdAt: number;
  readonly updatedAt: number;
}

type SaveResult =
  | { readonly ok: true; readonly program: NotebookEntry; readonly updated: boolean }
  | { readonly ok: false; readonly reason: 'empty' | 'storage' };

const isEntry = (value: unknown): value is NotebookEntry =>
  isRecord(value) && typeof value.name === 'string' && typeof value.code === 'string';

/** The saved programs, the most recently saved first. */
export const loadNotebook = (): NotebookEntry[] =>
  readJson(NOTEBOOK_KEY, (stored) => (Array.isArray(stored) ? stored.filter(isEntry) : []));

const saveNotebook = (entries: readonly NotebookEntry[]): boolean =>
  writeJson(NOTEBOOK_KEY, entries);

export function saveProgram(name: string, code: string, now = Date.now()): SaveResult {
  if (code.trim() === '') return { ok: false, reason: 'empty' };
  const key = cutText(name.trim(), MAX_NAME_LENGTH).trimEnd();
  const entries = loadNotebook();
  const old = entries.find((entry) => entry.name === key);
  const program: NotebookEntry = old
    ? { ...old, code, updatedAt: now }
    : { id: `prog-${now}-${entries.length}`, name: key, code, createdAt: now, updatedAt: now };
  const stored = saveNotebook([program, ...entries.filter((entry) => entry !== old)]);
  return stored
    ? { ok: true, program, updated: old !== undefined }
    : { ok: false, reason: 'storage' };
}

export const deleteProgram = (id: string): boolean =>
  saveNotebook(loadNotebook().filter((entry) => entry.id !== id));
