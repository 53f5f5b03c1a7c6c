/** The font of the names and numbers on the stage; they are drawn once and keep what they got. */
const FONT = '900 20px Vazirmatn';

/** A slow font must not hold up the world: then another one stands in. */
const PATIENCE_MS = 1000;

export function loadTextFont(): Promise<unknown> {
  const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
  return Promise.race([document.fonts.load(FONT, 'A۱ب'), patience]).catch(() => undefined);
}
