/** The next of a row of numbers from 0 to 2³² - 1, which is the same for the same start. */
export const nextRandom = (state: number): number => (Math.imul(state, 1103515245) + 12345) >>> 0;
