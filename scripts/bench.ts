/**
 * `npm run bench`: measures what has a speed goal and prints each figure beside its goal.
 * Every file in scripts/bench/ exports one `measure` function; no test fails on a time.
 */
import { readdir } from 'node:fs/promises';

export interface Figure {
  what: string;
  measured: string;
  goal: string;
}

const folder = new URL('./bench/', import.meta.url);
const only = process.argv[2];
for (const file of (await readdir(folder)).sort()) {
  if (only && !file.startsWith(only)) continue;
  const { measure } = (await import(new URL(file, folder).href)) as {
    measure: () => Promise<Figure[]>;
  };
  for (const { what, measured, goal } of await measure()) {
    console.log(`${what.padEnd(52)} ${measured.padStart(16)}   goal: ${goal}`);
  }
}
