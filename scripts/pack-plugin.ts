/** Compresses the built pages, so that the service needn't do it for every visitor. */
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Plugin } from 'vite';

const brotli = promisify(brotliCompress);
/** The last step, 11, takes more than twice the time and saves a fiftieth. */
const QUALITY = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } };

/** The compressors, by the ending that they add to a file's name. */
const PACKERS = { '.br': (bytes: Buffer) => brotli(bytes, QUALITY), '.gz': promisify(gzip) };

/** Pictures and fonts are compressed already. */
const PLAIN = /\.(html|js|css|svg|json|webmanifest|xml)$/;

export function packFiles(): Plugin {
  let folder = '';
  return {
    name: 'bitvale-pack',
    apply: 'build',
    configResolved({ root, build }) {
      folder = resolve(root, build.outDir);
    },
    closeBundle: {
      // By now the offline cache has listed its files, and its own script can be compressed.
      order: 'post',
      sequential: true,
      async handler(error) {
        if (error) return;
        const files = await readdir(folder, { recursive: true });
        await Promise.all(files.filter((file) => PLAIN.test(file)).map(pack));
      },
    },
  };

  async function pack(file: string): Promise<void> {
    const bytes = await readFile(join(folder, file));
    for (const [ending, packer] of Object.entries(PACKERS)) {
      await writeFile(join(folder, file + ending), await packer(bytes));
    }
  }
}
