import { autoDetectRenderer, isWebGLSupported } from 'pixi.js';

/** Long enough for the page to answer a tap. */
const PAUSE_MS = 50;

async function tryGraphics(): Promise<void> {
  if (!isWebGLSupported()) return;
  await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  const renderer = await autoDetectRenderer({
    width: 1,
    height: 1,
    preference: 'webgl',
    skipExtensionImports: true,
  });
  renderer.destroy({ removeView: true });
}

let trial: Promise<void> | undefined;

/**
 * Makes PixiJS load its drawing code and try out the graphics card. It does both only once, but
 * that would delay the first world that a child opens.
 */
export function warmUpGraphics(): Promise<void> {
  trial ??= tryGraphics();
  return trial;
}
