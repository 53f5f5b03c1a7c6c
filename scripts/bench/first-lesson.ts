import { fileURLToPath } from 'node:url';
import { startFolderServer } from '../../service/serve-folder.ts';
import type { Figure } from '../bench.ts';
import { launchChromium } from '../chromium.ts';

const dist = fileURLToPath(new URL('../../dist', import.meta.url));

/** What a first visit downloads, compressed, until a child can add a block to its first lesson. */
export async function measure(): Promise<Figure[]> {
  const { address: site, stop } = await startFolderServer(dist, '/play/');
  const browser = await launchChromium();
  try {
    // The offline cache would fetch the whole game at the same time.
    const context = await browser.newContext({ serviceWorkers: 'block' });
    const page = await context.newPage();
    await page.addInitScript(() => localStorage.setItem('vorel-dune:lang', 'fa'));
    const network = await context.newCDPSession(page);
    await network.send('Network.enable');
    let bytes = 0;
    network.on('Network.loadingFinished', ({ encodedDataLength }) => {
      bytes += encodedDataLength;
    });
    await page.goto(`${site}learn/first-steps/`);
    await page.getByRole('button', { name: 'بعداً' }).click();
    await page.getByRole('button', { name: 'سلام بکسی!' }).click();
    await page.getByRole('button', { name: 'جلو' }).first().waitFor();
    // On a busy machine the world's files may still be on their way.
    await page.locator('canvas').waitFor();
    await page.waitForLoadState('networkidle');
    return [
      {
        what: 'from nothing to the first lesson’s blocks',
        measured: `${(bytes / 1024).toFixed(0)} KB`,
        goal: 'at most 450 KB',
      },
    ];
  } finally {
    await browser.close();
    await stop();
  }
}
