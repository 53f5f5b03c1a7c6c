import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { gzipSync } from 'node:zlib';
import { startFolderServer } from '../../service/serve-folder.ts';
import type { Figure } from '../bench.ts';
import { launchChromium } from '../chromium.ts';

const dist = fileURLToPath(new URL('../../dist', import.meta.url));
const ROUNDS = 7;

export async function measure(): Promise<Figure[]> {
  return [
    {
      what: 'start page script, compressed',
      measured: `${((await scriptBytes()) / 1024).toFixed(0)} KB`,
      goal: 'at most 150 KB',
    },
    {
      what: 'start page to usable hub, warm cache',
      measured: `${(await hubTime()).toFixed(0)} ms`,
      goal: 'at most 600 ms',
    },
  ];
}

/** The compressed size of the scripts that the start page names itself. */
async function scriptBytes(): Promise<number> {
  const html = await readFile(`${dist}/index.html`, 'utf8');
  const scripts = new Set(html.match(/assets\/[^"]+\.js/g));
  const sizes = [...scripts].map(
    async (file) => gzipSync(await readFile(`${dist}/${file}`)).length,
  );
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
}

/** From the request for the page, through the intro, to the hub: the median of some visits. */
async function hubTime(): Promise<number> {
  const { address: site, stop } = await startFolderServer(dist, '/play/');
  const browser = await launchChromium();
  try {
    const page = await browser.newPage();
    await page.goto(site);
    await page.evaluate(() => navigator.serviceWorker.ready);
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      await page.goto(site, { waitUntil: 'commit' });
      await page.locator('main button').first().click();
      await page.locator('nav button').first().waitFor();
      times.push(await page.evaluate(() => performance.now()));
    }
    return times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)]!;
  } finally {
    await browser.close();
    await stop();
  }
}
