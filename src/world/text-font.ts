/** The font of names and numbers on the stage. They are drawn once, in whatever font is loaded. */
const FONT = '900 20px Vazirmatn';

/** A slow font must not hold up the world: after this time another font stands in. */
const PATIENCE_MS = 1000;

export function loadTextFont(): Promise<unknown> {
  const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
  return Promise.race([document.fonts.load(FONT, 'A۱ب'), patience]).catch(() => undefined);
}
