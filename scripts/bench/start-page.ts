import { readdir, readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import type { Figure } from '../bench.ts';

const dist = fileURLToPath(new URL('../../dist/', import.meta.url));

/** The compressed size of the scripts that the start page names itself. */
export async function measure(): Promise<Figure[]> {
  const html = await readFile(`${dist}index.html`, 'utf8');
  const named = await readdir(`${dist}assets`);
  let bytes = 0;
  for (const file of named) {
    if (file.endsWith('.js') && html.includes(file)) {
      bytes += gzipSync(await readFile(`${dist}assets/${file}`)).length;
    }
  }
  return [
    {
      what: 'start page script, compressed',
      measured: `${(bytes / 1024).toFixed(0)} KB`,
      goal: 'at most 250 KB',
    },
  ];
}
