import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

const BUILT = new URL('../dist/', import.meta.url);

/**
 * Adds a hash of its content to every file that the offline cache stores. On many networks a log-in
 * page answers in place of the site, and would be kept as the game.
 */
export async function addHashes<Entry extends { url: string }>(entries: Entry[]) {
  const manifest = await Promise.all(
    entries.map(async (entry) => {
      const content = await readFile(fileURLToPath(new URL(entry.url, BUILT)));
      const hash = createHash('sha256').update(content).digest('base64');
      return { ...entry, integrity: `sha256-${hash}` };
    }),
  );
  return { manifest };
}
