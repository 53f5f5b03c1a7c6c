import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

const SRC = fileURLToPath(new URL('../src/', import.meta.url));

/** The texts of the wanted files in `src/`, by their paths below it, with `/` on every system. */
export function readSources(isWanted: (path: string) => boolean): ReadonlyMap<string, string> {
  const paths = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
    .map((file) => file.split(sep).join('/'))
    .filter(isWanted);
  return new Map(paths.map((path) => [path, readFileSync(join(SRC, path), 'utf8')]));
}

/** Prints what is wrong, a line each, and lets the lint run fail if there is anything. */
export function reportFaults(faults: readonly string[]): void {
  for (const fault of faults) console.error(fault);
  if (faults.length > 0) process.exitCode = 1;
}
