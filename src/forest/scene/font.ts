import { fontOf } from './brush.ts';

/** A device that can't get the font draws with its own. */
const LONGEST_WAIT = 1500;

/** Waits until what is written on the canvas has its letters, in both languages. */
export async function whenFontIsThere(): Promise<void> {
  await Promise.race([
    document.fonts.load(fontOf(14), 'Bexi بکسی').catch(() => {}),
    new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT)),
  ]);
}
