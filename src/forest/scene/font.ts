import { fontOf } from './brush.ts';

/** A device that hasn't got the font by then draws with its own. */
const LONGEST_WAIT_MS = 1500;

/** Waits until the canvas has its font, with the letters of both languages. */
export async function whenFontIsThere(): Promise<void> {
  await Promise.race([
    document.fonts.load(fontOf(14), 'Bexi بکسی').catch(() => {}),
    new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS)),
  ]);
}
