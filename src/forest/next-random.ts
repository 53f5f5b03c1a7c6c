/** The next number, from 0 to 2³² - 1, of a sequence that is the same for the same start. */
export const nextRandom = (state: number): number => (Math.imul(state, 1103515245) + 12345) >>> 0;
